/**
 * Config plugin that changes the generated native projects so that one picture, PICTURE, is shown
 * while the app starts. On Android it edits the theme styles and writes drawables; on iOS it fills
 * the image set of the splash screen. The three steps are chained, each handing its config to the
 * next.
 */
const fs = require('node:fs');
const { join } = require('node:path');
const { withAndroidStyles, withDangerousMod } = require('expo/config-plugins');

const PICTURE = 'artwork/launcher/splash.png';

/** Shows our picture until the app draws, and gives the system's fields and dialogs light colours. */
module.exports = (config) => withIosPicture(withAndroidPicture(withLightAndroid(config)));

function withLightAndroid(config) {
  return withAndroidStyles(config, (styles) => {
    styleOf(styles, 'AppTheme').$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return styles;
  });
}

function withAndroidPicture(config) {
  const withBackground = withAndroidStyles(config, (styles) => {
    const background = { $: { name: 'android:windowBackground' }, _: '@drawable/launch' };
    // Replaces whatever items the style had, leaving the window background alone, which is the
    // drawable written below as launch.xml.
    styleOf(styles, 'Theme.App.SplashScreen').item = [background];
    return styles;
  });
  return withDangerousMod(withBackground, [
    'android',
    (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest;
      const resources = join(platformProjectRoot, 'app/src/main/res');
      // Android prefers the logo of the density that fits the screen, so the generated ones go
      // first; force skips folders without one. The single xxhdpi copy is then scaled: 300 pixels
      // take up 100 dp.
      for (const folder of fs.readdirSync(resources)) {
        fs.rmSync(join(resources, folder, 'splashscreen_logo.png'), { force: true });
      }
      fs.copyFileSync(
        join(projectRoot, PICTURE),
        join(resources, 'drawable-xxhdpi/splashscreen_logo.png'),
      );
      fs.writeFileSync(
        join(resources, 'drawable/launch.xml'),
        `<layer-list xmlns:android="http://schemas.android.com/apk/res/android">
  <item android:drawable="@android:color/white"/>
  <item><bitmap android:gravity="center" android:src="@drawable/splashscreen_logo"/></item>
</layer-list>
`,
      );
      return project;
    },
  ]);
}

/**
 * Gives undefined for an unknown name, and both callers then throw, so the styles must exist
 * already.
 */
const styleOf = ({ modResults }, name) =>
  modResults.resources.style.find(({ $ }) => $.name === name);

function withIosPicture(config) {
  return withDangerousMod(config, [
    'ios',
    (project) => {
      const { platformProjectRoot, projectRoot, projectName } = project.modRequest;
      const folder = join(
        platformProjectRoot,
        projectName,
        'Images.xcassets/SplashScreen.imageset',
      );
      fs.mkdirSync(folder, { recursive: true });
      fs.copyFileSync(join(projectRoot, PICTURE), join(folder, 'splash.png'));
      // At 3x, 300 pixels take up 100 points, the same proportion as xxhdpi on Android.
      const images = [{ idiom: 'universal', scale: '3x', filename: 'splash.png' }];
      const contents = { images, info: { author: 'expo', version: 1 } };
      fs.writeFileSync(join(folder, 'Contents.json'), JSON.stringify(contents));
      return project;
    },
  ]);
}
