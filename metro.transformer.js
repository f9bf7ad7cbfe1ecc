const expo = require(require('expo/metro-config').unstable_transformerPath);

/**
 * Exports that may change later, and re-exports, which a getter keeps from running until they are used. Worklets hold
 * on to what they import as they are made, which may be before the other module has run to its end.
 */
const NEEDS_GETTERS = /^export (let\b|(\*|\{[^}]*\})[^;\n]*\bfrom\b)|['"]worklet['"]/m;

/**
 * Expo gives every export a getter, and runs whatever a module imports by default (each icon, say) as that module
 * loads. With plain exports those imports wait for their first use too, and no use of one calls a getter.
 */
function transform(config, projectRoot, filename, data, options) {
  const plain = !NEEDS_GETTERS.test(data.toString());
  const customTransformOptions = { ...options.customTransformOptions, ...(plain && { liveBindings: 'false' }) };
  return expo.transform(config, projectRoot, filename, data, { ...options, customTransformOptions });
}

module.exports = { ...expo, transform };
