const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Settings are compiled in, so a change of one must not be answered from the cache.
const settings = Object.entries(process.env).filter(([name]) =>
  /^(EXPO_PUBLIC_|BUILD_NUMBER|BUNDLE_IDENTIFIER)/.test(name),
);
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings.sort())).digest('hex');

module.exports = config;
