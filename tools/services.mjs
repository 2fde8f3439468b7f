// npm run services [-- --port <number>]: the sample services over HTTP, for whoever builds real
// ones.
import { createServer } from 'node:http';
import { parseArgs } from 'node:util';
import sampleSettings from './support/sampleSettings.js';
import { startServices } from './support/sampleServices.mjs';

const { values } = parseArgs({
  options: { port: { type: 'string', default: process.env.PORT || '8090' } },
});
const port = Number(values.port);
const respond = await startServices({ forPeople: true });

const server = createServer((request, response) => {
  void respond(request, response, () => {
    response.writeHead(404).end('The sample services have another host first in the path.\n');
  });
});

// For this computer alone: phones use the services at the server of their code.
server.listen(port, 'localhost', () => {
  const { EXPO_PUBLIC_SERVICE_DOMAIN: domain, EXPO_PUBLIC_APP_ID: app } = sampleSettings;
  console.log(`The sample services run at http://localhost:${port} (Ctrl+C ends them), such as
http://localhost:${port}/cms.${domain}/v1/apps/${app}/resources/mavlin.news.articles`);
});
