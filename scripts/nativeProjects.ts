import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { settings } from '../src/foundation/settings';
import { runQuietly } from './run';

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const INFO = 'ios/Lorvane/Info.plist';
const APP_DELEGATE = 'ios/Lorvane/AppDelegate.swift';
const MAIN_ACTIVITY = 'android/app/src/main/java/com/lorvane/mobile/MainActivity.kt';
const MAIN_APPLICATION = 'android/app/src/main/java/com/lorvane/mobile/MainApplication.kt';

/** Apple wants a reason for all that a package could ask for, even if the app never does. */
const UNUSED_ON_IOS = [
  'NSMotionUsageDescription',
  'NSRemindersFullAccessUsageDescription',
  'NSRemindersUsageDescription',
];

/** What the app asks the system for. A package that brings more must be told not to, in app.json. */
const IOS_PERMISSIONS = [
  ...UNUSED_ON_IOS,
  'NSCalendarsFullAccessUsageDescription',
  'NSCalendarsUsageDescription',
  'NSCameraUsageDescription',
  'NSFaceIDUsageDescription',
  'NSLocationWhenInUseUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSPhotoLibraryUsageDescription',
];
const ANDROID_PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'CAMERA',
  'INTERNET',
  'READ_CALENDAR',
  'READ_EXTERNAL_STORAGE',
  'RECORD_AUDIO',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WRITE_CALENDAR',
  'WRITE_EXTERNAL_STORAGE',
];

/** Only there when app.json names our own pictures. */
const PICTURES = [
  'android/app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml',
  'android/app/src/main/res/drawable-xxhdpi/notification_icon.png',
  'android/app/src/main/res/drawable/launch.xml',
  'ios/Lorvane/Images.xcassets/SplashScreen.imageset/splash.png',
];

/** What the plugins must write: where, a word of it, and what happens without. */
const WRITTEN = [
  [APP_DELEGATE, 'diskCapacity: 0', 'iOS writes the replies of the services to disk'],
  [INFO, 'UIApplicationSceneManifest', 'iOS 27 ends the app at its start if Xcode 27 has built it'],
  [MAIN_ACTIVITY, 'LAUNCHED_FROM_HISTORY', 'Android opens a used link again from "Recents"'],
  [MAIN_APPLICATION, 'readTimeout(60', 'Android loads no more pictures once some never came'],
  [MAIN_APPLICATION, 'isOneShot() = true', 'Android sends a change twice when the line closes'],
  [MANIFEST, '|density|fontScale|', 'Android closes all pages when a phone is unfolded'],
] as const;

/** Has Expo write the native projects of both platforms, aside, and reads what the stores will read. */
async function check() {
  const folder = mkdtempSync(join(tmpdir(), 'lorvane-'));
  await writeProjects(folder);
  const faults = faultsOf(folder);
  rmSync(folder, { recursive: true });
  console.log(faults.join('\n') || 'Both native projects are as they should be.');
  if (faults.length) process.exitCode = 1;
}

async function writeProjects(folder: string) {
  for (const path of ['app.json', 'package.json', 'artwork', 'scripts']) {
    cpSync(path, join(folder, path), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const { code, output } = await runQuietly('npx', ['expo', 'prebuild', folder, '--no-install']);
  if (code !== 0) throw new Error(output);
}

function faultsOf(folder: string) {
  const info = readFileSync(join(folder, INFO), 'utf8');
  const manifest = readFileSync(join(folder, MANIFEST), 'utf8');
  const reasons = [
    ...info.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>(.*)<\/string>/g),
  ];
  const permissions = [...manifest.matchAll(/<uses-permission .*permission\.(\w+)"(.*)\/>/g)];
  const asked = permissions.filter(([, , rest]) => !rest.includes('"remove"'));
  const apps = Object.values(settings.social).map(({ app }) => app.split(':')[0]);

  return [
    ...differences(
      'iOS permission',
      reasons.map(([, name]) => name),
      IOS_PERMISSIONS,
    ),
    ...differences(
      'Android permission',
      asked.map(([, name]) => name),
      ANDROID_PERMISSIONS,
    ),
    ...reasons
      .filter(([, , text]) => text.startsWith('Allow '))
      .map(([, name]) => `${name} gives no reason`),
    ...apps
      .filter((scheme) => !info.includes(`<string>${scheme}</string>`))
      .map((scheme) => `iOS won't tell whether an app opens "${scheme}:"`),
    ...WRITTEN.filter(
      ([file, word]) => !readFileSync(join(folder, file), 'utf8').includes(word),
    ).map(([, , fault]) => fault),
    ...PICTURES.filter((file) => !existsSync(join(folder, file))).map((file) => `Missing: ${file}`),
  ];
}

const differences = (kind: string, found: string[], wanted: string[]) => [
  ...found
    .filter((name) => !wanted.includes(name))
    .map((name) => `${kind} that nothing uses: ${name}`),
  ...wanted.filter((name) => !found.includes(name)).map((name) => `${kind} missing: ${name}`),
];

check().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
