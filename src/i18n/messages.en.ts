import account from './en/account';
import app from './en/app';
import core from './en/core';
import panel from './en/panel';
import ui from './en/ui';

/** The whole English catalogue: one flat table from each Polish source text to its English text. */
const messages: Readonly<Record<string, string>> = { ...core, ...ui, ...app, ...panel, ...account };

export default messages;
