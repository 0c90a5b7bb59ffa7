/*
 * Measures how fast and how quietly the app runs, and exits with 1 if any aim is missed. It builds
 * the app, serves it against a sandbox on this machine and drives it in a browser; starts are
 * measured in the phones' engine instead when there is one. Each bench function adds rows through
 * report, and print and the exit code read them at the end. The benches run one after another,
 * since work done side by side would disturb the times.
 */
import { existsSync, readdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { cpus } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { bundle, chromium, phoneBundle, phoneEngine, prepare, root, stop } from './machine.mjs';

prepare();
chromium();
/**
 * Imported here and not at the top, because static imports would be evaluated before prepare() and
 * chromium() have run.
 */
const { buildForBrowser, serveBuild } = await import('./browserBuild.mjs');
const { interpretOnly, launch, measureRest, measureScene, measureStart, measureVisits } = await import('../bench/browser.mjs');
const { rests, scenes, starts, visit } = await import('../bench/scenes.mjs');
const require = createRequire(import.meta.url);
// Teaches require to load TypeScript, so it must come before the two .ts files.
require('tsx/cjs');
const { startSandbox } = require('../sandbox/server.ts');
const { runPhone } = require('../phone/phones.ts');

/**
 * The ratios are multiples of the reference app's start; slowNet, task and rest are milliseconds,
 * and growth is in bytes, so 500_000 is 0.5 MB.
 */
const aims = { startRatio: 1.5, phoneStartRatio: 3.1, slowNet: 750, task: 50, rest: 50, growth: 500_000 };
const rounds = { starts: 7, phoneStarts: 12, scenes: 3, visits: 50 };
const slowNet = 300;

// --against=FILE compares the start with that of another bundle for Android, such as yesterday's.
const [, other] = process.argv.find(option => option.startsWith('--against='))?.split('=') ?? [];
if (other && !existsSync(other)) stop(`There is no bundle at ${other}`);

/**
 * Sorts a copy, so the caller's order survives. An even count gives the upper of the middle two: 3
 * for 1, 2, 3, 4.
 */
const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const seconds = time => `${(time / 1000).toFixed(2)} s`;
const megabytes = bytes => `${(bytes / 1e6).toFixed(1)} MB`;

const rows = [];
/** A row without an aim only informs. */
const report = (what, measured, aim = '', isMet = undefined) => {
  rows.push({ what, measured, aim, verdict: isMet === undefined ? '' : isMet ? 'met' : 'MISSED' });
  console.log(`  ${what}: ${measured}`);
};

const engine = phoneEngine();
const folder = buildForBrowser('plain');
/**
 * Port 0 lets the system choose a free one, which is why the host is built from sandbox.port.
 */
const sandbox = await startSandbox({ port: 0 });
const host = `http://localhost:${sandbox.port}`;
const user = starts.find(({ as }) => as);
const { url } = await serveBuild(folder, { settings: { SANDBOX_HOST: host } });
const browser = await launch();
console.log('Measuring …');
const busyBefore = await workOfOthers();

if (engine) await benchPhoneStarts();
else await benchStarts();
for (const scene of scenes) await benchScene(scene);
await benchRests();
await benchVisits();

/**
 * Sampled before and after the benches, when the script itself is idle; the busier sample counts.
 */
const busy = Math.max(busyBefore, await workOfOthers());
await browser.close();
if (process.argv.includes('--phones')) for (const system of ['android', 'ios']) benchPhone(system);
print();
// The sandbox is still listening, so the process is ended outright.
process.exit(rows.some(({ verdict }) => verdict === 'MISSED') ? 1 : 0);

/** In the phones' own engine, turn and turn about with the reference: the work of the app's thread until its first screen is drawn. */
async function benchPhoneStarts() {
  // The order matters, as mean() below picks by index: 0 is the reference, 1 this app, 2 the
  // bundle to compare with, if given.
  const bundles = [
    phoneBundle(exportTo('reference-android', 'android', 'bench/reference'), 'android'),
    phoneBundle(exportTo('android', 'android'), 'android'),
    ...(other ? [other] : []),
  ];
  const start = async (bundle, { until, as }, more) =>
    JSON.parse((await runPhone(engine, { system: 'android', scenario: 'start', bundle, until, account: as, ...more })).text);
  for (const { name, ...how } of starts) {
    const results = [];
    for (let round = 0; round < rounds.phoneStarts; round++) {
      // Spreads the rounds evenly over 1000: with 12 rounds the shifts are 0, 83.3, 166.7 and so
      // on up to 916.7. All bundles of a round get the same one.
      const shift = (round * 1000) / rounds.phoneStarts;
      const result = [];
      for (const [index, bundle] of bundles.entries()) result.push(await start(bundle, index ? how : { until: 'Trang chủ' }, { shift }));
      results.push(result);
    }
    const mean = (index, field) => results.reduce((sum, result) => sum + result[index][field], 0) / results.length;
    const ratio = mean(1, 'work') / mean(0, 'work');
    // With 80 ms of work against 100 ms this says 20 % less; a negative number means that this app
    // works more than the other bundle.
    const than = other ? `, ${Math.round((1 - mean(1, 'work') / mean(2, 'work')) * 100)} % less than the other bundle` : '';
    const measured = `${ratio.toFixed(2)} times the reference (${Math.round(mean(1, 'work'))} ms of work${than}), ${mean(1, 'allocated').toFixed(1)} MB asked for`;
    report(name, measured, `${aims.phoneStartRatio} times`, ratio <= aims.phoneStartRatio);
  }
  const times = [];
  // Looks at the clock and not at the work, because waiting for late answers costs time but no
  // work.
  for (let round = 0; round < rounds.starts; round++) times.push((await start(bundles[1], user, { delay: slowNet })).clock);
  const time = median(times);
  report(`${user.name}, answers after ${slowNet} ms`, `${Math.round(time)} ms`, `${aims.slowNet} ms`, time <= aims.slowNet);
}

/** Without such an engine: in the browser. Each start beside the reference of its own round: a busy moment of the machine meets both. */
async function benchStarts() {
  const reference = await serveBuild(exportTo('reference', 'web', 'bench/reference'), { settings: {} });
  // The reference takes index 0, so the start at index i of starts has its results at i + 1.
  const runs = [{ url: reference.url, until: 'Trang chủ' }, ...(await Promise.all(starts.map(phoneOf)))];
  const results = [];
  for (let round = 0; round <= rounds.starts; round++) {
    const result = [];
    for (const run of runs) result.push(await measureStart(browser, run));
    // The first round warms the browser up.
    if (round > 0) results.push(result);
  }
  const of = (index, field) => median(results.map(result => result[index][field]));
  report('Reference app', `${seconds(of(0, 'time'))}, then ${megabytes(of(0, 'memory'))} in use`);
  for (const [index, { name }] of starts.entries()) {
    // Divides within each round before taking the median. Rounds of 300/200, 450/300 and 280/200
    // give 1.5, 1.5 and 1.4, so the slow second round does no harm.
    const ratio = median(results.map(([base, ...own]) => own[index].time / base.time));
    const measured = `${ratio.toFixed(2)} times the reference (${seconds(of(index + 1, 'time'))}), then ${megabytes(of(index + 1, 'memory'))} in use`;
    report(name, measured, `${aims.startRatio} times`, ratio <= aims.startRatio);
  }
}

/** The app on a new phone, or on one that knows the account. */
async function phoneOf({ as, until }) {
  // No account means no storage either, which is what makes the phone a new one.
  if (!as) return { url, until };
  const answer = await fetch(`${host}/api/v1/auth/login`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'Device-ID': 'bench', Platform: '1', 'App-Version': '1.0.0' },
    body: JSON.stringify({ email: as, password: 'matkhau123' }),
  });
  const { access_token } = await answer.json();
  // Marks the introductions and the survey as done, so that the signed-in start is not held up by
  // them.
  const seen = { IS_SHOW_INTRO: 'OK', HAS_SHOWN_INTRO_COMPETITION_MODAL: 'OK', IS_DONE_SURVEY: 'OK' };
  return { url, until, storage: { ...seen, VELKA_APP: '{"version":8,"slices":{}}', ACCESS_TOKEN: access_token } };
}

