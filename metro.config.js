const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Settings are written into the code when it is built: each set of them needs a cache of its own. */
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

/** A module runs when something of it is first used, so that the start runs only what it needs. */
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const options = await getTransformOptions?.(...request);
  return { ...options, transform: { ...options?.transform, inlineRequires: true } };
};

module.exports = config;
