const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings are compiled into the code, so code from the cache must have the same ones.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// A file runs when something in it is first used, and not when it is imported: the start needs
// only three files out of four.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// During development, the server of the code also runs the sample services.
if (process.env.EXPO_PUBLIC_RELEASE !== 'true') {
  config.server.enhanceMiddleware = (serveCode) => {
    const services = import('./tools/support/sampleServices.mjs').then((file) =>
      file.startServices(),
    );

    return async (request, response, next) =>
      (await services)(request, response, () => serveCode(request, response, next));
  };
}

module.exports = config;
