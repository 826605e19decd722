import { pathToFileURL } from 'node:url';

/**
 * The icon set gives every line a random key, which does not compress, and draws an icon as a tree of components.
 * The build keeps only the lines, as markup.
 */
export function plainIcons() {
  return {
    name: 'plain-icons',
    apply: 'build',
    enforce: 'pre',
    load: {
      filter: { id: /lucide-preact[\\/]dist[\\/]esm[\\/]icons[\\/](?!index)[\w-]+\.mjs$/ },
      async handler(id) {
        const { __iconData } = await import(pathToFileURL(id));
        const markup = __iconData.node.map(element).join('');
        return `import { plainDrawing } from '/src/ui/kit/icons/plain-drawing.tsx';
          export default /* @__PURE__ */ plainDrawing(${JSON.stringify(markup)});`;
      },
    },
  };
}

function element([tag, { key: _key, ...attributes }]) {
  const written = Object.entries(attributes).map(([name, value]) => ` ${name}="${value}"`);
  return `<${tag}${written.join('')}/>`;
}
