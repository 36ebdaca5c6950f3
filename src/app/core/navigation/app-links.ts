import { InjectionToken } from '@angular/core';

export interface AppLinks {
  /** Whether an address leads into this app. */
  isDeeplink(url: string): boolean;
  handleDeepLink(url: string): Promise<void>;
}

/** Follows links into the app. The part that knows all screens provides it. */
export const APP_LINKS = new InjectionToken<AppLinks>('APP_LINKS', {
  factory: () => ({ isDeeplink: () => false, handleDeepLink: () => Promise.resolve() }),
});
