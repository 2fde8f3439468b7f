const { dirname } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// It uses the packages of the app.
config.watchFolders = [dirname(dirname(__dirname))];
module.exports = config;
