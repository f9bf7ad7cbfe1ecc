const expo = require(require('expo/metro-config').unstable_transformerPath);

/** Exports that may change later, and re-exports, which a getter keeps from running until they are used. */
const NEEDS_GETTERS = /^export (let\b|(\*|\{[^}]*\})[^;\n]*\bfrom\b)/m;

/**
 * Expo gives every export a getter, and runs whatever a module imports by default (each icon, say) as that module
 * loads. With plain exports those imports wait for their first use too. The libraries' phone code is left alone.
 */
function transform(config, projectRoot, filename, data, options) {
  const ours = !filename.includes('node_modules');
  const plain = (ours || options.platform === 'web') && !NEEDS_GETTERS.test(data.toString());
  const customTransformOptions = { ...options.customTransformOptions, ...(plain && { liveBindings: 'false' }) };
  return expo.transform(config, projectRoot, filename, data, { ...options, customTransformOptions });
}

module.exports = { ...expo, transform };
