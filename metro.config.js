const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Each module is evaluated when something of it is first used, not with everything that mentions it.
config.transformer.getTransformOptions = async () => ({ transform: { experimentalImportSupport: true, inlineRequires: true } });

// The validator brings its messages in forty languages, and the app shows its own instead.
config.resolver.resolveRequest = (context, name, platform) =>
  name === '../locales/index.js' && context.originModulePath.includes('/node_modules/zod/')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

const { exp } = getConfig(__dirname);
// Bundles hold the settings of the build, which the bundler would otherwise take from its cache.
config.cacheVersion = JSON.stringify(exp);

const isAddress = (text = '') => /^(http|ws)s?:\/\/.*[^/]$/.test(text);
const missing = ['API_BFF_URL', 'WS_BFF_URL', 'API_URL', 'WEB_URL', 'FR_URL'].filter((name) => !isAddress(exp.extra.settings[name]));
const warn = () =>
  console.warn(`This app has no ${missing.join(', ')} of the kind that .env.example shows, and works with the sample backend only.`);
if (missing.length > 0) {
  warn();
  // Nobody reads a build's first lines.
  process.on('exit', warn);
}

module.exports = config;
