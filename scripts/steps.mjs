import { spawn, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** What the packages ask for; "engines" in package.json says the same. */
const OLDEST_NODE = { 20: 19, 22: 13 };
const NO_REGISTRY = /^(ECONN|ENOTFOUND|EAI_AGAIN|ETIMEDOUT|ERR_SOCKET|EHOSTUNREACH|ENETUNREACH)/;

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');
/** What `npm start`, the journeys and the bench serve. It asks the address that it comes from. */
export const BUILT = join(root, 'dist/tovira/browser');

export function fail(message) {
  if (message) {
    console.error(message);
  }
  process.exit(1);
}

/** A signal to npm ends the shell in which it has started a script, but not the script. */
export function endWithParent() {
  const parent = process.ppid;
  setInterval(() => process.ppid === parent || process.exit(), 500).unref();
}

/** Runs a command in the project's folder; its failure ends the script, with a line that says what to do. */
export function run(command, args, { otherwise, env = {}, quiet = false } = {}) {
  const ended = spawnSync(command, args, {
    cwd: root, stdio: quiet ? 'ignore' : 'inherit', env: { ...process.env, ...env },
  });
  if (ended.status !== 0) {
    fail(otherwise ?? `${command} ${args.join(' ')} failed.`);
  }
}

/**
 * Runs commands side by side. Each one's output comes in one piece, when it ends; the first that fails ends the others
 * and the script.
 */
export async function runSideBySide(steps) {
  // Each has a group of its own, so that what it has started can be ended with it.
  const running = steps.map(({ command, args }) =>
    spawn(command, args, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'], detached: true }));
  const endAll = () => running.filter(({ exitCode, signalCode }) => exitCode === null && signalCode === null)
    .forEach(({ pid }) => process.kill(-pid, 'SIGKILL'));
  const endedFromOutside = () => fail('\nInterrupted.');
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
  signals.forEach((signal) => process.once(signal, endedFromOutside));
  process.once('exit', endAll);

  const started = Date.now();
  await Promise.all(running.map((child, i) => new Promise((endedWell) => {
    const { name, otherwise } = steps[i];
    const output = [];
    [child.stdout, child.stderr].forEach((stream) => stream.on('data', (text) => output.push(text)));
    child.once('error', ({ message }) => output.push(Buffer.from(`${message}\n`)));
    child.once('close', (code) => {
      console.log(`\n— ${name} (${Math.round((Date.now() - started) / 1000)} s)\n${Buffer.concat(output)}`);
      if (code !== 0) {
        fail(otherwise);
      }
      endedWell();
    });
  })));
  process.off('exit', endAll);
  signals.forEach((signal) => process.off(signal, endedFromOutside));
}

export function tool(name) {
  return join(root, 'node_modules', '.bin', name);
}

/** The packages, when they are missing or older than the list of them. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 24 && !(minor >= OLDEST_NODE[major])) {
    fail(`Node ${process.versions.node} does not do: install Node 24 or newer, or the latest Node 22 or 20.`);
  }
  const installed = join(root, 'node_modules', '.package-lock.json');
  if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(join(root, 'package-lock.json')).mtimeMs) {
    console.log('Installing the packages…');
    const ended = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
      cwd: root, stdio: ['inherit', 'inherit', 'pipe'], encoding: 'utf8',
    });
    if (ended.status !== 0) {
      const code = /npm error code (\S+)/.exec(ended.stderr ?? '')?.[1];
      fail(NO_REGISTRY.test(code)
        ? `The packages could not be installed (${code}): check that the npm registry can be reached, then try again.`
        : `${ended.stderr ?? ended.error}\nThe packages could not be installed.`);
    }
  }
}
