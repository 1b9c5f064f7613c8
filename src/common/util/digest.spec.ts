import { createHash } from 'node:crypto';
import { digestOf } from './digest';

it.each(['', 'Citizen@123', 'पासवर्ड@1', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(64), 'x'.repeat(200)])(
  'digests "%s" as everybody else does', (text) => {
    expect(digestOf(text)).toBe(createHash('md5').update(text, 'utf8').digest('hex'));
  });
