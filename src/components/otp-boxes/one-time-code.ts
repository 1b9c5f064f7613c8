/*
 * Holds the rules for a code spread over six boxes: how it is joined, when it is long enough and
 * how it is emptied.
 */
import { URL_TYPE } from '../../config/common/common.config';
import { OneTimeCode } from '../../model/account/one-time-code';

export const BOXES = ['otp1', 'otp2', 'otp3', 'otp4', 'otp5', 'otp6'] as const;
export const CODE_LENGTH = URL_TYPE === 'prod' ? 6 : 1;

export function isOTPEntered(record: OneTimeCode): boolean {
  return record.otpCode?.length === CODE_LENGTH;
}

export function joinBoxes(record: OneTimeCode): string {
  return BOXES.map((box) => record[box] ?? '').join('');
}

/** Stops at the first box that nobody has touched yet; an emptied one only adds nothing. */
export function joinTouchedBoxes(record: OneTimeCode): string | undefined {
  const untouched = BOXES.findIndex((box) => record[box] === undefined);
  // With the first box untouched, the code already in the record is kept.
  return untouched === 0 ? record.otpCode
    : BOXES.slice(0, untouched < 0 ? undefined : untouched).map((box) => record[box]).join('');
}

/**
 * Empties with '' and not undefined, so joinTouchedBoxes counts all boxes as touched afterwards.
 */
export function clearBoxes(record: OneTimeCode): void {
  [...BOXES, 'otpCode' as const].forEach((box) => (record[box] = ''));
}
