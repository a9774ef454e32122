const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Settings are written into the code when it is built: each set of them needs a cache of its own. */
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

/** A release without one of these asks the phone itself, or holds the developers' token. */
const missing = [
  'EXPO_PUBLIC_FUNCTIONS_URL',
  'EXPO_PUBLIC_GEOCODING_URL',
  'EXPO_PUBLIC_DOCUMENT_ACCESS_TOKEN',
].filter((name) => !process.env[name]);
/** Xcode and Gradle bundle what they build for users with "export:embed". */
const isRelease =
  process.env.EXPO_PUBLIC_IS_NON_PROD_RELEASE !== 'true' &&
  (process.argv.includes('export:embed') ||
    settings.some(([, value]) => value.startsWith('https:')));
if (isRelease && missing.length > 0) {
  throw new Error(`A release needs these settings: ${missing.join(', ')}`);
}

/** A module runs when something of it is first used, so that the start runs only what it needs. */
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const options = await getTransformOptions?.(...request);
  return { ...options, transform: { ...options?.transform, inlineRequires: true } };
};

module.exports = config;
