// The program with live reload, in front of a sample server that restarts when its files change: npm run dev
// In front of another server: ORVANO_API=https://test.example.org npm run dev
import { spawn } from 'node:child_process';
import { installPackages } from './tools/install.mjs';
import { stop, tools } from './tools/run.mjs';

await installPackages();
const port = Number(process.env.PORT ?? 4600);
const home = `http://127.0.0.1:${port}`;
const server = process.env.ORVANO_API ? otherServer(process.env.ORVANO_API) : sampleServer(port + 1000);

const { createServer } = await import('vite');
const proxy = { '/api/': server, '/powrot-do-aplikacji': server };
const program = await createServer({ server: { port, strictPort: true, proxy } });
await program.listen().catch(({ message }) => stop(`${message}. Choose another one: PORT=${port + 1} npm run dev`));
console.log(`\nOrvano with live reload: ${home}, its server: ${server.target}\n`);

function sampleServer(serverPort) {
  const child = spawn(process.execPath, [tools.tsx, 'watch', '--clear-screen=false', 'sample-server/main.ts'], {
    env: { ...process.env, PORT: String(serverPort), ORVANO_HOME: home },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  process.on('exit', () => child.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
  // The server writes links, in its mails for one, to the address that the browser asked.
  return { target: `http://127.0.0.1:${serverPort}`, changeOrigin: false };
}

function otherServer(address) {
  if (!/^https?:\/\/[^/]+\/?$/.test(address) || !URL.canParse(address)) {
    stop(`ORVANO_API is "${address}", but must be a server's address without a path, as in https://test.example.org.`);
  }
  const target = new URL(address).origin;
  // The server expects calls from its own pages. Those of any other site keep their origin, so that it can refuse them.
  const asItsOwnPage = (request) => {
    if (request.headers.origin === home) request.headers.origin = target;
  };
  return { target, changeOrigin: true, cookieDomainRewrite: '', bypass: asItsOwnPage };
}
