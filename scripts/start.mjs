import { join } from 'node:path';
import { root, run } from './steps.mjs';

await import('./build.mjs');

const { build } = await import('esbuild');
const outfile = join(root, 'dist/sandbox.mjs');
await build({
  entryPoints: [join(root, 'sandbox/main.ts')], bundle: true, platform: 'node', format: 'esm', outfile,
  packages: 'external', logLevel: 'error',
});
run('node', [outfile], { otherwise: '' });
