// Everything there is to test, the browser stories included: npm test
// The functions, the sample server's tests and the stories of some areas only: npm test -- passes planner
import { filesOfArea, projectFiles } from './tools/areas.mjs';
import { checks, finish, runChecks, runFunctions, runStories } from './tools/checks.mjs';
import { installPackages } from './tools/install.mjs';
import { stop } from './tools/run.mjs';

const areas = process.argv.slice(2);
const files = [...new Set(areas.flatMap(testsOf))];
const functions = files.filter((file) => file.includes('.test.'));
const stories = files.filter((file) => file.includes('.spec.'));
const whole = areas.length === 0;

await installPackages();
const results = [];
if (whole) results.push(...(await runChecks(checks)));
else if (functions.length > 0) results.push(...(await runChecks({ functions: () => runFunctions(functions) })));
// After the others and not beside them: the browsers need the whole machine.
if (whole || stories.length > 0) results.push(...(await runChecks({ stories: () => runStories(stories) })));
finish(results);

function testsOf(area) {
  const found = filesOfArea(area, projectFiles()).filter((file) => /\.(test|spec)\.\w+$/.test(file));
  return found.length > 0 ? found : stop(`No test lies in a folder named "${area}" or has that name itself.`);
}