async function benchScene(scene) {
  const results = [];
  for (let round = 0; round < rounds.scenes; round++) {
    // Undoes what the round before changed. The sign-in in phoneOf comes after it, so the token is
    // issued by the state that is measured.
    await fetch(`${host}/__sandbox/reset`, { method: 'POST' });
    results.push(await measureScene(browser, await phoneOf(user), scene));
  }
  const longest = median(results.map(result => result.longest));
  const lost = median(results.map(result => result.lost)) * 100;
  const measured = `longest task ${Math.round(longest)} ms, ${lost.toFixed(1)} % of frames late`;
  // Only the longest task decides; the share of late frames is shown for information.
  report(scene.name, measured, `${aims.task} ms`, longest <= aims.task);
}

/** Where nothing happens, nothing may work: a phone's battery pays for it. What never ends shows in every round. */
async function benchRests() {
  for (const { name, open } of rests) {
    let work = Number.POSITIVE_INFINITY;
    // Keeps the least work seen and stops as soon as the aim is met: 80 ms and then 45 ms ends
    // after two rounds and passes. One quiet round is enough, as lasting work would show in all.
    for (let round = 0; round < rounds.scenes && work > aims.rest; round++)
      work = Math.min(work, await measureRest(browser, await phoneOf(user), open));
    report(`At rest, ${name}`, `${Math.round(work)} ms of work in 5 s`, `${aims.rest} ms`, work <= aims.rest);
  }
}

