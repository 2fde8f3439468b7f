// npm start [-- --port <number>]: the running app in the browser, updated with each change of its
// code.
import { setTimeout } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { createServer } from 'vite';

const { DISPLAY, PORT, WAYLAND_DISPLAY } = process.env;
const { values } = parseArgs({
  options: { port: { type: 'string', default: PORT || '8081' } },
});

const hasScreen = process.platform !== 'linux' || !!(DISPLAY || WAYLAND_DISPLAY);

const server = await createServer({
  clearScreen: false,
  logLevel: 'warn',
  server: { port: Number(values.port) },
});

await server.listen();
const [address] = server.resolvedUrls.local;
// There is no page before all scripts are ready, which takes some seconds.
while ((await fetch(address)).status === 404) await setTimeout(100);

console.log(`The app is at ${address} (Ctrl+C ends it)`);
if (hasScreen) server.openBrowser();
