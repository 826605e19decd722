// Everything but the browser: npm run check
import { runChecks } from './tools/checks.mjs';
import { installPackages } from './tools/install.mjs';

await installPackages();
const { passed, failed } = await runChecks();
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed > 0 ? 1 : 0;
