import { existsSync, readdirSync } from 'node:fs';

const roots = ['src', 'sample-server', 'scripts', 'tests'];

/** Every file that can hold or be the subject of a test; paths are written with "/" on every system. */
export function projectFiles() {
  return roots
    .filter((root) => existsSync(root))
    .flatMap((root) => readdirSync(root, { recursive: true }).map((name) => `${root}/${name.replaceAll('\\', '/')}`))
    .sort();
}

/**
 * The files of an area: those with a folder of its name anywhere in their path, or named so themselves. Of a path only
 * the last name counts. An area of the program brings along the stories and the sample server's share of its folders:
 * "schedule" also finds tests/planner.
 */
export function filesOfArea(area, files) {
  const name = area.split(/[\\/]/).filter(Boolean).at(-1);
  const isProgram = (file) => file.startsWith('src/');
  const own = files.filter((file) => namesIn(file).includes(name));
  const folders = own.filter(isProgram).flatMap((file) => {
    const names = namesIn(file);
    return names.slice(names.indexOf(name) + 1, -1);
  });
  const [direct, inner] = [new Set(own), new Set(folders)];
  return files.filter((file) => direct.has(file) || (!isProgram(file) && namesIn(file).some((one) => inner.has(one))));
}

/** "tests/staffing/payroll.spec.ts" gives tests, staffing, payroll. */
function namesIn(file) {
  return file.replace(/\.[^/]*$/, '').split('/');
}
