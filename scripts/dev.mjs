// The program with live reload, in front of a sample server that restarts when its files change: npm run dev
import { spawn } from 'node:child_process';
import { installPackages } from './tools/install.mjs';
import { tools } from './tools/run.mjs';

await installPackages();
const port = Number(process.env.PORT ?? 4600);
const serverPort = port + 1000;
const server = spawn(process.execPath, [tools.tsx, 'watch', '--clear-screen=false', 'sample-server/main.ts'], {
  env: { ...process.env, PORT: String(serverPort) },
  stdio: ['ignore', 'inherit', 'inherit'],
});
process.on('exit', () => server.kill());
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

const { createServer } = await import('vite');
// The server writes links, in its mails for one, to the address that the browser asked.
const proxy = { '/api': { target: `http://127.0.0.1:${serverPort}`, changeOrigin: false } };
const program = await createServer({ server: { port, strictPort: true, proxy } });
await program.listen();
console.log(`\nOrvano with live reload: http://127.0.0.1:${port}\n`);
