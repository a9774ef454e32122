/** Push messages on Android need a file of the vendor's, which names an account and is no part of the app. */
module.exports = (config) => {
  const googleServicesFile = process.env.GOOGLE_SERVICES_FILE;
  return googleServicesFile
    ? { ...config, android: { ...config.android, googleServicesFile } }
    : config;
};
