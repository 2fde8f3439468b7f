import { createServer } from 'node:net';

const isFree = (port) => new Promise((resolve) => {
  const probe = createServer().once('error', () => { resolve(false); });
  probe.listen(port, () => { probe.close(() => { resolve(true); }); });
});

/** The first free port from the usual one on. */
export async function freePort(port = 8081) {
  while (!(await isFree(port))) port += 1;
  return port;
}
