import { cpSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fail, root, run, tool } from './steps.mjs';

/** Phones take the app only with a table that has the digest of each file, the page's too. */
function renewTable(folder) {
  // The tool takes folders from the one that it runs in.
  run(tool('ngsw-config'), [relative(root, folder), 'ngsw-config.json', './']);
}

/** The worker of the package comes with a fault, which a few lines before it make good. */
export function mendWorker(folder) {
  const file = join(folder, 'ngsw-worker.js');
  writeFileSync(file, readFileSync(join(root, 'scripts/before-worker.js'), 'utf8') + readFileSync(file, 'utf8'));
}

/**
 * Names in the page all files with which the app begins. Otherwise a phone asks for most of them only when it has read
 * the others, which costs a slow network another round trip.
 */
export function nameFirstFiles(folder) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const named = Array.from(page.matchAll(/(?:href|src)="([^"]+\.js)"/g), ([, name]) => name);
  const files = new Set(named);
  // Grows while it is gone through.
  for (const name of files) {
    const text = readFileSync(join(folder, name), 'utf8');
    Array.from(text.matchAll(/(?:from|import)\s*"\.\/([^"]+\.js)"/g), ([, needed]) => files.add(needed));
  }
  const links = [...files].slice(named.length).map((name) => `<link rel="modulepreload" href="${name}">`);
  writeFileSync(file, page.replace('<script ', `${links.join('')}<script `));
  renewTable(folder);
}

/** Names the files of the home that no first file is: the phone gets them while the citizen logs in. */
export function nameFilesAfterLogin(folder) {
  const { outputs } = JSON.parse(readFileSync(join(folder, '../stats.json'), 'utf8'));
  const fileOf = (source) => Object.keys(outputs).find((name) => outputs[name].entryPoint === source)
    ?? fail(`${source} has no file of its own any more: scripts/publish.mjs names it as a part of the home.`);
  const files = new Set([
    'src/pages/tabs/tabs.page.ts', 'src/pages/home/dynamic-module-form.page.ts',
    'src/platform/sqlite/sqlite.worker.ts', 'src/config/db/dbscript.ts',
  ].map(fileOf));
  // Grows while it is gone through.
  for (const name of files) {
    outputs[name].imports.forEach(({ path, kind }) => kind === 'import-statement' && files.add(path));
  }
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  writeFileSync(join(folder, 'after-login.json'), JSON.stringify([...files].filter((name) => !page.includes(name))));
}

/** Copies a build and writes settings into its page, where the app reads them. */
export function publish(built, folder, settings) {
  rmSync(folder, { recursive: true, force: true });
  cpSync(built, folder, { recursive: true });
  const file = join(folder, 'index.html');
  const page = Object.entries(settings).reduce(
    (text, [name, value]) => text.replace(`name="${name}" content=""`, `name="${name}" content="${value}"`),
    readFileSync(file, 'utf8'));
  writeFileSync(file, page.replace("connect-src 'self'", `connect-src 'self' ${settings.server ?? ''}`.trimEnd()));
  renewTable(folder);
}
