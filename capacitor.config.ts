import type { CapacitorConfig } from '@capacitor/cli';
import { appIds } from './src/app/core/settings/build-settings';

/** BRAND=ferrowa STAGE=staging npx cap sync android: which of the six phone apps is meant. */
const brand = process.env['BRAND'] === 'ferrowa' ? 'ferrowa' : 'brellix';
const stage = (['staging', 'test'] as const).find((one) => one === process.env['STAGE']) ?? 'production';

const config: CapacitorConfig = {
  appId: appIds[stage][brand],
  appName: brand === 'ferrowa' ? 'Ferrowa' : 'Brellix',
  webDir: 'dist/app/browser',
  plugins: {
    SplashScreen: { launchAutoHide: false },
    // Also while the app is open: else nobody could tap them.
    PushNotifications: { presentationOptions: ['badge', 'sound', 'alert', 'banner', 'list'] },
  },
};

export default config;
