const expo = require(require('expo/metro-config').unstable_transformerPath);

/**
 * Exports that may change later, and re-exports, which a getter keeps from running until they are used. Worklets hold
 * on to what they import as they are made, which may be before the other module has run to its end.
 */
const NEEDS_GETTERS = /^export (let\b|(\*|\{[^}]*\})[^;\n]*\bfrom\b)|['"]worklet['"]/m;

/** These run inside a page of the app's own, so the app needs their text. */
const AS_TEXT = /pdfjs-dist[\\/].*\.(mjs|wasm)$/;

/** With a character outside ASCII in it, a phone's engine would keep two bytes for each. */
function textOf(filename, data) {
  if (filename.endsWith('.wasm')) return data.toString('base64');
  return data
    .toString()
    .replace(/[\u0080-\uffff]/g, (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);
}

/**
 * Expo gives every export a getter, and runs whatever a module imports by default (each icon, say) as that module
 * loads. With plain exports those imports wait for their first use too, and no use of one calls a getter.
 */
function transform(config, projectRoot, filename, file, options) {
  const isText = AS_TEXT.test(filename);
  const data = isText ? Buffer.from(`export default ${JSON.stringify(textOf(filename, file))};`) : file;
  const plain = isText || !NEEDS_GETTERS.test(data.toString());
  const customTransformOptions = { ...options.customTransformOptions, ...(plain && { liveBindings: 'false' }) };
  return expo.transform(config, projectRoot, filename, data, { ...options, customTransformOptions });
}

module.exports = { ...expo, transform };
