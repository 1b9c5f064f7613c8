/*
 * Runs two servers side by side: the app on PORT, or 8100, and the sandbox on the port after it,
 * whose address the app gets in STAND_IN. Each has its own watcher, and the script ends when the
 * app's server does.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { endWithParent, installPackages, root, tool } from './steps.mjs';

/** The app beside the stand-in: whichever is changed is built anew, as far as it has changed, and shows at once. */
endWithParent();
installPackages();
const port = Number(process.env.PORT ?? 8100);
const outfile = join(root, 'dist/dev-server.mjs');
let standIn;

async function restart({ errors }) {
  // After a failed build the old server goes on answering.
  if (!errors.length) {
    // The old server has to give up the port before the new one takes it.
    await standIn?.close();
    // Node keeps modules by their address, so the time in the query makes it load the new bundle.
    const { startServer } = await import(`${pathToFileURL(outfile).href}?${Date.now()}`);
    standIn = await startServer({ port: port + 1 });
  }
}

const { context } = await import('esbuild');
const watched = await context({
  entryPoints: [join(root, 'sandbox/server.ts')], bundle: true, platform: 'node', format: 'esm', outfile,
  packages: 'external', plugins: [{ name: 'restart', setup: (build) => build.onEnd(restart) }],
});
await watched.watch();

const app = spawn(tool('ng'), ['serve', '--port', String(port)], {
  cwd: root, stdio: 'inherit', env: { ...process.env, STAND_IN: `http://localhost:${port + 1}` },
});
app.on('exit', (code) => process.exit(code ?? 0));
// The signals below lead to process.exit, so this also ends the app's server after Ctrl+C.
process.on('exit', () => app.kill());
['SIGINT', 'SIGTERM', 'SIGHUP'].forEach((signal) => process.on(signal, () => process.exit()));
