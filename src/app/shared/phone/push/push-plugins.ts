import { InjectionToken } from '@angular/core';
import { registerPlugin } from '@capacitor/core';

interface PushEvents {
  readonly registration: { readonly value?: unknown };
  readonly registrationError: { readonly error: string };
  readonly pushNotificationReceived: object;
  readonly pushNotificationActionPerformed: { readonly notification: object };
}

export interface PushPlugins {
  readonly notifications: {
    checkPermissions(): Promise<{ readonly receive: string }>;
    requestPermissions(): Promise<{ readonly receive: string }>;
    register(): Promise<void>;
    unregister(): Promise<void>;
    addListener<Event extends keyof PushEvents>(
      event: Event,
      heard: (detail: PushEvents[Event]) => void,
    ): Promise<unknown>;
    removeAllListeners(): Promise<void>;
  };
  /** By itself an iPhone has only a token that our senders can't use. */
  readonly messaging: { getToken(): Promise<{ readonly token: string }> };
}

export const pushPlugin = 'PushNotifications';

/** The native halves of `@capacitor/push-notifications` and `@capacitor-community/fcm`; browsers never ask. */
export const PUSH_PLUGINS = new InjectionToken<PushPlugins>('PUSH_PLUGINS', {
  factory: () => ({ notifications: registerPlugin(pushPlugin), messaging: registerPlugin('FCM') }),
});
