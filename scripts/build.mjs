// A clean dist/ to hand out: npm run build, or for the phone app: npm run build:phone
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { buildAfresh } from './tools/build.mjs';
import { installPackages } from './tools/install.mjs';
import { root, stop } from './tools/run.mjs';
import { faultsOf, settingsWithExamples } from './tools/settings.mjs';

// Vite is imported only after this, since it may not be installed yet.
await installPackages();
const { loadEnv } = await import('vite');
/**
 * Without a prefix argument, `loadEnv` returns only the variables that begin with VITE_.
 */
const settings = loadEnv('production', root);
const host = settings.VITE_PUBLIC_HOST;

if (!host && process.argv.includes('--phone')) {
  stop('The phone app cannot be built without the host of its server, as in VITE_PUBLIC_HOST=app.example.org.');
}
/**
 * Checked before the build, so faulty settings stop the run with all their faults listed at once.
 */
const faults = faultsOf(settings);
if (faults.length > 0) stop(faults.join('\n'));
await buildAfresh();
console.log(`The program is in dist/${host ? `; as a phone app it talks to https://${host}` : ''}.`);
console.log(`A content security policy allows the pages' inline script by '${inlineScriptHash()}'.`);

/**
 * Only a warning: the build stands and the exit code stays as it is.
 */
const examples = settingsWithExamples(settings);
if (examples.length > 0) {
  console.warn(
    `Not for real use yet. These settings still hold an example (docs/deploying.md):\n${examples.join('\n')}`,
  );
}

/**
 * Needs the finished dist/index.html. The hash covers the exact text between the tags, spaces and
 * line breaks included, so any change to the script changes it. Just the first script tag without
 * attributes is matched; if there is none, the destructuring throws.
 */
function inlineScriptHash() {
  const [, script] = /<script>([\s\S]*?)<\/script>/.exec(readFileSync('dist/index.html', 'utf8'));
  return `sha256-${createHash('sha256').update(script).digest('base64')}`;
}
