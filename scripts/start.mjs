import { join } from 'node:path';
import { installPackages, root, run } from './steps.mjs';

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
run('node', [outfile], { otherwise: '' });
