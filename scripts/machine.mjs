import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** One clear line, and the end. */
export function stop(message) {
  console.error(message);
  process.exit(1);
}

/** Brings a fresh checkout to where everything else can run: a Node that is new enough, and the packages of the lock file. */
export function prepare() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) stop(`Node 20.19 or newer is needed; this is ${process.versions.node}.`);
  if (isInstalled()) return;
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) stop('The packages could not be installed (see above).');
}

/** Whether npm has all packages of the lock file there, whoever asked it to. Optional ones may be for other systems. */
function isInstalled() {
  const there = join(root, 'node_modules', '.package-lock.json');
  if (!existsSync(there)) return false;
  const [wanted, found] = [join(root, 'package-lock.json'), there].map(path => JSON.parse(readFileSync(path, 'utf8')).packages);
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => !path || version === found[path]?.version || (optional && !found[path]),
  );
}

const browsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const elsewhere = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];
const findChromium = () =>
  [
    process.env.CHROMIUM,
    ...(process.env.PATH ?? '').split(delimiter).flatMap(folder => browsers.map(name => join(folder, name))),
    ...elsewhere,
  ].find(path => path && existsSync(path));

/** The browser that journeys and bench drive; installed where the system's package manager can do it. */
export function chromium() {
  const found = findChromium();
  if (found) return found;
  if (process.platform === 'linux' && process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0) {
    console.log('Installing Chromium …');
    const quiet = { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
    try {
      execFileSync('apt-get', ['update', '-qq'], quiet);
      execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], quiet);
    } catch {
      // The line below says what to do.
    }
  }
  return findChromium() ?? stop('No Chromium found: install Chromium or Chrome, or name it in the setting CHROMIUM.');
}

/** The engine that phones run the app in, where there is one. */
export function phoneEngine() {
  const path = resolve(root, process.env.PHONE_ENGINE ?? '../shared/engine/host');
  return existsSync(path) ? path : undefined;
}

/** The code in a folder that `bundle` filled for phones. */
export function phoneBundle(folder, system) {
  const code = join(folder, '_expo/static/js', system);
  return join(
    code,
    readdirSync(code).find(name => name.endsWith('.hbc')),
  );
}

/** Ends with one clear line when somebody else has the port. */
export function claimPort(port, setting) {
  return new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => stop(`Port ${port} is in use: end what uses it, or choose another one with ${setting}=…`));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });
}

export const run = (command, args, env = {}) => {
  const { status } = spawnSync(process.execPath, [join(root, 'node_modules', command), ...args], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  return status === 0;
};

/** Bundles the app, or another project beside it, for a system. What the bundler says is shown only when it fails. */
export function bundle(platform, folder, { project = '.', variant = '' } = {}) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), 'export', '--platform', platform, '--output-dir', folder],
    {
      cwd: join(root, project),
      encoding: 'utf8',
      maxBuffer: 1e9,
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', APP_VARIANT: variant },
    },
  );
  if (status !== 0) stop(`${stdout}${stderr}\nThe app could not be built (see above).`);
}
