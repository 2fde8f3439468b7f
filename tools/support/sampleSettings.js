const { readFileSync } = require('node:fs');
const { parseEnv } = require('node:util');

/** The settings with which the app runs beside its sample services. */
module.exports = parseEnv(readFileSync(require.resolve('../../sample/settings.env'), 'utf8'));
