/*
 * Reads Polish texts and their English out of syntax trees and compares the two. readUses collects
 * what the program looks up, readEntries what the catalogue offers, and both lean on literals() to
 * get texts from an expression. compareTexts then works on these plain lists, joined over all
 * files, and returns its findings as lines of text.
 */
import { Visitor } from 'vite';
import { faultOf, placeholders } from './english.mjs';

/** The entries of one file of English texts. */
export function readEntries({ file, program, lineOf }) {
  const entries = [];
  new Visitor({
    Property(node) {
      // A value that holds no readable text counts as empty English, and faultOf gets to judge it.
      const [english] = literals(node.value).texts;
      entries.push({
        polish: String(node.key.name ?? node.key.value),
        english: english ?? '',
        place: `${file}:${lineOf(node)}`,
        fromServer: file.endsWith('server.ts'),
      });
    },
  }).visit(program);
  return entries;
}

/**
 * The Polish texts that one file looks up, each with the keys under which its English may stand, and the calls that can
 * never find their English.
 */
export function readUses({ file, program, lineOf }) {
  const uses = [];
  const faults = [];
  // From the local name to the exported one, so a renamed import is still recognized.
  const names = new Map();

  const use = (node, keysOf = (text) => [text]) => {
    const { texts, composed } = literals(node);
    const place = `${file}:${lineOf(node)}`;
    if (composed) faults.push(`${place}: a value inside the text; write {0} and pass it as an argument`);
    for (const text of texts) uses.push({ keys: keysOf(text), place });
    return texts;
  };

  new Visitor({
    ImportDeclaration(node) {
      // Only imports from a module named translation or translate count; a function of the same
      // name from elsewhere is ignored.
      if (!/(?:^|\/)translat(?:ion|e)$/.test(node.source.value)) return;
      for (const { imported, local } of node.specifiers) names.set(local.name, imported?.name);
    },
    CallExpression(node) {
      // A method call such as response.text() has no callee name and so finds nothing here.
      const name = names.get(node.callee.name);
      const [first, ...others] = node.arguments;
      if (name === 'text') use(first);
      if (name === 'translate') {
        const counts = use(first).map((text) => new Set(placeholders(text)).size);
        // A choice of texts needs as many values as its most demanding one. Without any text this
        // is -Infinity, hence the check of the length below; a spread hides how many values there
        // are.
        const needed = Math.max(...counts);
        if (counts.length > 0 && others.length !== needed && others.every(({ type }) => type !== 'SpreadElement')) {
          faults.push(`${file}:${lineOf(node)}: the text has ${needed} placeholders, the call ${others.length} values`);
        }
      }
      if (name === 'plural') {
        // For "grupa" the keys are "1 grupa" and then "grupa", so the singular can have an English
        // of its own. The third form is looked up as it stands, the second not at all.
        use(others[0], (one) => [`1 ${one}`, one]);
        use(others[2]);
      }
    },
  }).visit(program);
  return { uses, faults };
}

/** The texts that an expression can give, as far as they stand in it. */
function literals(node) {
  const join = (...nodes) => {
    const parts = nodes.filter(Boolean).map(literals);
    return { texts: parts.flatMap(({ texts }) => texts), composed: parts.some(({ composed }) => composed) };
  };
  switch (node?.type) {
    case 'Literal':
      return { texts: typeof node.value === 'string' ? [node.value] : [] };
    case 'TemplateLiteral':
      return node.expressions.length > 0 ? { texts: [], composed: true } : { texts: [node.quasis[0].value.cooked] };
    case 'BinaryExpression': {
      const [left, right] = [literals(node.left).texts, literals(node.right).texts];
      // Two known halves make one text. One known half beside an unknown one is a composed text,
      // while two unknown halves say nothing and raise no fault.
      if (left.length === 1 && right.length === 1) return { texts: [left[0] + right[0]] };
      return { texts: [], composed: left.length + right.length > 0 };
    }
    case 'ConditionalExpression':
      return join(node.consequent, node.alternate);
    case 'LogicalExpression':
      return join(node.left, node.right);
    case 'ParenthesizedExpression':
    case 'TSAsExpression':
    case 'TSSatisfiesExpression':
    case 'TSNonNullExpression':
      return literals(node.expression);
    // A choice from a table that stands in the call: translate({ a: 'Tak', b: 'Nie' }[answer])
    case 'MemberExpression':
      // For labels[status] the object is a mere name and gives no texts; those are found where
      // text() wraps them.
      return literals(node.object);
    case 'ObjectExpression':
      return join(...node.properties.map(({ value }) => value));
    case 'ArrayExpression':
      return join(...node.elements);
    case 'CallExpression':
      // The first argument is the number, the rest are the forms.
      return node.callee.name === 'polishForm' ? join(...node.arguments.slice(1)) : { texts: [] };
    default:
      return { texts: [] };
  }
}

/** Everything that is wrong between the texts in use and their English. */
export function compareTexts(uses, entries) {
  const findings = [];
  const catalogue = new Map();
  for (const entry of entries) {
    const { polish, english, place } = entry;
    // The first entry stays in the catalogue, but the English of a repeated one is still checked.
    const earlier = catalogue.get(polish);
    if (earlier) findings.push(`${place}: already stands at ${earlier.place}: "${polish}"`);
    else catalogue.set(polish, entry);
    const fault = faultOf(polish, english);
    if (fault) findings.push(`${place}: ${fault}: "${polish}" → "${english}"`);
  }

  const used = new Set();
  const missing = new Set();
  for (const { keys, place } of uses) {
    // Each key is tried exactly before it is tried trimmed: "Termin: " prefers its own entry,
    // while " miejsc" falls back to "miejsc".
    const key = keys.flatMap((text) => [text, text.trim()]).find((text) => catalogue.has(text));
    // The last key is the text as written in the code, without the "1 " that plural adds.
    const source = keys.at(-1);
    if (key !== undefined) used.add(key);
    else if (source.trim() !== '' && !missing.has(source)) findings.push(`${place}: no English for "${source}"`);
    missing.add(source);
  }
  for (const { polish, place, fromServer } of catalogue.values()) {
    // Entries of server.ts are exempt, since no call in the program has to name them.
    if (!fromServer && !used.has(polish)) findings.push(`${place}: nobody uses "${polish}"`);
  }
  return findings;
}
