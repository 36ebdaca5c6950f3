import { InjectionToken } from '@angular/core';
import { registerPlugin } from '@capacitor/core';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';

type PhoneAnalytics = Pick<FirebaseAnalyticsPlugin, 'logEvent' | 'setCurrentScreen' | 'setUserId' | 'setUserProperty'>;

/** The native half of `@capacitor-firebase/analytics`; browsers never ask. */
export const PHONE_ANALYTICS = new InjectionToken<{ readonly plugin: PhoneAnalytics }>('PHONE_ANALYTICS', {
  factory: () => ({ plugin: registerPlugin('FirebaseAnalytics') }),
});
