/*
 * Starts the sandbox on SANDBOX_PORT, or on 8090 without it.
 */
import { startSandbox } from './server';

startSandbox({ port: Number(process.env.SANDBOX_PORT ?? 8090), host: '0.0.0.0', isLively: true }).then(({ port }) => {
  console.log(`Sandbox: http://localhost:${port}`);
});
