/*
 * Checks two optional settings from the environment, builds the app, then publishes the build with
 * those settings written into its page.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { publish } from './publish.mjs';
import { BUILT, fail, root } from './steps.mjs';

/** Makes dist/release: the app as it goes to a state's server. Nothing else touches that folder. */
const { TOVIRA_SERVER: server = '', TOVIRA_STREET_LIGHTS: streetLights = '' } = process.env;
// Empty passes. A path or a trailing slash is refused, and plain http is accepted for localhost
// alone.
if (server && !/^(https:\/\/[\w.-]+|http:\/\/localhost)(:\d+)?$/.test(server)) {
  fail(`TOVIRA_SERVER is "${server}": give scheme and host only, like https://portal.example.org`);
}
if (streetLights && !/^https?:\/\/[\w.-]+(:\d+)?[\w./?&=%#~+-]*$/.test(streetLights)) {
  fail(`TOVIRA_STREET_LIGHTS is "${streetLights}": give a whole address, like https://lights.example.org/complaints`);
}
// Loading the module runs the build, so it stands after the checks and before the copy.
await import('./build.mjs');
publish(BUILT, join(root, 'dist/release'), { server, 'street-lights': streetLights });
const [, version] = /CLIENT_VERSION = '(.*)'/.exec(readFileSync(join(root, 'src/config/common/common.config.ts'), 'utf8'));
console.log(`Tovira ${version} for ${server || 'the address that serves it'} is in dist/release.`);
