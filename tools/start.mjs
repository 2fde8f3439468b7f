// npm start [-- --port <number>]: runs the app in the browser, and updates it with each change of
// its code.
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
const [url] = server.resolvedUrls.local;
// The server responds with 404 until all scripts are built, which takes some seconds.
while ((await fetch(url)).status === 404) await setTimeout(100);

console.log(`The app is at ${url} (Ctrl+C ends it)`);
if (hasScreen) server.openBrowser();
