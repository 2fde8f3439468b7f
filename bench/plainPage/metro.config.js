const { dirname } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Its packages are the app's.
config.watchFolders = [dirname(dirname(__dirname))];
module.exports = config;
