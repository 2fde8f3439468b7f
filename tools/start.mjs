// npm start: the running app in the browser, drawn anew with each change of its code.
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { freePort } from './support/freePort.mjs';
import { start } from './support/run.mjs';

/** What the server says at every start, and the browser at every reload. */
const CHATTER = new RegExp([
  '^\\s*$', '^Starting ', '^Logs for your project', '^Web Bundled', 'React (Native )?DevTools', 'Running application "', '"rootTag":', '^Development-level',
  '^Performance optimizations',
  // Screens hand each other functions, and nobody saves where they are.
  'WARN +Non-serializable values', '^root_stack > ', '^This can break usage such as persisting',
  // Without a network.
  '^Networking has been disabled', 'Dependency validation', 'versions endpoint',
  // The sample services' library names its files in a way that the bundler remarks on, and then finds them.
  'invalid package.json configuration', '^Reason: The target for',
].join('|'));

const port = await freePort(Number(process.env.PORT) || undefined);
const address = `http://localhost:${port}`;
// With CI set the server would not see changed files.
const server = start('expo', ['start', '--port', String(port)], { CI: undefined });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => { server.kill(signal); });
server.on('close', (code) => { process.exitCode = code ?? 0; });

for (const output of [server.stdout, server.stderr])
  createInterface(output).on('line', (line) => {
    if (line.startsWith('Waiting on ')) void announce();
    else if (!CHATTER.test(line)) console.log(line);
  });

async function announce() {
  console.log(`Nuvelle is at ${address} (Ctrl+C ends it)`);
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform] ?? (process.env.DISPLAY || process.env.WAYLAND_DISPLAY ? 'xdg-open' : null);
  if (opener) spawn(opener, [address], { stdio: 'ignore', detached: true }).on('error', () => {}).unref();
}
