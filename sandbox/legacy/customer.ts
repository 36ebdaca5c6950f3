import type { Profile } from '../world/people';
import type { Language } from '../world/places';
import type { Area } from './area';
import { customerRecord, saveCustomer, subfunctionRecord } from './customer-record';

export const customer: Area = {
  getv2: (_, call) => ({ customer: customerRecord(call.customer, call) }),

  getcustomersubfunctionsextended: (_, call) => ({
    results: call.customer.company.subfunctions.map((one) => subfunctionRecord(one, call)),
  }),

  updatefields: ({ customer }: { customer: Profile }, call) => {
    saveCustomer(call.customer, customer);
    return { customer: customerRecord(call.customer, call) };
  },

  updatepreferredlanguage: ({ language }: { language: string }, { customer }) => {
    customer.language = language.slice(0, 2) as Language;
  },
};
