import type { CapacitorConfig } from '@capacitor/cli';
import { brands, phoneApps } from './src/app/core/settings/build-settings';

/** BRAND=ferrowa STAGE=staging npx cap sync android: which of the six phone apps is meant. */
const { BRAND = 'brellix', STAGE = 'production' } = process.env;
const app = phoneApps.find(({ brand, stage }) => brand === BRAND && stage === STAGE);
if (!app) throw new Error(`There is no app for BRAND=${BRAND} STAGE=${STAGE}.`);
const folder = `apps/${BRAND}-${STAGE}`;

const config: CapacitorConfig = {
  appId: app.id,
  appName: brands[app.brand].name,
  webDir: 'dist/app/browser',
  android: { path: `${folder}/android` },
  ios: { path: `${folder}/ios` },
  plugins: {
    SplashScreen: { launchAutoHide: false },
    // Also while the app is open: else nobody could tap them.
    PushNotifications: { presentationOptions: ['badge', 'sound', 'alert', 'banner', 'list'] },
    // Dark clock and battery on our light screens, also where the phone is dark.
    StatusBar: { style: 'LIGHT' },
    SystemBars: { style: 'LIGHT' },
  },
  // Else Swift takes this package for another one that ends alike.
  experimental: { ios: { spm: { packageOptions: { '@capacitor-firebase/analytics': { symlink: true } } } } },
};

export default config;
