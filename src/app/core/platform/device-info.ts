import { registerPlugin } from '@capacitor/core';

/** As the phone tells it of itself. */
export interface DeviceInfo {
  readonly manufacturer: string;
  readonly model: string;
  readonly osVersion: string;
}

/** The native half of `@capacitor/device`; browsers never ask. */
export const Device = registerPlugin<{ getInfo(): Promise<DeviceInfo> }>('Device');
