import { once } from 'node:events';
import { createServer } from 'node:http';
import serveStatic from 'serve-static';

/**
 * Starts a server on a free port of this machine.
 * @param {(
 *   request: import('node:http').IncomingMessage,
 *   response: import('node:http').ServerResponse,
 *   next: () => void,
 * ) => void} respond
 */
export async function listen(respond) {
  const server = createServer((request, response) => {
    respond(request, response, () => response.writeHead(404).end());
  });

  server.listen(0, '127.0.0.1');
  await once(server, 'listening');

  return {
    url: `http://localhost:${server.address().port}`,
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}

/** Serves a folder as any plain web server does. */
export const serve = (folder) => listen(serveStatic(folder));
