import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { bundle, root } from './machine.mjs';

const sources = ['src', 'index.ts', 'app.config.js', 'metro.config.js', 'tsconfig.json', 'package-lock.json'];

function fingerprint(edition) {
  const hash = createHash('sha1').update(edition);
  const add = path => {
    const entry = statSync(path);
    if (entry.isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name));
    else if (!/\.test\.tsx?$/.test(path)) hash.update(path).update(readFileSync(path));
  };
  for (const name of sources) add(join(root, name));
  return hash.digest('hex');
}

/** Makes the browser build of an edition ("plain" or "test") unless the one that is there is still right. Gives its folder. */
export function buildForBrowser(edition = 'plain') {
  const folder = join(root, 'build', `browser-${edition}`);
  const mark = join(folder, '.sources');
  const wanted = fingerprint(edition);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return folder;
  console.log('Building the app …');
  const fresh = `${folder}-${process.pid}`;
  bundle('web', fresh, { variant: edition === 'test' ? 'test' : '' });
  // Without its own copy the animation player would fetch its engine from a foreign host.
  copyFileSync(join(root, 'node_modules/@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'), join(fresh, 'dotlottie-player.wasm'));
  sharpenPictures(join(fresh, 'assets'));
  writeFileSync(join(fresh, '.sources'), wanted);
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  return folder;
}

/** The browser asks for a picture's bare name whatever the screen's density, so the dense file takes that name. */
function sharpenPictures(folder) {
  for (const entry of readdirSync(folder, { recursive: true })) {
    if (/@[23]x\./.test(entry)) renameSync(join(folder, entry), join(folder, entry.replace(/@[23]x/, '')));
  }
}

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.ico': 'image/x-icon',
};

/** Serves a browser build and tells the page its settings. Port 0 takes any free one. */
export function serveBuild(folder, { port = 0, settings }) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace(
    '<head>',
    () => `<head><script>globalThis.__SETTINGS__=${JSON.stringify(settings).replaceAll('<', '\\u003c')}</script>`,
  );
  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname));
    const file = join(folder, path);
    const isFile = file.startsWith(folder + sep) && path !== `${sep}index.html` && existsSync(file) && statSync(file).isFile();
    if (isFile) {
      response.writeHead(200, { 'Content-Type': types[extname(file)] ?? 'application/octet-stream', 'Cache-Control': 'no-cache' });
      response.end(readFileSync(file));
    } else if (extname(path)) {
      response.writeHead(404).end();
    } else {
      response.writeHead(200, { 'Content-Type': types['.html'], 'Cache-Control': 'no-store' }).end(page);
    }
  });
  return new Promise(resolve => {
    server.listen(port, '127.0.0.1', () => {
      resolve({
        url: `http://localhost:${server.address().port}`,
        close: () => {
          server.closeAllConnections();
          return new Promise(done => server.close(done));
        },
      });
    });
  });
}
