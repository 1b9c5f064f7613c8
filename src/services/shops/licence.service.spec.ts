/*
 * Runs ShopLicenceService on a stubbed cmnServices, so that each test sets the server's reply, and
 * checks both what the service returns and what it tells the citizen when it returns nothing.
 */
import { TestBed } from '@angular/core/testing';
import { APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { cmnServices } from '../common/services/services.service';
import { LICENCE_ACTIONS } from './licence-actions';
import { ShopLicenceService } from './licence.service';

it.each([
  ['renewal', { 1: '1' }, true],
  ['renewal', undefined, false],
  ['cancellation', undefined, true],
] as const)('a %s for which %j years are offered opens its form: %s', async (type, renewDurationMap, opens) => {
  const told: string[] = [];
  TestBed.configureTestingModule({ providers: [{ provide: cmnServices, useValue: {
    // The null number makes the service fall back on the one that was searched for, hence SE1
    // below.
    ask: async () => ({ result: '1', resultObj: { lsGumLicTxnBean: { licRegNo: null, estName: 'Verma Stores' }, renewDurationMap } }),
    tell: (key: string) => told.push(key),
  } }] });
  const found = await TestBed.inject(ShopLicenceService).loadLicence(LICENCE_ACTIONS[APPLICATION_TYPE[type]], '46', 'SE1');
  expect([found?.['licRegNo'], told]).toEqual(opens ? ['SE1', []] : [undefined, ['NO_YEARS_TO_RENEW']]);
});

it.each([[0, '0'], ['0', '0'], [500, '500'], [undefined, undefined], ['', undefined]])('reads a fee of %s as %s', async (fees, read) => {
  const tellFailure = vi.fn();
  TestBed.configureTestingModule({ providers: [{ provide: cmnServices, useValue: {
    ask: async () => ({ result: '1', resultObj: { fees } }), tellFailure,
  } }] });
  expect(await TestBed.inject(ShopLicenceService).getFees({ estCategory: '1' })).toBe(read);
  // The expected value is a string or undefined: '0' is truthy, so a fee of zero counts as an
  // answer and no failure is told.
  expect(tellFailure).toHaveBeenCalledTimes(read ? 0 : 1);
});
