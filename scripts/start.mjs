import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { endWithParent, installPackages, root, run } from './steps.mjs';

endWithParent();
installPackages();

const { build } = await import('esbuild');
const outfile = join(root, 'dist/sandbox.mjs');
await build({
  entryPoints: [join(root, 'sandbox/main.ts')], bundle: true, platform: 'node', format: 'esm', outfile,
  packages: 'external', logLevel: 'error',
});
// A port that can't be had is told before the long build.
run('node', [outfile, '--check'], { otherwise: '' });
await import('./build.mjs');
// In this process, so that it ends with it.
await import(pathToFileURL(outfile).href);
