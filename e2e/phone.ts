import type { Page } from '@playwright/test';

/** Whatever a push carries is text. */
export type Push = Readonly<Record<string, string>>;

export const push = (screen: string, extradata: object, more: Push = {}): Push => ({
  screen,
  extradata: JSON.stringify(extradata),
  responded: 'false',
  ...more,
});

declare global {
  interface Window {
    /** What the phone itself does: an event reaches its listeners, or waits for the first of them. */
    happen(event: string, detail: object): void;
    /** The number on the app's icon. */
    numberOnIcon?: number;
  }
}

/**
 * Has the app run as on an Android phone. The half of the plugins that lies in the phone answers here. Each start can
 * be due to a tap on a notification.
 */
export async function asOnPhone(page: Page, tapped?: Push): Promise<void> {
  await page.addInitScript((data) => {
    type Heard = (detail: object) => void;
    const listeners = new Map<string, Heard[]>();
    const waiting = new Map<string, object[]>();
    const picture = { webPath: 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==' };
    const answers: Record<string, object> = {
      'App.getInfo': { id: 'local', name: 'App', version: '1.0.0', build: '1' },
      'Badge.checkPermissions': { display: 'prompt' },
      'Badge.isSupported': { isSupported: true },
      'Camera.chooseFromGallery': { results: [picture] },
      'Camera.takePhoto': picture,
      'Device.getInfo': { manufacturer: 'Acme', model: 'One', osVersion: '16' },
      'Filesystem.writeFile': { uri: 'file:///somewhere' },
      'PushNotifications.checkPermissions': { receive: 'prompt' },
      'PushNotifications.requestPermissions': { receive: 'granted' },
    };
    const methods: Readonly<Record<string, readonly string[]>> = {
      App: ['getInfo', 'addListener'],
      Badge: ['checkPermissions', 'clear', 'isSupported', 'set'],
      BranchDeepLinks: ['addListener'],
      Camera: ['chooseFromGallery', 'takePhoto'],
      Device: ['getInfo'],
      FileOpener: ['open'],
      Filesystem: ['writeFile', 'rmdir'],
      PushNotifications: [
        'checkPermissions',
        'requestPermissions',
        'register',
        'unregister',
        'removeAllListeners',
        'addListener',
      ],
      StatusBar: ['show'],
    };
    window.happen = (event, detail) => {
      const heard = listeners.get(event);
      if (heard) for (const hear of heard) hear(detail);
      else waiting.set(event, [...(waiting.get(event) ?? []), detail]);
    };
    if (data) window.happen('pushNotificationActionPerformed', { notification: { data } });
    Object.assign(window, {
      CapacitorCustomPlatform: { name: 'android', plugins: {} },
      Capacitor: {
        PluginHeaders: Object.entries(methods).map(([name, own]) => ({
          name,
          methods: own.map((method) => ({ name: method, rtype: method === 'addListener' ? 'callback' : 'promise' })),
        })),
        nativePromise: async (plugin: string, method: string, options: object) => {
          const call = `${plugin}.${method}`;
          if (call === 'Badge.set') window.numberOnIcon = (options as { count: number }).count;
          if (plugin === 'Filesystem') console.debug(call, JSON.stringify(options));
          // As on iPhones, where both have the same permission.
          if (call === 'PushNotifications.requestPermissions')
            answers['Badge.checkPermissions'] = { display: 'granted' };
          if (call === 'PushNotifications.register') window.happen('registration', { value: 'token-of-this-phone' });
          if (call === 'PushNotifications.removeAllListeners')
            for (const event of listeners.keys()) if (/^(push|registration)/.test(event)) listeners.delete(event);
          return answers[call] ?? {};
        },
        nativeCallback: async (_: string, __: string, { eventName }: { eventName: string }, hear: Heard) => {
          listeners.set(eventName, [...(listeners.get(eventName) ?? []), hear]);
          for (const detail of waiting.get(eventName) ?? []) hear(detail);
          waiting.delete(eventName);
          return eventName;
        },
      },
    });
  }, tapped);
}

/** A tap on a notification while the app is open. */
export async function tapPush(page: Page, push: Push): Promise<void> {
  await page.evaluate((data) => window.happen('pushNotificationActionPerformed', { notification: { data } }), push);
}
