import { Door } from '#core/navigation/door';

/** The hours of the coming week under blanket contracts. */
export const planWeek = new Door<
  { readonly contracts: readonly { readonly contractId: number; readonly candidateId?: number }[] },
  { readonly type: 'success' | 'partial' | 'cancel' }
>('customer/blanket-planning');
