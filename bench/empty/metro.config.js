const { join } = require('node:path');
const config = require('../../metro.config');

// The app's own build in every setting, with another first file.
const appEntry = join(__dirname, '../../index.ts');

const { resolveRequest } = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const found = resolveRequest(context, name, platform);
  return found.filePath === appEntry ? { ...found, filePath: join(__dirname, 'index.tsx') } : found;
};

module.exports = config;
