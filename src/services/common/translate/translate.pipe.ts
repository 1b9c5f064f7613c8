import { Pipe, PipeTransform, inject } from '@angular/core';
import { TranslateService } from './translate.service';

/** Not pure: a change of language shows at once. */
@Pipe({ name: 'translate', pure: false })
export class TranslatePipe implements PipeTransform {
  private readonly translations = inject(TranslateService);

  transform(value: string | null | undefined, args?: unknown): string {
    return value ? this.translations.instant(value, args) : '';
  }
}
