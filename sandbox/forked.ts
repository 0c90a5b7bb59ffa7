import { fork } from 'node:child_process';
import { join } from 'node:path';

/** A sandbox in a process of its own, for tests whose environment cannot hold a server. */
export async function forkSandbox() {
  const child = fork(join(__dirname, '../scripts/testSandbox.cjs'), { execArgv: [] });
  const host = `http://localhost:${await new Promise(resolve => child.once('message', resolve))}`;
  return {
    host,
    stop: () => child.kill(),
    control: async (path: string, method = 'GET', body?: unknown) => {
      const answer = await fetch(`${host}/__sandbox/${path}`, { method, ...(body === undefined ? {} : { body: JSON.stringify(body) }) });
      return answer.json();
    },
  };
}
