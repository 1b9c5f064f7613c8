/*
 * Checks that long numbers in the list of certificates come out as text with all their digits.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import { Backend } from '../common/http/backend';
import { CertificateService } from './certificate.service';

it('keeps every figure of a certificate\'s number and handle', async () => {
  // Both numbers are above 2^53, where a JavaScript number can no longer hold every integer, so a
  // plain `JSON.parse` would round them.
  const getCommonCertficateDetailsAjax = '[{"appNo":12345678901234567890,"filePath":98765432109876543}]';
  TestBed.configureTestingModule({ providers: [
    { provide: Backend, useValue: { post: () => of({ Result: '1', getCommonCertficateDetailsAjax }) } },
  ] });
  const found = await firstValueFrom(TestBed.inject(CertificateService).getCertificateList('MARRIAGE', '46', '1'));
  expect(found?.rows).toMatchObject([{ applicationNumber: '12345678901234567890', filePath: '98765432109876543' }]);
});
