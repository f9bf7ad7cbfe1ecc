// Writes the wordmarks, the app icons and the cue sounds anew. Run it when a name, palette, typeface or mark changes.

// An edition's style imports its font files; here, such an import gives the file's path.
for (const extension of ['.ttf', '.png', '.jpg']) {
  require.extensions[extension] = (module, path) => {
    module.exports = path;
  };
}

// Required one by one: they must load after the lines above, and the icons after the wordmarks are written.
(require('./sounds') as typeof import('./sounds')).writeSounds();
(require('./wordmarks') as typeof import('./wordmarks')).writeWordmarks();
void (require('./appIcons') as typeof import('./appIcons')).writeAppIcons();
