/**
 * Bundles the empty app with Expo's defaults, the repository's own node_modules and the real app's
 * transform options.
 */
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { transformer } = require('../../metro.config.js');

const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '../../node_modules')];
config.transformer.getTransformOptions = transformer.getTransformOptions;

module.exports = config;
