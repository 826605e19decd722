// Compares the Polish texts of the program with their English: npm run texts
import './tools/run.mjs';
import { installPackages } from './tools/install.mjs';

await installPackages();
/**
 * Loaded only after the installation, because catalogue.mjs imports vite, which a fresh checkout
 * doesn't have yet.
 */
const { compareTexts, readEntries, readUses } = await import('./tools/catalogue.mjs');
const { readSources } = await import('./tools/sources.mjs');

/**
 * Leaves out the catalogue itself and the tests, whose sample texts need no English.
 */
const program = readSources('src').filter(({ file }) => !/^src\/i18n\/|\.test\.tsx?$/.test(file));
const found = program.map(readUses);
const english = readSources('src/i18n/en');

const findings = [
  ...found.flatMap(({ faults }) => faults),
  ...compareTexts(
    found.flatMap(({ uses }) => uses),
    english.flatMap(readEntries),
  ),
];
for (const finding of findings) console.log(finding);
console.log(`Texts: ${findings.length} to mend`);
// Any finding makes the command fail, so a chain of checks notices it.
process.exitCode = findings.length > 0 ? 1 : 0;
