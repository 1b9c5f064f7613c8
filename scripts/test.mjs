import { needChromium } from './chromium.mjs';
import { installPackages, root, run, tool } from './steps.mjs';

/** Everything that has to hold before a change lands, cheapest first. */
const started = Date.now();
const step = (name) => console.log(`\n— ${name} (${Math.round((Date.now() - started) / 1000)} s)`);

installPackages();
const CHROMIUM = needChromium();

step('linter');
run(tool('eslint'), ['src', 'sandbox', 'e2e', 'scripts', '--max-warnings', '0'], { otherwise: 'The linter found faults.' });
step('types of the stand-in back end and of the journeys');
run(tool('tsc'), ['-p', 'sandbox/tsconfig.json', '--noEmit'], { otherwise: 'The stand-in back end does not compile.' });
step('unit tests');
run(tool('ng'), ['test'], { otherwise: 'A unit test failed.' });
run(tool('vitest'), ['run', '--config', 'sandbox/vitest.config.ts'], { otherwise: 'A test of the stand-in back end failed.' });
step('build');
await import('./build.mjs');
step('journeys');
run(tool('playwright'), ['test'], { env: { CHROMIUM }, otherwise: 'A journey failed.' });
step(`all well in ${root}`);
