import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const NO_REGISTRY = /^(ECONN|ENOTFOUND|EAI_AGAIN|ETIMEDOUT|ERR_SOCKET|EHOSTUNREACH|ENETUNREACH)/;

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');

export function fail(message) {
  if (message) {
    console.error(message);
  }
  process.exit(1);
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

export function tool(name) {
  return join(root, 'node_modules', '.bin', name);
}

/** The packages, when they are missing or older than the list of them. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    fail(`Node ${process.versions.node} is too old: install Node 20.19 or newer.`);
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
