const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code, so code made with other settings is no use.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// A file runs when something in it is first used, not with the file that names it: the start needs
// three out of four.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Where a phone gets its code while somebody works on it, it also finds the sample services.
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
