import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { buildForBrowser } from './browserBuild.mjs';
import { chromium, prepare, root } from './machine.mjs';

prepare();
chromium();
// Named once, so that all journeys of a run see the same app even while its sources change.
const build = process.env.BUILD_FOLDER ?? buildForBrowser('test');
// Names on the command line choose journeys: npm run journeys -- store navigation
const wanted = process.argv.slice(2);
const files = readdirSync(join(root, 'journeys'))
  .filter(name => name.endsWith('.journey.ts') && (!wanted.length || wanted.some(part => name.includes(part))))
  .map(name => join('journeys', name));

/** Plays one file and prints its story when it ends. */
const play = file =>
  new Promise(resolve => {
    const story = spawn(process.execPath, [join(root, 'node_modules/tsx/dist/cli.mjs'), '--test-reporter=spec', file], {
      cwd: root,
      env: { ...process.env, BUILD_FOLDER: build },
    });
    let told = '';
    for (const stream of [story.stdout, story.stderr]) {
      stream.on('data', text => {
        told += text;
      });
    }
    story.on('close', code => {
      console.log(`\n${file}\n${told.replace(/^ℹ (?!duration).*\n/gm, '').trimEnd()}`);
      resolve(code === 0);
    });
  });

const waiting = [...files];
const failed = [];
const inTurn = async () => {
  for (let file = waiting.shift(); file; file = waiting.shift()) if (!(await play(file))) failed.push(file);
};
await Promise.all(Array.from({ length: Math.max(1, Math.min(4, availableParallelism() >> 1)) }, inTurn));

// On a busy machine a press can meet a screen that is still moving. What is really broken fails alone as well, every time.
const playAlone = async file => {
  for (let turn = 0; turn < 3; turn++) {
    console.log(`\nAgain, alone: ${file}`);
    if (await play(file)) return true;
  }
  return false;
};
const broken = [];
for (const file of failed) if (!(await playAlone(file))) broken.push(file);
const right = files.length - broken.length;
console.log(
  `\n${right} of ${files.length} journeys passed${failed.length ? `, ${failed.length - broken.length} of them only when played again` : ''}.`,
);
for (const file of broken) console.log(`Failed: ${file}`);
process.exit(broken.length ? 1 : 0);
