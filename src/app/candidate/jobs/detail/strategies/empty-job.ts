import { PaymentMethod } from '#core/common/work/customer-kinds';
import { InstantContractType, JobTarget, JobType } from '#core/common/work/job-kinds';
import { InviteWhy } from '#core/common/work/invite-why';
import { PaidBreak, PaidBreakType } from '#core/common/money/paid-break';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { toShiftPart } from '#domain/time-slots/time-slot';
import type { ApiCustomer } from '#api/core/models/customers';
import type { ApiSlot } from '#api/core/models/shared';

/** A job of the newer road tells less than one of the older. What it doesn't tell is as here. */
export const emptyJob: Omit<CandidateJobDetails, 'id' | 'jobid'> = {
  candidateid: 0,
  name: '',
  description: '',
  practical: '',
  function: 0,
  subfunction: 0,
  customersubfunction: -1,
  subfunctiontype: 'B',
  pc: '000',
  type: JobType.Normal,
  target: JobTarget.Normal,
  why: InviteWhy.search,
  at: '',
  shifts: [],
  variablehours: false,
  mustAcceptAllDays: false,
  isInstantContract: false,
  instantContractType: InstantContractType.None,
  minimumShiftsToSelectForInstantContract: 0,
  istopper: false,
  expiry: 1,
  employments: [],
  nett: 0,
  nph: 0,
  gph: 0,
  showhourlywage: false,
  paidbreak: PaidBreakType.unpaid,
  hasdress: false,
  dress: '',
  requiresshoes: false,
  bxprovidessafetyshoes: false,
  goodConductCertificateRequired: false,
  requiredCertificates: [],
  requiredDriversLicences: [],
  languages: [],
  infoDocNeedsSigning: false,
  schooldayshifts: [],
  allowflex: true,
  street: '',
  nr: '',
  bus: '',
  zip: '',
  city: '',
  country: '',
  sameloc: '',
  carpooltime: 0,
  latitude: 0,
  longitude: 0,
  customer: 0,
  customerid: 0,
  customername: '',
  commercialname: '',
  customerfirstname: '',
  customerphone: '',
  cancallcustomer: false,
  customerstorypict1: '',
  customerstorypict2: '',
  customerstorypict1url: '',
  customerstorypict2url: '',
  customerstoryurl: '',
  customerstorytext: '',
  customerrating: 0,
  paymentmethod: PaymentMethod.ApprovedDirectDebit,
  automateadvances: 'N',
  haslegalbenefits: false,
  legalbenefitstext: '',
  isfollowed: false,
  prevJobs: [],
};

const paidBreaks: Readonly<Record<string, PaidBreakType | undefined>> = {
  [PaidBreak.LegalMinimum]: PaidBreakType.legalMinimum,
  [PaidBreak.Full]: PaidBreakType.full,
};

export function ofCustomer(customer: ApiCustomer): Partial<CandidateJobDetails> {
  return {
    customer: customer.id,
    customerid: customer.id,
    customername: customer.cieName,
    commercialname: customer.commercialName ?? customer.cieName,
    customerfirstname: customer.representative.firstName,
    customerphone: customer.phone ?? '',
    customerrating: customer.rating ?? 0,
    customerstorypict1url: customer.logoUrl ?? '',
    customerstorypict2: customer.bannerUrl ?? '',
    customerstorypict2url: customer.bannerUrl ?? '',
    customerstoryurl: customer.companyWebsite ?? '',
    customerstorytext: customer.companyDescription ?? '',
    // Where it isn't told, nothing is said of it.
    paymentspeed: customer.paymentSpeed ? Number(customer.paymentSpeed) : undefined,
    paidbreak: paidBreaks[String(customer.paidBreak)] ?? PaidBreakType.unpaid,
    haslegalbenefits: Boolean(customer.legalBenefitsText?.trim()),
    legalbenefitstext: customer.legalBenefitsText ?? '',
  };
}

interface Place {
  readonly street?: string;
  readonly number?: string;
  readonly bus?: string | null;
  readonly zipcode?: string;
  readonly city?: string;
  readonly country?: string;
  readonly latitude?: number;
  readonly longitude?: number;
  readonly carpoolTime?: number | null;
  readonly isCarpoolAddress?: boolean;
}

export function ofPlace(place: Place | null | undefined): Partial<CandidateJobDetails> {
  const { street = '', number: nr = '', zipcode: zip = '', city = '', country = '' } = place ?? {};
  const { latitude = 0, longitude = 0, isCarpoolAddress = false } = place ?? {};
  const rest = { latitude, longitude, bus: place?.bus ?? '', carpooltime: place?.carpoolTime ?? 0 };
  return { street, nr, zip, city, country, ...rest, sameloc: isCarpoolAddress ? 'C' : 'N' };
}

export function ofDress(dress: string | null | undefined): Partial<CandidateJobDetails> {
  return { hasdress: Boolean(dress?.trim()), dress: dress ?? '' };
}

export function shiftOf(
  shift: Pick<CandidateJobShift, 'id' | 'at' | 'nett'> &
    Partial<CandidateJobShift> & { readonly slots: readonly ApiSlot[] },
): CandidateJobShift {
  const { slots, ...given } = shift;
  return {
    shift: given.id,
    job: 0,
    selected: true,
    required: 0,
    accepted: 0,
    interested: 0,
    nph: given.nett,
    gph: 0,
    expiry: 1,
    parts: slots.map(toShiftPart),
    hasbreak: slots.length > 1 || slots.some((slot) => (slot.break ?? 0) > 0),
    ...given,
  };
}
