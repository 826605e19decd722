type Messages = Readonly<Record<string, string>>;

const join = (files: Record<string, Messages>): Messages => Object.assign({}, ...Object.values(files));

/** The texts whose Polish the server writes. */
export const server = join(import.meta.glob('./en/**/*server.ts', { eager: true, import: 'default' }));

/** The whole English catalogue: one flat table from each Polish source text to its English text. */
export default join(import.meta.glob('./en/**/*.ts', { eager: true, import: 'default' }));
