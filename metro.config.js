const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.transformerPath = require.resolve('./metro.transformer.js');
// Part of the page for documents.
config.watcher.additionalExts.push('wasm');

/** What is taken in place of a module. */
function standInFor(name, platform) {
  const twin = platform === 'web' ? '.web' : '';
  // An icon is one shape.
  if (name === '../createLucideIcon.mjs') return `./src/platform/createIcon${twin}.tsx`;
  if (name === 'react-native-svg') return `./src/platform/svg${twin}.ts`;
  // So that tabs which stand in place already don't hold up the first frame.
  if (platform === 'web' && name === './useAnimatedValue.js') return './src/platform/useTabPosition.web.ts';
  // The store re-exports it, for which Metro would add its CommonJS build to the other one.
  if (platform === 'web' && name === 'immer') return './node_modules/immer/dist/immer.mjs';
  // A GraphQL client needs the language, but not what a server does with it.
  if (name === 'graphql') return 'graphql/language/index.mjs';
  // `npm run phones` opens entries of the tour.
  if (process.env.TOUR_ON_PHONES && name === './entrance') return './tour/phoneEntrance.ts';
}

/** Whatever a release lacks, it would look for on the member's own phone. */
function refuseHalfSetRelease(platform) {
  require('tsx/cjs');
  const faults = require('./src/config/releaseSettings.ts').releaseFaults(process.env, platform);
  if (faults.length) throw new Error(`This release has not all of its settings:\n  ${faults.join('\n  ')}`);
}

// Metro asks for the module that stands for left-out ones without a platform, and as a release, in every build.
const released = new Set(['web', null]);

config.resolver.resolveRequest = (context, name, platform) => {
  if (!context.dev && !process.env.TOUR_ON_PHONES && !released.has(platform)) refuseHalfSetRelease(platform);
  released.add(platform);
  const standIn = standInFor(name, platform);
  return standIn
    ? { type: 'sourceFile', filePath: require.resolve(standIn) }
    : context.resolveRequest(context, name, platform);
};

// What is compiled in must not be answered from the cache after a change. Expo itself minds each EXPO_PUBLIC_ setting,
// in the modules that read it, but neither the manifest that browsers get nor the transformer.
const { BUILD_NUMBER, BUNDLE_IDENTIFIER } = process.env;
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify([BUILD_NUMBER, BUNDLE_IDENTIFIER]))
  .update(readFileSync(config.transformerPath))
  .digest('hex');

module.exports = config;
