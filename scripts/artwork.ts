// Writes the wordmarks, the app icons and the cue sounds anew. Run it when a name, palette, typeface or mark changes.

import { ensureChromium } from './support/chromium';

ensureChromium();

// An edition's style imports its font files; here, such an import gives the file's path.
for (const extension of ['.ttf', '.png', '.jpg']) {
  require.extensions[extension] = (module, path) => {
    module.exports = path;
  };
}

// Required one by one: they must load after the lines above, and the icons after the wordmarks are written.
(require('./artwork/sounds') as typeof import('./artwork/sounds')).writeSounds();
(require('./artwork/wordmarks') as typeof import('./artwork/wordmarks')).writeWordmarks();
void (require('./artwork/appIcons') as typeof import('./artwork/appIcons')).writeAppIcons();
