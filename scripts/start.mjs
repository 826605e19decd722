// Serves the built program with its sample server: npm start
import { buildProgram } from './tools/build.mjs';
import { installPackages } from './tools/install.mjs';
import './tools/run.mjs';

await installPackages();
await buildProgram();
process.env.PORT ??= '4600';
const { register } = await import('tsx/esm/api');
register();
await import('../sample-server/main.ts');
