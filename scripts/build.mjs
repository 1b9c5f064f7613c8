import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fail, installPackages, root, run, tool } from './steps.mjs';

installPackages();

// Empty: the app asks the address that it came from.
const server = process.env.TOVIRA_SERVER ?? '';
if (server && !/^https?:\/\/[\w.-]+(:\d+)?$/.test(server)) {
  fail(`TOVIRA_SERVER is "${server}": give scheme and host only, like https://portal.example.org`);
}
// Empty: complaints about street lights are not led to another page.
const streetLights = process.env.TOVIRA_STREET_LIGHTS ?? '';
if (streetLights && !/^https?:\/\/[\w.-]+(:\d+)?[\w./?&=%#~+-]*$/.test(streetLights)) {
  fail(`TOVIRA_STREET_LIGHTS is "${streetLights}": give a whole address, like https://lights.example.org/complaints`);
}
const { build } = await import('esbuild');
/** Which rows the app brings: a phone whose local database was filled with others fills it anew. */
async function digestOfRows() {
  const { outputFiles } = await build({
    stdin: { contents: "export * from './dbscript'; export * from './tables'", resolveDir: join(root, 'src/config/db') },
    bundle: true, minify: true, format: 'esm', write: false,
  });
  return parseInt(createHash('sha1').update(outputFiles[0].contents).digest('hex').slice(0, 7), 16);
}
const settings = { TOVIRA_SERVER: server, TOVIRA_STREET_LIGHTS: streetLights };
const rows = await digestOfRows();
const defined = Object.entries(settings).flatMap(([name, value]) => ['--define', `${name}='${value}'`]);
run(tool('ng'), ['build', ...defined, '--define', `TOVIRA_ROWS=${rows}`], { otherwise: 'The app could not be built.' });

if (server) {
  // The page may talk to that server only; its changed text changes the service worker's table.
  const dist = join(root, 'dist/tovira/browser');
  const index = join(dist, 'index.html');
  writeFileSync(index, readFileSync(index, 'utf8').replace("connect-src 'self'", `connect-src 'self' ${server}`));
  run(tool('ngsw-config'), [dist, 'ngsw-config.json', '/'], { quiet: true });
}
