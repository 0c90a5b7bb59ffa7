import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

const archivesIn = folder =>
  readdirSync(folder)
    .map(name => join(folder, name, 'prebuilds/output/release/xcframeworks'))
    .filter(path => existsSync(path))
    .flatMap(path => readdirSync(path).map(name => join(path, name)));

/**
 * Expo ships some of its iOS libraries ready built, each against the core of its day. A build takes any of them, and an iPhone ends
 * the app before its first line where one asks the core for what that lacks.
 */
export function missingInCore(packages) {
  const libraries = archivesIn(packages).map(readLibrary);
  const core = libraries.find(({ name }) => name === 'ExpoModulesCore');
  return libraries.flatMap(({ name, wanted }) =>
    wanted.filter(({ from, symbol }) => from === core?.name && !core.offered.has(symbol)).map(({ symbol }) => `${name}: ${symbol}`),
  );
}

const loadsLibrary = [0xc, 0x80000018, 0x8000001f, 0x80000023];

/** What the library for phones offers to others and wants of them, from its table of symbols. */
function readLibrary(archive) {
  const name = basename(archive, '.tar.gz');
  const inside = `${name}.xcframework/ios-arm64/${name}.framework/${name}`;
  const file = execFileSync('tar', ['-xzOf', archive, inside], { maxBuffer: 2 ** 28, stdio: ['ignore', 'pipe', 'ignore'] });
  const textAt = at => file.toString('latin1', at, file.indexOf(0, at));

  const libraries = [];
  let table = 0;
  for (let left = file.readUInt32LE(16), at = 32; left > 0; left--, at += file.readUInt32LE(at + 4)) {
    const command = file.readUInt32LE(at);
    if (loadsLibrary.includes(command)) libraries.push(basename(textAt(at + file.readUInt32LE(at + 8))));
    if (command === 2) table = at;
  }
  const [start, count, names] = [8, 12, 16].map(offset => file.readUInt32LE(table + offset));

  const offered = new Set();
  const wanted = [];
  for (let at = start; at < start + count * 16; at += 16) {
    const kind = file[at + 4];
    // Neither debugging notes nor names of the library's own
    if (kind & 0xe0 || !(kind & 1)) continue;
    const symbol = textAt(names + file.readUInt32LE(at));
    if (kind & 0xe) offered.add(symbol);
    else wanted.push({ symbol, from: libraries[file[at + 7] - 1] });
  }
  return { name, offered, wanted };
}
