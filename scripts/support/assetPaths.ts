// An edition's style imports its font files; after this, such an import gives the file's path.
for (const extension of ['.ttf', '.png', '.jpg']) {
  require.extensions[extension] = (module, path) => {
    module.exports = path;
  };
}
