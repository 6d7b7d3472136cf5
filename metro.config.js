const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Each module is evaluated when something of it is first used, not with everything that mentions it.
config.transformer.getTransformOptions = async () => ({ transform: { experimentalImportSupport: true, inlineRequires: true } });

config.resolver.resolveRequest = (context, name, platform) => {
  const isFrom = (part) => context.originModulePath.includes(part);
  // The validator brings its messages in forty languages, and the app shows its own instead.
  if (name === '../locales/index.js' && isFrom('/node_modules/zod/')) return { type: 'empty' };
  // The client only reads queries: checking and answering them is the backend's part.
  if (isFrom('/node_modules/graphql/index.') && /^\.\/(graphql|type|execution|subscription|validation|utilities)\b/.test(name))
    return { type: 'empty' };
  // Gestures can do without the library of motions, for which the login form would wait in browsers.
  if (platform === 'web' && name === 'react-native-reanimated' && isFrom('reanimatedWrapper')) throw new Error('Left out');
  return context.resolveRequest(context, name, platform);
};

const { customizeFrame } = config.symbolicator;
// Each logged error passes through there, and the terminal would show that line in place of the one that failed.
config.symbolicator.customizeFrame = (frame) =>
  /utils.logger\.ts$/.test(frame.file) ? { ...frame, collapse: true } : customizeFrame(frame);

const { exp } = getConfig(__dirname);
// Bundles hold the settings of the build, which the bundler would otherwise take from its cache.
config.cacheVersion = JSON.stringify(exp);

const isAddress = (text = '') => /^(http|ws)s?:\/\/.*[^/]$/.test(text);
const missing = ['API_BFF_URL', 'WS_BFF_URL', 'API_URL', 'WEB_URL', 'FR_URL'].filter((name) => !isAddress(exp.extra.settings[name]));
const warn = () =>
  console.warn(
    `This app has no ${missing.join(', ')} of the kind that .env.example shows: what needs that works with the sample backend only.`,
  );
if (missing.length > 0) {
  warn();
  // Nobody reads a build's first lines.
  process.on('exit', warn);
}

module.exports = config;
