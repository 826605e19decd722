import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { runTool, stop } from './run.mjs';

const settingsFiles = ['.env', '.env.local', '.env.production', '.env.production.local'];
const inputs = ['src', 'public', 'index.html', 'vite.config.ts', 'scripts/vite', 'package-lock.json', ...settingsFiles];
const stampFile = '.cache/build';
const hour = 3_600_000;

/** Builds the program into dist/ unless the last build was made from the same sources. */
export async function buildProgram() {
  const stamp = fingerprint();
  if (existsSync('dist/index.html') && existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return;
  await build();
  removeOldFiles();
  mkdirSync('.cache', { recursive: true });
  writeFileSync(stampFile, stamp);
}

/** Builds into an empty dist/, so that nothing of an earlier build is handed out. */
export async function buildAfresh() {
  for (const path of ['dist', stampFile]) rmSync(path, { recursive: true, force: true });
  await build();
}

async function build() {
  console.log('Building …');
  const { code, output } = await runTool('vite', ['build', '--emptyOutDir=false', '--logLevel=warn'], { quiet: true });
  if (code !== 0) stop(`${output}\nThe program could not be built.`);
}

function fingerprint() {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('VITE_'));
  const hash = createHash('sha256').update(JSON.stringify(settings.sort()));
  for (const file of inputs.flatMap(filesIn)) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Files of earlier builds stay for an hour, because a page opened before still asks for its screens. */
function removeOldFiles() {
  for (const file of filesIn('dist')) {
    if (Date.now() - statSync(file).mtimeMs > hour) rmSync(file);
  }
}

function filesIn(path) {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path, { recursive: true })
    .map((name) => join(path, name))
    .filter((file) => statSync(file).isFile())
    .sort();
}
