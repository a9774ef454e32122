const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** For each change that isn't named here, Android makes the window anew, and whatever was open is lost. */
const CHANGES = ['colorMode', 'density', 'fontScale', 'layoutDirection', 'locale', 'navigation'];

/** A phone that is unfolded, or gets another text size or language, goes on where it was. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    $['android:configChanges'] = [$['android:configChanges'], ...CHANGES].join('|');
    return project;
  });
