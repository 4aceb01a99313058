const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The libraries are those of the app itself.
config.watchFolders = [resolve(__dirname, '../..')];
module.exports = config;
