import { Refusal } from '../refusal';
import { demoCode } from '../rest/demo-code';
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

  updatefunctionsv2: ({ customer }: { customer: Profile }, call) => {
    saveCustomer(call.customer, customer);
    return { customer: customerRecord(call.customer, call) };
  },

  commercialagreement: () => ({
    data: { commercialAgreement: '<p>You pay for the hours that you confirm, and nothing else.</p>' },
  }),

  /** Hours before a shift in which it can't be changed any more. */
  timingconfiguration: () => ({ config: { sendofferfav: 2, createvaca: 24 } }),

  sendcode: () => {},

  /** Changes a phone number or an e-mail address once its code is right. */
  trycode: ({ field, code, value }: { field: 'phone' | 'email'; code: string; value: string }, call) => {
    if (code !== demoCode) throw new Refusal('Code is incorrect');
    call.customer[field] = value;
    return { customer: customerRecord(call.customer, call) };
  },

  delete: (_, call) => {
    call.demandElevation();
    call.world.remove(call.customer);
  },
};
