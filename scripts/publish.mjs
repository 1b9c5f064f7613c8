import { cpSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { root, run, tool } from './steps.mjs';

/**
 * Copies a build and writes settings into its page, where the app reads them. The page's digest then is another one,
 * and phones take the app only with a table that has it.
 */
export function publish(built, folder, settings) {
  rmSync(folder, { recursive: true, force: true });
  cpSync(built, folder, { recursive: true });
  const file = join(folder, 'index.html');
  const page = Object.entries(settings).reduce(
    (text, [name, value]) => text.replace(`name="${name}" content=""`, `name="${name}" content="${value}"`),
    readFileSync(file, 'utf8'));
  writeFileSync(file, page.replace("connect-src 'self'", `connect-src 'self' ${settings.server ?? ''}`.trimEnd()));
  // The tool takes folders from the one that it runs in.
  run(tool('ngsw-config'), [relative(root, folder), 'ngsw-config.json', './']);
}
