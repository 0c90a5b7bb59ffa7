import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { buildForBrowser } from './browserBuild.mjs';
import { chromium, prepare, root, run } from './machine.mjs';

prepare();
chromium();
// Named once, so that all journeys of a run see the same app even while its sources change.
const build = process.env.BUILD_FOLDER ?? buildForBrowser('test');
// Names on the command line choose journeys: npm run journeys -- store navigation
const wanted = process.argv.slice(2);
const files = readdirSync(join(root, 'journeys'))
  .filter(name => name.endsWith('.journey.ts') && (!wanted.length || wanted.some(part => name.includes(part))))
  .map(name => join('journeys', name));
const passed = run('tsx/dist/cli.mjs', ['--test', '--test-concurrency=4', '--test-reporter=spec', ...files], { BUILD_FOLDER: build });
process.exit(passed ? 0 : 1);
