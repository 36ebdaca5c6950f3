import { InjectionToken } from '@angular/core';
import { AppKind } from '../common/app/app-kind';

/** Which of the applications that share these components this one is. */
export const BX_CURRENT_APP = new InjectionToken<AppKind>('BX_CURRENT_APP', { factory: () => AppKind.Mobile });

/** In milliseconds: how long a text input waits for the next key, and a button for its next press. */
export const BX_BEHAVIOR_DEFAULTS = new InjectionToken('BX_BEHAVIOR_DEFAULTS', {
  factory: () => ({ defaultTextInputDebounceTime: 300, defaultButtonThrottleTime: 300 }),
});
