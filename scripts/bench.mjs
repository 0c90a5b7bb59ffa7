import { spawnSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { cpus } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { chromium, prepare, root, stop } from './machine.mjs';

prepare();
chromium();
const { buildForBrowser, serveBuild } = await import('./browserBuild.mjs');
const { launch, measureScene, measureStart, measureVisits } = await import('../bench/browser.mjs');
const { scenes, starts, visits } = await import('../bench/scenes.mjs');
const require = createRequire(import.meta.url);
require('tsx/cjs');
const { startSandbox } = require('../sandbox/server.ts');

const aims = { startRatio: 1.5, longTask: 50, growth: 500_000 };
const rounds = { starts: 9, scenes: 3 };

const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const megabytes = bytes => `${(bytes / 1e6).toFixed(1)} MB`;

/** The scenes begin at the first screen of a new user. */
const firstScreen = { until: starts[0].until };

const rows = [];
/** A row without an aim only informs. */
const report = (what, figures, aim, isMet) => rows.push({ what, figures, aim, isMet });

const wantsPhones = process.argv.includes('--phones');
const folders = {
  app: buildForBrowser('plain'),
  test: buildForBrowser('test'),
  reference: exportTo('reference', 'web', 'bench/reference'),
};
const sandbox = await startSandbox({ port: 0 });
const host = `http://localhost:${sandbox.port}`;
const app = await serveBuild(folders.app, { settings: { SANDBOX_HOST: host } });
const test = await serveBuild(folders.test, { settings: { SANDBOX_HOST: host, APP_VARIANT: 'test' } });
const reference = await serveBuild(folders.reference, { settings: {} });
const browser = await launch();
const othersBefore = await workOfOthers();

await benchStarts();
for (const scene of scenes) await benchScene(scene);
for (const visit of visits) await benchVisits(visit);

const others = Math.max(othersBefore, await workOfOthers());
await browser.close();
await Promise.all([app, test, reference, sandbox].map(server => server.close()));
if (wantsPhones) for (const system of ['android', 'ios']) benchPhone(system);
print();
process.exit(rows.every(({ isMet }) => isMet !== false) ? 0 : 1);

/** Turn and turn about, so that a busy moment of the machine meets all alike. */
async function benchStarts() {
  const runs = [{ url: reference.url, until: 'Trang chủ' }];
  for (const { until, as } of starts) runs.push({ url: app.url, until, storage: as && (await phoneOf(as)) });
  const results = runs.map(() => []);
  for (let round = 0; round <= rounds.starts; round++) {
    for (const [index, run] of runs.entries()) {
      const result = await measureStart(browser, run);
      // The first round warms the browser up.
      if (round > 0) results[index].push(result);
    }
  }
  const [base, ...own] = results.map(all => ({ time: median(all.map(one => one.time)), memory: median(all.map(one => one.memory)) }));
  for (const [index, { name }] of starts.entries()) {
    const { time, memory } = own[index];
    const ratio = time / base.time;
    const figures = `${Math.round(time)} ms, reference app ${Math.round(base.time)} ms: ${ratio.toFixed(2)} times`;
    report(name, figures, `${aims.startRatio} times`, ratio <= aims.startRatio);
    report('  memory after it', `${megabytes(memory)}, reference app ${megabytes(base.memory)}`);
  }
}

/** What a phone holds on which the account was signed in before. */
async function phoneOf(email) {
  const answer = await fetch(`${host}/api/v1/auth/login`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'Device-ID': 'bench', Platform: '1', 'App-Version': '1.0.0' },
    body: JSON.stringify({ email, password: 'matkhau123' }),
  });
  const { access_token } = await answer.json();
  return { IS_SHOW_INTRO: 'OK', IS_DONE_SURVEY: 'OK', VELKA_APP: '{"version":8,"slices":{}}', ACCESS_TOKEN: access_token };
}

async function benchScene(scene) {
  const results = [];
  for (let round = 0; round < rounds.scenes; round++) results.push(await measureScene(browser, { ...test, ...firstScreen }, scene));
  if (!results[0]) return report(scene.name, 'not built yet');
  const lost = median(results.map(one => one.lost / one.frames)) * 100;
  // What the scene itself costs shows in every round; a machine busy with other things only in some.
  const tasks = results.map(one => one.longTasks).toSorted((a, b) => a.length - b.length)[0];
  const long = tasks.length
    ? `${tasks.length} tasks over ${aims.longTask} ms (longest ${Math.max(...tasks)})`
    : `no task over ${aims.longTask} ms`;
  report(scene.name, `${lost.toFixed(1)} % of frames lost, ${long}`, `no task over ${aims.longTask} ms`, tasks.length === 0);
}

async function benchVisits(visit) {
  const name = `Open and close ${visit.name}`;
  const result = await measureVisits(browser, { ...test, ...firstScreen }, visit);
  if (!result) return report(name, 'not built yet');
  const figures = `${(result.growth / 1e6).toFixed(2)} MB more after ${result.times} times`;
  report(name, figures, `at most ${aims.growth / 1e6} MB`, result.growth <= aims.growth);
}

function benchPhone(system) {
  const folder = exportTo(system, system);
  const files = readdirSync(folder, { recursive: true, withFileTypes: true }).filter(entry => entry.isFile());
  const size = chosen => megabytes(chosen.reduce((sum, file) => sum + statSync(join(file.parentPath, file.name)).size, 0));
  const [code, others] = [files.filter(file => file.name.endsWith('.hbc')), files.filter(file => !file.name.endsWith('.hbc'))];
  report(`Bundle for ${system}`, `${size(code)} code, ${size(others)} pictures and fonts`);
}

function exportTo(name, platform, project = '.') {
  const folder = join(root, 'build', `bench-${name}`);
  console.log(`Building for the bench: ${name} …`);
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), 'export', '--platform', platform, '--output-dir', folder],
    { cwd: join(root, project), encoding: 'utf8', env: { ...process.env, APP_VARIANT: '', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  if (status !== 0) stop(`${stdout}${stderr}\nThe build failed (see above).`);
  return folder;
}

/** The share of the processors that is in use while the bench does nothing. */
async function workOfOthers() {
  const read = () =>
    cpus().reduce((sum, { times }) => ({ idle: sum.idle + times.idle, all: sum.all + Object.values(times).reduce((a, b) => a + b) }), {
      idle: 0,
      all: 0,
    });
  const before = read();
  await pause(2000);
  const after = read();
  return 1 - (after.idle - before.idle) / (after.all - before.all);
}

function print() {
  const columns = ['what', 'figures', 'aim'];
  const table = [{ what: '', figures: 'measured', aim: 'aim' }, ...rows];
  const widths = columns.map(column => Math.max(...table.map(row => (row[column] ?? '').length)));
  const verdict = { true: 'met', false: 'MISSED' };
  console.log();
  for (const row of table) {
    const cells = columns.map((column, index) => (row[column] ?? '').padEnd(widths[index]));
    console.log([...cells, verdict[row.isMet] ?? ''].join('  ').trimEnd());
  }
  if (others > 0.2) {
    console.log(
      `\nThe machine was busy: others used ${Math.round(others * 100)} % of its processors. Compare with the reference app, and run again.`,
    );
  }
}
