import { createHash } from 'node:crypto';
import { copyFileSync } from 'node:fs';
import { join } from 'node:path';
import { mendWorker, nameFilesAfterLogin, nameFirstFiles } from './publish.mjs';
import { BUILT, installPackages, root, run, tool } from './steps.mjs';

/** Builds the app for the stand-in, or for whatever serves it. `npm run build` makes a copy of it that can go out. */
installPackages();

const { build } = await import('esbuild');
/** Which rows the app brings: a phone whose local database was filled with others fills it anew. */
async function digestOfRows() {
  const { outputFiles } = await build({
    stdin: { contents: "export * from './dbscript'; export * from './tables'", resolveDir: join(root, 'src/config/db') },
    bundle: true, minify: true, format: 'esm', write: false,
  });
  return parseInt(createHash('sha1').update(outputFiles[0].contents).digest('hex').slice(0, 7), 16);
}
run(tool('ng'), ['build', '--stats-json', '--define', `TOVIRA_ROWS=${await digestOfRows()}`], { otherwise: 'The app could not be built.' });
// Whoever gets the packages with the app gets their licences too.
copyFileSync(join(root, 'dist/tovira/3rdpartylicenses.txt'), join(BUILT, 'licences.txt'));
mendWorker(BUILT);
nameFirstFiles(BUILT);
nameFilesAfterLogin(BUILT);