async function benchVisits() {
  // Needs a browser with options of its own, so it launches a second one and closes it here.
  const own = await launch(interpretOnly);
  const growth = await measureVisits(own, await phoneOf(user), visit, rounds.visits);
  await own.close();
  report(
    `${visit.name} ${rounds.visits} times`,
    `${(growth / 1e6).toFixed(2)} MB more in use`,
    `${aims.growth / 1e6} MB`,
    growth <= aims.growth,
  );
}

function benchPhone(system) {
  const folder = exportTo(system, system);
  // The recursive listing holds folders too, whose sizes must not be added.
  const files = readdirSync(folder, { recursive: true, withFileTypes: true }).filter(entry => entry.isFile());
  const size = chosen => megabytes(chosen.reduce((sum, file) => sum + statSync(join(file.parentPath, file.name)).size, 0));
  const isCode = ({ name }) => name.endsWith('.hbc');
  report(`Bundle for ${system}`, `${size(files.filter(isCode))} code, ${size(files.filter(file => !isCode(file)))} pictures and fonts`);
}

function exportTo(name, platform, project = '.') {
  // One folder for each name keeps the reference's build apart from the app's.
  const folder = join(root, 'build', `bench-${name}`);
  console.log(`Building for the bench: ${name} …`);
  bundle(platform, folder, { project });
  return folder;
}

/** The share of the processors that is in use while the bench does nothing. */
async function workOfOthers() {
  const read = () =>
    cpus().reduce((sum, { times }) => ({ idle: sum.idle + times.idle, all: sum.all + Object.values(times).reduce((a, b) => a + b) }), {
      idle: 0,
      all: 0,
    });
  // The processor times only ever add up, so the share comes from the difference of two readings.
  // If idle grows by 6000 while all grows by 8000, a quarter was in use.
  const before = read();
  await pause(2000);
  const after = read();
  return 1 - (after.idle - before.idle) / (after.all - before.all);
}

function print() {
  const table = [{ what: '', measured: 'measured', aim: 'aim', verdict: '' }, ...rows];
  const columns = Object.keys(table[0]);
  // The heading row is measured as well, so a column is never narrower than its title.
  const widths = columns.map(column => Math.max(...table.map(row => row[column].length)));
  console.log();
  for (const row of table)
    console.log(
      columns
        .map((column, index) => row[column].padEnd(widths[index]))
        .join('  ')
        .trimEnd(),
    );
  // Only a warning: a busy machine changes neither the verdicts nor the exit code.
  if (busy > 0.2)
    console.log(
      `\nOther programs used ${Math.round(busy * 100)} % of the processors: times are longer, and frames later, than they should be.`,
    );
}
