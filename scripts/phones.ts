/**
 * Completes the project of a phone after each `cap add` and `cap sync`: the addresses that lead into the app, why it
 * asks for the camera and the like, notifications, version, icon and first picture, and what else its plugins need.
 * Capacitor runs it and says which project.
 */
import { existsSync } from 'node:fs';
import { completeAndroid } from './phones/android';
import { completeIos } from './phones/ios';
import { folders } from './phones/project';

const phone = process.env['CAPACITOR_PLATFORM_NAME'];
if (phone === 'android') completeAndroid();
else if (phone === 'ios') completeIos();
// `cap sync` without a phone's name asks for each project that is there, and at last for the web.
else if (!Object.values(folders).some(existsSync)) {
  console.error(`There is no ${folders.android}, nor one for iOS. BRAND and STAGE say which app is meant.`);
  process.exitCode = 1;
}
