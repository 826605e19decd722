/*
 * Starts the sample server on this machine's own address and, once it listens, prints where to
 * open it and who can sign in. `servePages` comes after `createApp`, because its `*` route would
 * otherwise answer GET requests meant for the app's own routes.
 */
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { serve } from '@hono/node-server';
import { createApp } from './app';
import { servePages } from './pages';
import { emailOf, sampleAccounts } from './seed/accounts';

/**
 * Unset, zero or not a number, PORT falls back to 4600.
 */
const port = Number(process.env.PORT) || 4600;
const pages = fileURLToPath(new URL('../dist', import.meta.url));

const app = createApp();
servePages(app, pages);

const server = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, () => {
  const width = Math.max(...sampleAccounts.map(([name]) => emailOf(name).length));
  const own = `http://127.0.0.1:${port}${existsSync(pages) ? '' : ' (dist/ is missing, only the server answers)'}`;
  // With live reload the pages come from another address.
  console.log(`\nOrvano: ${process.env.ORVANO_HOME ?? own}\n`);
  for (const [name, , , ...about] of sampleAccounts) {
    console.log(`  ${emailOf(name).padEnd(width)}  ${about.join(' / ')}`);
  }
  // A password that was set is shown by its variable's name, not its value.
  const password = process.env.ORVANO_SAMPLE_PASSWORD ? 'ORVANO_SAMPLE_PASSWORD' : 'orvano-przyklad';
  console.log(`\n  hasło / password: ${password}\n`);
});
server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`);
  process.exit(1);
});
