const { createReadStream, statSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const sampleFiles = require('./tools/support/sampleFiles.js');

const config = getDefaultConfig(__dirname);

// Settings are written into the code, so code made with other settings is no use.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')).sort());

// A file runs when something in it is first used, not with the file that names it: the start needs three out of four.
config.transformer.getTransformOptions = async () => ({ transform: { experimentalImportSupport: true, inlineRequires: true } });

config.server.enhanceMiddleware = (metro) => (request, response, next) => {
  const path = new URL(request.url, 'http://localhost').pathname;
  const [address, place] = Object.entries(sampleFiles).find(([start]) => path.startsWith(start)) ?? [];
  const file = place && join(place, path.slice(address.length));
  if (!file || !statSync(file, { throwIfNoEntry: false })?.isFile()) return metro(request, response, next);
  if (path.endsWith('.js')) response.setHeader('Content-Type', 'text/javascript');
  return createReadStream(file).pipe(response);
};

module.exports = config;
