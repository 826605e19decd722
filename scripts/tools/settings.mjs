/** What a build can be told by the environment or .env.production; src/core/settings.ts reads it. */
const rules = {
  VITE_PUBLIC_HOST: {
    must: 'be a bare host in small letters, without https:// or a path',
    example: 'app.example.org',
    isValid: isHost,
    shown: 'copied addresses and QR codes',
  },
  VITE_OWN_DOMAIN: {
    must: 'be a bare domain in small letters',
    example: 'example.org',
    isValid: isHost,
  },
  VITE_MAKER_CONTACT: {
    must: 'be an e-mail address',
    example: 'contact@example.org',
    isValid: (text) => /^[^\s@<>"]+@[^\s@<>"]+\.[^\s@<>"]+$/.test(text),
    shown: "the maker's e-mail address",
  },
  VITE_MAKER_SITE: {
    must: 'be a whole address',
    example: 'https://example.org/',
    isValid: (text) => /^https?:\/\/\S+$/.test(text) && URL.canParse(text),
    shown: "the maker's home page",
  },
  VITE_MAPS_HOST: {
    must: 'be a bare host in small letters',
    example: 'maps.example.org',
    isValid: isHost,
  },
  VITE_CHECKOUT_HOSTS: {
    must: 'be bare hosts joined by commas',
    example: 'pay.example.org,checkout.example.org',
    isValid: (text) =>
      text
        .toLowerCase()
        .split(/[\s,]+/)
        .every(isHost),
  },
};

/** One sentence for each setting that the program could not use. */
export function faultsOf(settings) {
  return Object.entries(rules)
    .filter(([name, { isValid }]) => settings[name] && !isValid(settings[name]))
    .map(([name, { must, example }]) => `${name} is "${settings[name]}", but must ${must}, as in ${name}=${example}.`);
}

/** Those that are left out although people see them, with what they are seen in. */
export function settingsWithExamples(settings) {
  return Object.entries(rules)
    .filter(([name, { shown }]) => shown && !settings[name])
    .map(([name, { shown }]) => `  ${name}: ${shown}`);
}

/** The program compares it with the host of a link, so it has to be written as a link's host is. */
function isHost(text) {
  return URL.canParse(`https://${text}`) && new URL(`https://${text}`).host === text;
}
