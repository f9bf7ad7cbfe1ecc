// Writes the wordmarks, the app icons and the cue sounds anew. Run it when a name, palette, typeface or mark changes.

import './support/assetPaths';
import { ensureChromium } from './support/chromium';

ensureChromium();

// Required one by one: they must load after the imports above, and the icons after the wordmarks are written.
(require('./artwork/sounds') as typeof import('./artwork/sounds')).writeSounds();
(require('./artwork/wordmarks') as typeof import('./artwork/wordmarks')).writeWordmarks();
void (require('./artwork/appIcons') as typeof import('./artwork/appIcons')).writeAppIcons();
