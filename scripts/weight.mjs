// Holds what a first visit has to fetch: no section's screen comes with the panel's frame, and the JavaScript stays
// within its bounds.
import { relative } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';
import { build } from 'vite';
import { chunksFor, firstModules } from './vite/chunks.mjs';

const { signIn, panel, site } = firstModules;

/** `most` is in kilobytes, compressed as the sample server does it, but without the hashes in the files' names. */
const visits = [
  { name: 'The first screen of /', modules: site, most: 47 },
  { name: '/logowanie', modules: signIn, most: 44 },
  {
    name: "The way to the panel's home",
    modules: [...signIn, ...panel, 'src/panel/insight/dashboard/OrganizerDashboard.tsx'],
    most: 106,
  },
];

/** Builds without writing. `screens` are the modules that a screens.ts loads on demand. */
async function buildInMemory() {
  const screens = new Set();
  const noteScreens = {
    name: 'note-screens',
    buildEnd() {
      const lists = [...this.getModuleIds()].filter((id) => /[\\/]screens\.ts$/.test(id));
      for (const id of lists.flatMap((list) => this.getModuleInfo(list).dynamicallyImportedIds)) screens.add(id);
    },
  };
  const { output } = await build({ logLevel: 'error', plugins: [noteScreens], build: { write: false } });
  return { output, screens };
}

/** New hashes come with every build, and by themselves compress to more or less. */
const hashes = /(?<=-)[\w-]{8}(?=\.(js|css)\b)/g;

function kilobytes({ code }) {
  const params = { [constants.BROTLI_PARAM_QUALITY]: 9 };
  return brotliCompressSync(code.replace(hashes, ''), { params }).length / 1000;
}

const { output, screens } = await buildInMemory();
const frame = chunksFor(panel, output).flatMap(({ moduleIds }) => moduleIds);
for (const screen of frame.filter((id) => screens.has(id))) {
  console.log(`${relative('.', screen)} comes with the panel's frame: something in the frame imports it`);
  process.exitCode = 1;
}
for (const { name, modules, most } of visits) {
  const chunks = chunksFor(modules, output);
  const weight = chunks.reduce((sum, chunk) => sum + kilobytes(chunk), 0);
  console.log(`${name}: ${weight.toFixed(1)} kB of at most ${most}, in ${chunks.length} files`);
  if (weight <= most) continue;
  for (const chunk of chunks) console.log(`${kilobytes(chunk).toFixed(1).padStart(8)}  ${chunk.name}`);
  process.exitCode = 1;
}
