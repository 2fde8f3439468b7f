const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

/** The settings with which the app runs beside its sample services. */
module.exports = parseEnv(readFileSync(join(__dirname, '../../sample/settings.env'), 'utf8'));
