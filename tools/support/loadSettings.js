const { existsSync } = require('node:fs');
const { join } = require('node:path');

/** Takes over the owner's settings, which lie beside the app's package.json. */
module.exports = function loadSettings(folder) {
  const file = join(folder, '.env.local');
  if (existsSync(file)) process.loadEnvFile(file);
};
