import app from './en/app';
import core from './en/core';

/** The whole English catalogue: one flat table from each Polish source text to its English text. */
const messages: Readonly<Record<string, string>> = { ...core, ...app };

export default messages;
