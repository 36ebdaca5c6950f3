/** What a promotion gives back: a choice for its opener to save, or where the customer wants to go. */
export type PromoModalResult =
  | {
      readonly type: 'success';
      readonly enableInstantContract?: boolean;
      readonly enableAutoBackup?: boolean;
      readonly toggleAutoBackup?: boolean;
    }
  | { readonly type: 'navigation' }
  | { readonly type: 'cancel' };
