import { once } from 'node:events';
import { createServer } from 'node:http';
import serveStatic from 'serve-static';

/** Serves a folder as any plain web server does, on a free port of this machine. */
export async function serve(folder) {
  const answer = serveStatic(folder);
  const server = createServer((request, response) => {
    answer(request, response, () => response.writeHead(404).end());
  });

  server.listen(0, '127.0.0.1');
  await once(server, 'listening');

  return {
    address: `http://localhost:${server.address().port}`,
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}
