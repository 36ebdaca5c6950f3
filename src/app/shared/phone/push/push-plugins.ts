import { InjectionToken } from '@angular/core';
import { registerPlugin } from '@capacitor/core';

interface PushEvents {
  /** The token that our senders use. On an iPhone, too: there its project asks Firebase for it. */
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
}

export const pushPlugin = 'PushNotifications';

/** The native half of `@capacitor/push-notifications`; browsers never ask. */
export const PUSH_PLUGINS = new InjectionToken<PushPlugins>('PUSH_PLUGINS', {
  factory: () => ({ notifications: registerPlugin(pushPlugin) }),
});
