import { expo } from '../../app.json';

/** The application id on Android; test ids begin with it there. */
export const packageName = expo.android.package;

/** The version as people and services see it: "5.3.1 (2045)". */
export const version = `${expo.version} (${expo.android.versionCode})`;
