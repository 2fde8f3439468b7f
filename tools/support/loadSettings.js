const { existsSync } = require('node:fs');
const { join } = require('node:path');

/** Loads the owner's settings from the .env.local in that folder. */
module.exports = function loadSettings(folder) {
  const file = join(folder, '.env.local');
  if (existsSync(file)) process.loadEnvFile(file);
};
