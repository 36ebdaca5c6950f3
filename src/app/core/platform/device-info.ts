import { registerPlugin } from '@capacitor/core';

/** As the phone tells it of itself. */
interface DeviceInfo {
  readonly manufacturer: string;
  readonly model: string;
  readonly osVersion: string;
}

/** The native half of `@capacitor/device`; browsers never ask. */
const plugin = registerPlugin<{ getInfo(): Promise<DeviceInfo> }>('Device');

export const Device = { getInfo: () => plugin.getInfo() };
