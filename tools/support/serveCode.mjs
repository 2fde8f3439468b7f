import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { start } from './run.mjs';
import sampleSettings from './sampleSettings.js';

async function findFreePort() {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address();
  server.close();

  return port;
}

const isReady = (address) =>
  fetch(`${address}/status`).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * Serves the code of the running app as `npm run android` does, on a free port of this machine.
 */
export async function serveCode() {
  const port = await findFreePort();
  const address = `http://localhost:${port}`;
  const server = start(
    'expo',
    ['start', '--port', port],
    { ...sampleSettings, EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', CI: '1' },
    'ignore',
  );

  while (!(await isReady(address))) {
    const end = server.exitCode ?? server.signalCode;
    if (end !== null) {
      throw new Error(`Expo serves no code, but ends with ${end}: \`npx expo start\` says why.`);
    }

    await setTimeout(100);
  }

  return {
    address,
    async close() {
      if (server.kill()) await once(server, 'exit');
    },
  };
}
