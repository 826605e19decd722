// Holds the order in which the folders may import one another; docs/architecture.md explains it.
import { posix } from 'node:path';
import { Visitor } from 'vite';
import { readSources } from './tools/sources.mjs';

/** The steps from the bottom up. An area is closed: from outside only its index is seen. */
const steps = [
  { name: 'i18n', has: /^i18n\// },
  { name: 'ui/translation', has: /^ui\/translation\b/ },
  { name: 'core', has: /^core\// },
  { name: 'ui', has: /^ui\// },
  { name: 'an area', has: /^(?:panel\/(?!shell\b)[^/]+|training|exercise-library|promotions|site)\b/, closed: true },
  { name: 'panel/shell', has: /^panel\/shell\b/, closed: true },
  { name: 'app', has: /^(?:app\b|main$)/ },
];

/** The table that names screen files inside closed folders, as lazy imports. */
const screenTable = 'app/routes';

/** What the sample server takes from the program beside types, so that it is written once. */
const sharedWithSampleServer =
  /^src\/(?:core\/session\/roles|exercise-library|site\/legal\/default-documents|panel\/operator\/reviews\/check\/content)\b/;

/** Every import that breaks a rule, as "file:line imports target: rule". */
export function findForbiddenImports(folder) {
  return [...readSources(posix.join(folder, 'src')), ...readSources(posix.join(folder, 'sample-server'))].flatMap(
    (source) => {
      const file = posix.relative(folder, source.file);
      const from = withoutEnding(file);
      return importsOf(source.program).flatMap((found) => {
        const target = found.name.startsWith('.')
          ? withoutEnding(posix.join(posix.dirname(file), found.name))
          : found.name;
        const rule = brokenRule(from, target, found);
        return rule ? [`${source.file}:${source.lineOf(found.node)} imports ${found.name}: ${rule}`] : [];
      });
    },
  );
}

function brokenRule(from, target, { typeOnly, lazy }) {
  if (/^@(?:capacitor|aparajita)\//.test(target) && !from.startsWith('src/core/device/')) {
    return 'only core/device talks to the native bridge';
  }
  if (from.startsWith('sample-server/')) {
    const takesCode = target.startsWith('src/') && !typeOnly && !sharedWithSampleServer.test(target);
    return takesCode ? 'the sample server imports types alone ("import type")' : '';
  }
  if (target.startsWith('sample-server/')) return 'the program never imports the sample server';
  return target.startsWith('src/') ? brokenOrder(from.slice(4), target.slice(4), lazy) : '';
}

function brokenOrder(from, target, lazy) {
  const own = steps.findIndex((step) => step.has.test(from));
  const other = steps.findIndex((step) => step.has.test(target));
  if (own < 0 || other < 0 || folderOf(from) === folderOf(target)) return '';
  if (other > own) return `${steps[own].name} stands below ${steps[other].name}`;
  if (!steps[other].closed || target === folderOf(target)) return '';
  if (lazy && from === screenTable) return '';
  return `only the index of ${folderOf(target)} is open to other folders`;
}

/** The folder that belongs together; the exercise library is the training area's data. */
function folderOf(path) {
  if (path.startsWith('exercise-library/')) return 'training';
  return /^panel\/[^/]+|^[^/]+/.exec(path)?.[0];
}

function withoutEnding(path) {
  return path.replace(/\.tsx?$/, '').replace(/\/index$/, '');
}

function importsOf(program) {
  const found = [];
  const add = (node, source, kinds) => {
    if (typeof source?.value === 'string') found.push({ node, name: source.value, ...kinds });
  };
  new Visitor({
    ImportDeclaration: (node) => add(node, node.source, { typeOnly: node.importKind === 'type' }),
    ExportNamedDeclaration: (node) => add(node, node.source, { typeOnly: node.exportKind === 'type' }),
    ExportAllDeclaration: (node) => add(node, node.source, { typeOnly: node.exportKind === 'type' }),
    ImportExpression: (node) => add(node, node.source, { lazy: true }),
    TSImportType: (node) => add(node, node.source ?? node.argument, { typeOnly: true }),
  }).visit(program);
  return found;
}

if (process.argv[1]?.endsWith('imports.mjs')) {
  const findings = findForbiddenImports('.');
  for (const finding of findings) console.log(finding);
  console.log(`Imports: ${findings.length} against the rules`);
  process.exitCode = findings.length > 0 ? 1 : 0;
}
