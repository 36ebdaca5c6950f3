import type { ApiCostCenter, ApiFinanceSettings } from '#api/be/models/customers';
import type { ApiCommunicationSettings, ApiDevice } from '#api/core/models/accounts';
import type { ApiOpeningHours, ApiPoolMember, ApiPoolSettings } from '#api/core/models/customers';
import type { ApiDiscount } from '#api/core/models/finance';
import type { ApiNamed } from '#api/core/models/shared';
import type { ApiPaymentType } from '#api/fr/models/bank';
import type { Clock } from '../clock';
import { communicationSettings } from './candidate-dossier';
import type { Candidate, Customer } from './people';
import { isNear } from './places';

/** What the newer road knows of a customer beside the person and the company: the pool, settings and money. */
export interface CustomerDossier {
  communication: ApiCommunicationSettings;
  devices: ApiDevice[];
  openingHours: ApiOpeningHours;

  pool: ApiPoolMember[];
  poolSettings: ApiPoolSettings & { proactivePoolBuilding: boolean; acknowledged: boolean };
  poolAdviceAskedAt?: Date;
  /** What was agreed with somebody in the pool, by candidate. */
  readonly preferences: Map<number, FavoritePreferences>;
  /** Candidates who are never invited again. */
  readonly banned: Set<number>;
  labels: ApiNamed[];
  teams: ApiNamed[];

  credit: number;
  /** Those who pay in advance are known by their cards. */
  readonly cards: string[];
  /** Ids of the discounts that have been used: each works once. */
  readonly usedDiscounts: number[];
  costCenters: ApiCostCenter[];
  financeSettings: ApiFinanceSettings;
  /** How freelancers are paid for. */
  paymentType?: ApiPaymentType;

  hasAutoBackup: boolean;
  hasInstantContract: boolean;
  /** Then the app explains it once, before a job goes out. */
  isNewToInstantContract: boolean;
  isPublicTransportAvailable: boolean;
  adminContractSettings: {
    maxHoursPerCandidatePerYear: number;
    receiveContractConfirmationReminder: boolean;
    isFasterInterestedFeedback: boolean;
    paidBreak: unknown;
  };
  isCarwash: boolean;
  /** Missing until the customer has chosen some. */
  jointCommittees?: readonly StoredCommittee[];
  /** By joint committee. */
  readonly workHoursPerWeek: Record<string, number | null>;
}

interface StoredCommittee {
  readonly id: number;
  readonly code: string;
  readonly type: string;
  readonly [field: string]: unknown;
}

/** Under the names of the older road; flags are "Y" or "N". */
export interface FavoritePreferences {
  readonly rgph: number;
  readonly extratransportfee: number;
  readonly sendinstantcontract: string;
  readonly istopper: string;
  readonly meexception: string;
  readonly payholidaysdouble: string;
  readonly subfunction: number;
  readonly team: number;
}

export const noPreferences: FavoritePreferences = {
  rgph: 0,
  extratransportfee: 0,
  sendinstantcontract: 'N',
  istopper: 'N',
  meexception: 'N',
  payholidaysdouble: 'N',
  subfunction: 0,
  team: 0,
};

export const discounts = (clock: Clock): ApiDiscount[] => [
  { id: 1, code: 'WELCOME25', value: 25, availablefrom: clock.day(-30), availableuntil: clock.day(60) },
  { id: 2, code: 'SUMMER10', value: 10, availablefrom: clock.day(-10), availableuntil: clock.day(20) },
];

/** Where customers wire money for their freelancers. */
export const walletAlias = { owner: 'Demo Payments', iban: 'FR7630006000011234567890189', bic: 'DEMOFRPP' };

const signedMandate = (owner: string): ApiPaymentType => ({
  id: 1,
  mandate: {
    status: 'Active',
    disabledReasonCode: null,
    bankAccount: { owner, iban: 'FR1420041010050500013M02606', bic: 'PSSTFRPPXXX' },
  },
  ownedBySelf: true,
  walletAlias,
});

/** Others in the pool are only possible so far. */
export const isFavorite = ({ pool }: Pick<CustomerDossier, 'pool'>, id: number): boolean =>
  pool.some(({ candidateId, type }) => candidateId === id && type !== 'Potential');

/** Members that are known already keep labels and origin, and can only rise. */
export function takeIn(dossier: CustomerDossier, candidateId: number, type: ApiPoolMember['type'] = 'Favorite'): void {
  const known = dossier.pool.find((member) => member.candidateId === candidateId);
  if (!known) {
    const origin = type === 'Potential' ? type : null;
    dossier.pool = [...dossier.pool, { candidateId, type, origin, labelIds: [] }];
  } else if (known.type === 'Potential')
    dossier.pool = dossier.pool.map((member) => (member === known ? { ...known, type } : member));
}

export function customerDossier(
  { id: customerId, company, country, intentions, isNewcomer }: Customer,
  candidates: readonly Candidate[],
): CustomerDossier {
  // Only in France can companies tell them.
  const open = country === 'FR' && !isNewcomer ? { start: 480, stop: 1320 } : null;
  const favorite = isNewcomer ? undefined : candidates.find(({ address }) => isNear(address, company.locations[0]));
  return {
    communication: communicationSettings(),
    devices: [],
    openingHours: {
      monday: null,
      tuesday: open,
      wednesday: open,
      thursday: open,
      friday: open,
      saturday: open,
      sunday: open,
    },
    pool: favorite ? [{ candidateId: favorite.id, type: 'Favorite', origin: 'PrintAndWorked', labelIds: [1] }] : [],
    poolSettings: {
      candidatesAutoAcceptOffer: false,
      mandatoryAvailability: false,
      proactivePoolBuilding: true,
      acknowledged: false,
    },
    preferences: new Map(),
    banned: new Set(),
    labels: isNewcomer
      ? []
      : [
          { id: 1, name: 'Regulars' },
          { id: 2, name: 'Weekend' },
        ],
    teams: [],
    credit: 0,
    cards: [],
    usedDiscounts: [],
    costCenters: [],
    financeSettings: {
      customerId,
      areCostCentersAllowed: true,
      useCostCenters: false,
      purchaseOrderNumber: { isAllowed: true, isEnabled: false },
    },
    hasAutoBackup: false,
    hasInstantContract: false,
    isNewToInstantContract: false,
    isPublicTransportAvailable: true,
    ...(intentions.includes('Freelance') && { paymentType: signedMandate(company.legalName) }),
    adminContractSettings: {
      maxHoursPerCandidatePerYear: 0,
      receiveContractConfirmationReminder: true,
      isFasterInterestedFeedback: false,
      paidBreak: null,
    },
    isCarwash: false,
    workHoursPerWeek: {},
  };
}
