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

const isReady = (url) =>
  fetch(`${url}/status`).then(
    ({ ok }) => ok,
    () => false,
  );

/** Starts the development server of `npm run android` on a free port of this machine. */
export async function serveCode() {
  const port = await findFreePort();
  const url = `http://localhost:${port}`;
  const server = start(
    'expo',
    ['start', '--port', port],
    { ...sampleSettings, EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', CI: '1' },
    'ignore',
  );

  while (!(await isReady(url))) {
    const exit = server.exitCode ?? server.signalCode;
    if (exit !== null) {
      throw new Error(`Expo serves no code, but ends with ${exit}: \`npx expo start\` says why.`);
    }

    await setTimeout(100);
  }

  return {
    url,
    async close() {
      if (server.kill()) await once(server, 'exit');
    },
  };
}
