import { createRequire } from 'node:module';
import { claimPort, prepare } from './machine.mjs';

prepare();
const port = await claimPort(Number(process.env.PORT ?? 8080), 'PORT');
const sandboxPort = await claimPort(Number(process.env.SANDBOX_PORT ?? 8090), 'SANDBOX_PORT');

const { buildForBrowser, serveBuild } = await import('./browserBuild.mjs');
const require = createRequire(import.meta.url);
require('tsx/cjs');
const { startSandbox } = require('../sandbox/server.ts');

const edition = process.env.APP_VARIANT === 'test' ? 'test' : 'plain';
const folder = buildForBrowser(edition);
await startSandbox({ port: sandboxPort, isLively: true });
const app = await serveBuild(folder, {
  port,
  settings: { SANDBOX_HOST: `http://localhost:${sandboxPort}`, APP_VARIANT: process.env.APP_VARIANT },
});

console.log(`
  Velka is at        ${app.url}   (best in a phone-wide window)
  The sandbox is at  http://localhost:${sandboxPort}

  Accounts, password matkhau123:
    moi@velka.example        new: no survey answers, CV or profile
    ungvien@velka.example    verified, with CVs, a profile and an earlier application
    plyx@velka.example       Plyx member

  Ctrl+C ends both.
`);
