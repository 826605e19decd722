// Serves the built program with its sample server: npm start
import { buildProgram } from './tools/build.mjs';
import { shiftClock } from './tools/clock.mjs';
import { installPackages } from './tools/install.mjs';
import './tools/run.mjs';

await installPackages();
await buildProgram();
// Set by the stories, which play on a day of their own.
shiftClock(Number(process.env.ORVANO_CLOCK_SHIFT));
process.env.PORT ??= '4600';
const { register } = await import('tsx/esm/api');
register();
await import('../sample-server/main.ts');
