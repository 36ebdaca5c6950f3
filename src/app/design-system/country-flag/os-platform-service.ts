/*
 * Names the operating system by looking for known texts in the browser's user agent, or gives
 * "unknown".
 */
import { Injectable } from '@angular/core';
import type { ValueOf } from '#core/common/values/value-of';

export const OperatingSystem = {
  windows: 'Windows',
  macos: 'MacOS',
  unix: 'UNIX',
  linux: 'Linux',
  unknown: 'unknown',
} as const;
export type OperatingSystem = ValueOf<typeof OperatingSystem>;

/**
 * Order decides, as the first text found wins: a user agent with both "X11" and "Linux" counts as
 * UNIX.
 */
const marks: readonly [text: string, system: OperatingSystem][] = [
  ['Windows', OperatingSystem.windows],
  ['Mac', OperatingSystem.macos],
  ['X11', OperatingSystem.unix],
  ['Linux', OperatingSystem.linux],
];

@Injectable({ providedIn: 'root' })
export class OsPlatformService {
  getRunningOs(): OperatingSystem {
    return marks.find(([text]) => navigator.userAgent.includes(text))?.[1] ?? OperatingSystem.unknown;
  }
}
