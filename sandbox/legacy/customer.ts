import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { demoCode } from '../rest/demo-code';
import { takeIn } from '../world/customer-dossier';
import type { Profile } from '../world/people';
import type { Language, Words } from '../world/places';
import { isUpload, type Upload } from '../world/uploads';
import { hasWork, hasWorkSince, leave } from '../world/work/farewell';
import type { Area } from './area';
import { customerRecord, saveCustomer, subfunctionRecord } from './customer-record';
import { saveCommittees, type SentCommittee } from './joint-committees';
import { notification } from './notification';

const agreement: Words = {
  en: '<h2>Fair work, fair pay</h2><p>You pay for the hours that you confirm, and for what was agreed with them, such as travel.</p>',
  nl: '<h2>Eerlijk werk, eerlijk loon</h2><p>Je betaalt voor de uren die je bevestigt, en voor wat daarbij is afgesproken, zoals vervoer.</p>',
  fr: '<h2>Travail juste, salaire juste</h2><p>Vous payez les heures que vous confirmez, et ce qui est convenu en plus, comme le transport.</p>',
  de: '<h2>Faire Arbeit, fairer Lohn</h2><p>Sie zahlen die Stunden, die Sie bestätigen, und was dazu vereinbart ist, etwa Fahrtkosten.</p>',
};

interface Story {
  readonly storypict2?: Upload;
  readonly deletestorypict2: 'Y' | 'false';
}

type Defaults = Profile & {
  readonly pcs: readonly SentCommittee[];
  readonly isPublicTransportAvailable: boolean | null;
};

export const customer: Area = {
  getv2: (_, call) => ({ customer: customerRecord(call.customer, call) }),

  getcustomersubfunctionsextended: (_, call) => ({
    results: call.customer.company.subfunctions.map((one) => subfunctionRecord(one, call)),
  }),

  getcustomersubfunctions: (_, call) => ({
    results: call.customer.company.subfunctions.map((one) => subfunctionRecord(one, call)),
  }),
  getcustomersubfunctiondetail: ({ subfunctionId }: { subfunctionId: number }, call) => {
    const found = call.customer.company.subfunctions.find(({ subfunction }) => subfunction.id === subfunctionId);
    if (!found) throw new Refusal(refusals.noJobSheet);
    return { result: subfunctionRecord(found, call) };
  },

  getcustomernotifications: notification['getNotifications'],
  hasfuturejobs: (_, call) => ({ hasjobs: hasWorkSince(call.world, call.customer, call.now) }),
  hascontractinlastmonthorfutureoropenjobs: (_, call) => ({
    result: { hasContractInLastMonthOrFutureOrOpenJobs: hasWork(call.world, call.customer) },
  }),

  updatefields: ({ customer }: { customer: Profile }, call) => {
    saveCustomer(call.customer, customer);
    return { customer: customerRecord(call.customer, call) };
  },

  /** Comes as a form, without the fields that other requests carry. */
  updatepicture: ({ storypict1: logo }: { storypict1?: unknown }, call) => {
    if (!isUpload(logo)) throw new Refusal(refusals.pictureMissing);
    call.customer.profile['storypict1url'] = call.keep(logo);
    return { customer: customerRecord(call.customer, call) };
  },

  savemystory: ({ storypict2: picture, deletestorypict2 }: Story, call) => {
    const { profile } = call.customer;
    if (picture) Object.assign(profile, { storypict2: picture.fileName, storypict2url: call.keep(picture) });
    else if (deletestorypict2 === 'Y') Object.assign(profile, { storypict2: '', storypict2url: '' });
    return { customer: customerRecord(call.customer, call) };
  },

  updatepreferredlanguage: ({ language }: { language: string }, { customer }) => {
    customer.language = language.slice(0, 2) as Language;
  },

  updatefunctionsv2: ({ customer: { pcs, isPublicTransportAvailable, ...fields } }: { customer: Defaults }, call) => {
    saveCustomer(call.customer, fields);
    saveCommittees(call.customer, pcs, call);
    if (isPublicTransportAvailable !== null)
      call.world.dossiers.customer(call.customer.id).isPublicTransportAvailable = isPublicTransportAvailable;
    return { customer: customerRecord(call.customer, call) };
  },

  commercialagreement: (_, call) => ({ data: { commercialAgreement: call.say(agreement) } }),

  /** "Y" takes a candidate into the pool as a favourite, "N" out of it. */
  setfavorite: ({ candidate, status }: { candidate: number; status: 'Y' | 'N' }, { customer, world }) => {
    const dossier = world.dossiers.customer(customer.id);
    const { id: candidateId } = world.candidate(candidate);
    if (status === 'Y') takeIn(dossier, candidateId);
    else dossier.pool = dossier.pool.filter((member) => member.candidateId !== candidateId);
  },

  /** Hours before a shift in which it can't be changed any more. */
  timingconfiguration: () => ({ config: { sendofferfav: 2, createvaca: 24 } }),

  sendcode: () => {},

  /** Changes a phone number or an e-mail address once its code is right. */
  trycode: ({ field, code, value }: { field: 'phone' | 'email'; code: string; value: string }, call) => {
    if (code !== demoCode) throw new Refusal('Code is incorrect');
    call.customer[field] = value;
    call.customer.profile[`${field}ok`] = 'Y';
    return { customer: customerRecord(call.customer, call) };
  },

  delete: (_, call) => {
    call.demandElevation();
    leave(call.world, call.customer);
  },
};
