import type { ValueOf } from '../values/value-of';

/** The kinds of application that share their components. This app is `Mobile`. */
export const AppKind = {
  Mobile: 'mobile',
  Desktop: 'desktop',
  Backoffice: 'backoffice',
} as const;
export type AppKind = ValueOf<typeof AppKind>;

export const ComponentSize = {
  Small: 'small',
  Big: 'big',
} as const;
export type ComponentSize = ValueOf<typeof ComponentSize>;

export function componentSizeForApp(app: AppKind): ComponentSize {
  return app === AppKind.Mobile ? ComponentSize.Small : ComponentSize.Big;
}
