/*
 * Checks the import rules on small trees of files in a temporary folder, because
 * findForbiddenImports reads from disk. Each test hands broken() a map from path to code and gets
 * the findings back with the paths of that map. One tree must give no finding, and each row of the
 * table after it exactly one.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, expect, test } from 'vitest';
import { findForbiddenImports } from './imports.mjs';

let folder;
// broken() sets the folder anew on each call, so a second call within one test would leave the
// first tree on disk.
afterEach(() => rmSync(folder, { recursive: true, force: true }));

/** The rules that a tree of files breaks, without the folder's own path. */
function broken(files) {
  folder = mkdtempSync(join(tmpdir(), 'imports-'));
  for (const [name, code] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    writeFileSync(join(folder, name), code);
  }
  // The 1 takes the slash after the folder too: "/tmp/imports-x1/src/core/a.ts:2 …" becomes
  // "src/core/a.ts:2 …".
  return findForbiddenImports(folder).map((line) => line.slice(folder.length + 1));
}

test('lets files import from lower steps, from their own folder and through an index', () => {
  // "../families/index.ts" passes because it is cut to "panel/families", the same as the index.
  // The lazy import of site/pages/Home passes only because it stands in app/routes.
  const files = {
    'src/core/time.ts': `import { translate } from '../ui/translation';`,
    'src/ui/Button.tsx': `import { raise } from '../core/events';\nimport './styles/button.css';`,
    'src/panel/finance/Invoices.tsx': `import { a } from './billing';\nimport { b } from '../families';\nimport { c } from '../families/index.ts';`,
    'src/training/studio/Studio.tsx': `import { d } from '../diagram/Diagram';`,
    'src/app/routes.ts': `const lazyPage = () => import('../site/pages/Home');\nimport { e } from '../panel/shell';`,
    'src/core/device/plugins.ts': `import { App } from '@capacitor/app';`,
    'sample-server/app.ts': `import type { A } from '../src/core/records';\nimport { b } from './world';`,
  };
  expect(broken(files)).toEqual([]);
});

// The order of the steps is judged before the exception for lazy imports, so site may not import
// app even lazily.
test.each([
  ['src/core/money.ts', `import { Button } from '../ui/Button';`, 'core stands below ui'],
  ['src/ui/Button.tsx', `export * from '../panel/finance';`, 'ui stands below an area'],
  ['src/ui/translation/translate.ts', `import '../../core/time';`, 'ui/translation stands below core'],
  ['src/panel/finance/Invoices.tsx', `import { act } from '../shell';`, 'an area stands below panel/shell'],
  ['src/site/Home.tsx', `const a = () => import('../app/routes');`, 'an area stands below app'],
  [
    'src/panel/finance/Invoices.tsx',
    `import { a } from '../families/Profile';`,
    'only the index of panel/families is open to other folders',
  ],
  [
    'src/panel/shell/Panel.tsx',
    `const a = () => import('../families/Profile');`,
    'only the index of panel/families is open to other folders',
  ],
  [
    'src/panel/shell/sections.ts',
    `import { Profile } from '../families/Profile';`,
    'only the index of panel/families is open to other folders',
  ],
  ['src/panel/families/a.ts', `import { App } from '@capacitor/app';`, 'only core/device talks to the native bridge'],
  [
    'src/core/session/a.ts',
    `const a = await import('@aparajita/capacitor-secure-storage');`,
    'only core/device talks to the native bridge',
  ],
  [
    'sample-server/app.ts',
    `import { isStaff } from '../src/core/session/user';`,
    'the sample server imports types alone ("import type")',
  ],
  [
    'src/core/a.ts',
    `import type { World } from '../../sample-server/world';`,
    'the program never imports the sample server',
  ],
])('refuses in %s: %s', (file, code, rule) => {
  const name = /'(.+)'/.exec(code)[1];
  expect(broken({ [file]: `\n${code}` })).toEqual([`${file}:2 imports ${name}: ${rule}`]);
});
