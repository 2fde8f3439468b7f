const { createReadStream, statSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const sampleFiles = require('./tools/support/sampleFiles.js');

const config = getDefaultConfig(__dirname);

// Settings are written into the code, so code made with other settings is no use.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')).sort());

// A file runs when something in it is first used, not with the file that names it: the start needs three out of four.
config.transformer.getTransformOptions = async () => ({ transform: { experimentalImportSupport: true, inlineRequires: true } });

// What reads codes in the browser comes with the app, not from elsewhere.
config.resolver.assetExts.push('wasm');

// In the browser the cards of the navigation would bring the whole toolkit along, for something that phones no longer have.
config.resolver.resolveRequest = (context, name, platform) =>
  (platform === 'web' && name === '../InteractionManager' && context.originModulePath.includes('@react-navigation') ? { type: 'empty' } : context.resolveRequest(context, name, platform));

config.server.enhanceMiddleware = (metro) => (request, response, next) => {
  const path = new URL(request.url, 'http://localhost').pathname;
  const [address, place] = Object.entries(sampleFiles).find(([start]) => path.startsWith(start)) ?? [];
  const file = place && join(place, path.slice(address.length));
  if (!file || !statSync(file, { throwIfNoEntry: false })?.isFile()) return metro(request, response, next);
  if (path.endsWith('.js')) response.setHeader('Content-Type', 'text/javascript');
  return createReadStream(file).pipe(response);
};

module.exports = config;
