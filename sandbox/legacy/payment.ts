import { PaymentMethod } from '../../src/app/core/common/customer-kinds';
import type { Area } from './area';

export const payment: Area = {
  /** Companies here pay by invoice, so nobody needs a card. */
  customeraliases: () => ({ paymentMethod: PaymentMethod.PostPaid, aliases: [] }),
};
