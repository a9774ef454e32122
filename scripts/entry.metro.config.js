const path = require('path');
const config = require('../metro.config');

const root = path.dirname(require.resolve('../package.json'));

/** Starts the file named in ENTRY where the app would start. */
config.resolver.resolveRequest = (context, name, platform) => {
  const isEntry =
    /(^|\/)index(\.ts)?$/.test(name) && path.dirname(context.originModulePath) === root;
  return context.resolveRequest(context, isEntry ? process.env.ENTRY : name, platform);
};

module.exports = config;
