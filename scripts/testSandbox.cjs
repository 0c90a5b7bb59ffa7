// A sandbox on a free port, for tests that cannot hold it in their own process. Says its port and lives as long as its parent.
require('tsx/cjs');
const { startSandbox } = require('../sandbox/server.ts');

process.on('disconnect', () => process.exit());
startSandbox({ port: 0 }).then(({ port }) => process.send?.(port));
