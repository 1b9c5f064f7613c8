import { Injectable, Injector, inject } from '@angular/core';
import { LoginService } from '../../login/login.service';

/** The header of every call: JSON, and the token of the citizen who is logged in at that moment. */
@Injectable({ providedIn: 'root' })
export class HttpHeaderService {
  // Asked for late: the login service itself posts through the transport that needs this header.
  private readonly injector = inject(Injector);

  getJwtToken(): string | undefined {
    return this.injector.get(LoginService).getUserDetails().jwttoken;
  }

  getPlainHeader(): Record<string, string> {
    return { 'Content-Type': 'application/json' };
  }

  getHeader(): Record<string, string> {
    const token = this.getJwtToken();
    return token ? { ...this.getPlainHeader(), Authorization: `Bearer ${token}` } : this.getPlainHeader();
  }
}
