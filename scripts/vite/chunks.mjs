// What the build and the check of its weight know about the chunks.
import { readFileSync } from 'node:fs';

/** The modules that are fetched before a page can be drawn, beside the entry. */
export const firstModules = {
  signIn: ['src/app/SignInPage.tsx'],
  panel: ['src/panel/shell/Panel.tsx', 'src/ui/kit/icons/all-icons.ts'],
  site: ['src/site/MarketingSite.tsx'],
  english: ['src/i18n/messages.en.ts'],
};

/**
 * Whether a module has to run for its own sake; undefined leaves it to the bundler. An index does not, so whoever takes
 * one name from an area or the kit gets none of its other screens and pieces. One that imports a style sheet is kept.
 */
export function hasSideEffects(id) {
  const path = id.replaceAll('\\', '/');
  if (!/\/src\/.+\/index\.ts$/.test(path) || path.includes('/node_modules/')) return undefined;
  return /^import '/m.test(readFileSync(id, 'utf8'));
}

function holds(chunk, module) {
  return chunk.moduleIds.some((id) => id.replaceAll('\\', '/').endsWith(module));
}

/** The entry's chunk, those of the modules, and all that they import. */
export function chunksFor(modules, output) {
  const chunks = output.filter(({ type }) => type === 'chunk');
  const found = new Set(chunks.filter(({ isEntry }) => isEntry));
  for (const module of modules) {
    const chunk = chunks.find((one) => holds(one, module));
    if (!chunk) throw new Error(`${module} is not in the build. If it has moved, mend its path below scripts/.`);
    found.add(chunk);
  }
  for (const { imports } of found) {
    for (const chunk of chunks) if (imports.includes(chunk.fileName)) found.add(chunk);
  }
  return [...found];
}

/** The scripts and style sheets of chunks. */
export function filesOf(chunks) {
  return [...new Set(chunks.flatMap(({ fileName, viteMetadata }) => [fileName, ...viteMetadata.importedCss]))];
}
