import { run, tool } from './steps.mjs';

/**
 * Opens each kind of record once with each of its fields missing: minutes of work. `npm run gaps -- shop` tries only
 * the kinds whose names hold that word.
 */
run(tool('ng'), ['test', '--include', 'src/testing/gaps/*.spec.ts'], {
  env: { GAPS: process.argv[2] ?? '' }, otherwise: 'A record with a gap takes something from elsewhere, or can\'t be completed.',
});
