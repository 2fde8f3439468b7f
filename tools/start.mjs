// npm start: the running app in the browser, drawn anew with each change of its code.
import { createServer } from 'vite';

const { DISPLAY, PORT, WAYLAND_DISPLAY } = process.env;
const hasScreen = process.platform !== 'linux' || !!(DISPLAY || WAYLAND_DISPLAY);

const server = await createServer({
  clearScreen: false,
  logLevel: 'warn',
  server: { port: Number(PORT) || 8081, open: hasScreen },
});

await server.listen();
console.log(`The app is at ${server.resolvedUrls.local[0]} (Ctrl+C ends it)`);
