/*
 * Runs the linter, the type check, both sets of tests and the build at the same time, then the
 * browser journeys alone. A step that fails ends the script, so the last line is printed only when
 * everything has passed.
 */
import { needChromium } from './chromium.mjs';
import { endWithParent, installPackages, root, run, runSideBySide, tool } from './steps.mjs';

/** Everything that has to hold before a change lands. The journeys need the build, and the whole machine. */
endWithParent();
// Must come before the steps, because tool() points into node_modules/.bin.
installPackages();
const CHROMIUM = needChromium();

const started = Date.now();
/**
 * Counts from after the packages and Chromium are ready, in rounded seconds: 1499 ms gives 1.
 */
const seconds = () => Math.round((Date.now() - started) / 1000);

await runSideBySide([
  {
    name: 'linter', otherwise: 'The linter found faults.',
    command: tool('eslint'), args: ['src', 'sandbox', 'e2e', 'scripts', '--max-warnings', '0'],
  },
  {
    name: 'types of the stand-in back end and of the journeys',
    otherwise: 'The stand-in back end or a journey does not compile.',
    command: tool('tsc'), args: ['-p', 'sandbox/tsconfig.json', '--noEmit'],
  },
  {
    name: 'unit tests', otherwise: 'A unit test failed.',
    command: tool('ng'), args: ['test'],
  },
  {
    name: 'tests of the stand-in back end', otherwise: 'A test of the stand-in back end failed.',
    command: tool('vitest'), args: ['run', '--config', 'sandbox/vitest.config.ts'],
  },
  {
    name: 'build', otherwise: 'The app could not be built.',
    command: process.execPath, args: ['scripts/build.mjs'],
  },
]);
console.log(`\n— journeys (from ${seconds()} s)`);
run(tool('playwright'), ['test'], { env: { CHROMIUM }, otherwise: 'A journey failed.' });
console.log(`\n— all well in ${root} (${seconds()} s)`);
