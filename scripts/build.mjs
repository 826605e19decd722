// A clean dist/ to hand out: npm run build, or for the phone app: npm run build:phone
import { buildAfresh } from './tools/build.mjs';
import { installPackages } from './tools/install.mjs';
import { root, stop } from './tools/run.mjs';

await installPackages();
const { loadEnv } = await import('vite');
const settings = loadEnv('production', root);
const host = settings.VITE_PUBLIC_HOST;
const example = 'as in VITE_PUBLIC_HOST=app.example.org';

if (!host && process.argv.includes('--phone')) {
  stop(`The phone app cannot be built without the host of its server: set VITE_PUBLIC_HOST, ${example}.`);
}
if (host && !isHost(host)) {
  stop(
    `VITE_PUBLIC_HOST is "${host}", but must be a bare host in small letters, without https:// or a path, ${example}.`,
  );
}
await buildAfresh();
console.log(`The program is in dist/${host ? `; as a phone app it talks to https://${host}` : ''}.`);

const shown = {
  VITE_PUBLIC_HOST: 'copied addresses and QR codes',
  VITE_MAKER_CONTACT: "the maker's e-mail address",
  VITE_MAKER_SITE: "the maker's home page",
};
const examples = Object.entries(shown).filter(([name]) => !settings[name]);
if (examples.length > 0) {
  const lines = examples.map(([name, use]) => `  ${name}: ${use}`);
  console.warn(`Not for real use yet. These settings still hold an example (docs/deploying.md):\n${lines.join('\n')}`);
}

/** The program compares it with the host of a link, so it has to be written as a link's host is. */
function isHost(text) {
  return URL.canParse(`https://${text}`) && new URL(`https://${text}`).host === text;
}
