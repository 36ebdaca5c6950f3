import { InjectionToken } from '@angular/core';
import type { ValueOf } from '../core/common/values/value-of';

/** The look that a control is drawn for. */
export const BxsPlatform = { Web: 'web', Mobile: 'mobile' } as const;
export type BxsPlatform = ValueOf<typeof BxsPlatform>;

export const BX_BXS_PLATFORM = new InjectionToken<BxsPlatform>('BX_BXS_PLATFORM');
