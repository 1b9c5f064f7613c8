import { URL_TYPE } from '../../config/common/common.config';
import { OneTimeCode } from '../../model/login/one-time-code';

export const BOXES = ['otp1', 'otp2', 'otp3', 'otp4', 'otp5', 'otp6'] as const;
export const CODE_LENGTH = URL_TYPE === 'prod' ? 6 : 1;

/** What the boxes hold, in order; empty ones add nothing. */
export function joinBoxes(boxes: OneTimeCode): string {
  return BOXES.map((box) => boxes[box] ?? '').join('');
}

/** Stops before the first box that was never typed in, so that a code with a gap is never complete. */
export function joinUntilGap(boxes: OneTimeCode): string {
  const gap = BOXES.findIndex((box) => boxes[box] === null || boxes[box] === undefined);
  return BOXES.slice(0, gap === -1 ? BOXES.length : gap).map((box) => boxes[box]).join('');
}

export function isComplete(code: string | null | undefined): boolean {
  return code?.length === CODE_LENGTH;
}
