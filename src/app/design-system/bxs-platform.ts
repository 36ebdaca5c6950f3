import { InjectionToken } from '@angular/core';

/** The look that a control is drawn for. */
export const BxsPlatform = { Web: 'web', Mobile: 'mobile' } as const;
export type BxsPlatform = (typeof BxsPlatform)[keyof typeof BxsPlatform];

export const BX_BXS_PLATFORM = new InjectionToken<BxsPlatform>('BX_BXS_PLATFORM');
