// Everything but the browser: npm run check
import { checks, finish, runChecks } from './tools/checks.mjs';
import { installPackages } from './tools/install.mjs';

await installPackages();
finish(await runChecks(checks));
