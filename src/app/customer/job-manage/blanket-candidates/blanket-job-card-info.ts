import type { ApiCandidate } from '#api/core/models/candidates';
import type { BlanketContract } from '#domain/contracts/shared-blanket-contract-customer-service';
import type { BlanketApplication } from '#domain/vacancies/blanket-application-service';
import { hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import type { CustomerBlanketVacancy } from '#domain/vacancies/customer-blanket-vacancy-fr-service';
import type { ComponentStatusType } from '#design-system/component-status-type';
import type { Glyph } from '#design-system/icon/glyphs';

/** Somebody who wants a long job, or has a contract or an offer for one. */
export interface BlanketJobCardInfo {
  /** Of the application or the contract. */
  readonly blanketJobId: number;
  readonly from: Date;
  readonly to: Date;
  readonly hoursPerWeek: number;
  readonly feePerHour: number;
  readonly subfunctionName: string;
  readonly candidate: {
    readonly id: number;
    readonly name: string;
    readonly imageUrl?: string;
    readonly rating: number;
    readonly statuteName: string;
  };
}

export interface BlanketJobCardConfig {
  readonly showResendOffer: boolean;
  readonly showRevokeOffer: boolean;
  readonly showSendOffer: boolean;
}

type Kind = 'blanketApplication' | 'blanketContract';

interface Section {
  readonly title: string;
  readonly icon: Glyph;
  readonly tone: ComponentStatusType;
  readonly kind: Kind;
  readonly statuses: readonly string[];
  readonly config: Partial<BlanketJobCardConfig>;
}

const sections: readonly Section[] = [
  {
    title: 'tk.accepted',
    icon: 'check',
    tone: 'success',
    kind: 'blanketContract',
    statuses: ['Accepted', 'Paused'],
    config: {},
  },
  {
    title: 'JobManage.pending',
    icon: 'signature',
    tone: 'warning',
    kind: 'blanketContract',
    statuses: ['Offered'],
    config: { showRevokeOffer: true },
  },
  {
    title: 'JobManage.interested',
    icon: 'hand-wave',
    tone: 'info',
    kind: 'blanketApplication',
    statuses: ['Interested'],
    config: { showSendOffer: true },
  },
  {
    title: 'JobManage.toolate',
    icon: 'alarm-clock',
    tone: 'danger',
    kind: 'blanketContract',
    statuses: ['TooLate'],
    config: { showResendOffer: true },
  },
  {
    title: 'jobmanage.blanketcontract.revoked',
    icon: 'xmark',
    tone: 'danger',
    kind: 'blanketContract',
    statuses: ['Revoke'],
    config: { showResendOffer: true },
  },
  {
    title: 'JobManage.declined',
    icon: 'xmark',
    tone: 'danger',
    kind: 'blanketContract',
    statuses: ['Declined'],
    config: {},
  },
];

/** What customers read of a contract's state: the key of its text. */
export const contractLabel = (status = ''): string | undefined =>
  sections.find(({ kind, statuses }) => kind === 'blanketContract' && statuses.includes(status))?.title;

interface Found {
  readonly applications: readonly BlanketApplication[];
  readonly contracts: readonly BlanketContract[];
  /** The applications are for it. */
  readonly vacancy?: CustomerBlanketVacancy;
}

interface Names {
  readonly candidates: readonly ApiCandidate[];
  readonly subfunctions: readonly { readonly id: number; readonly subfunction: { readonly name: string } }[];
  readonly statuteName: (candidate: ApiCandidate) => string;
}

/** Those of one state under each other. People without a readable profile are left out: nothing could be done with them. */
export function toBlanketSections({ applications, contracts, vacancy }: Found, names: Names) {
  const card = (
    { id, candidateId, feePerHour }: { id: number; candidateId: number; feePerHour?: unknown },
    work: BlanketContract | CustomerBlanketVacancy | undefined,
  ): BlanketJobCardInfo[] => {
    const person = names.candidates.find((one) => one.id === candidateId);
    if (!person || !work) return [];
    const subfunction = names.subfunctions.find((one) => one.id === work.customerSubfunctionId);
    return [
      {
        blanketJobId: id,
        from: work.from,
        to: work.to,
        hoursPerWeek: hoursPerWeekOf(work.roster),
        feePerHour: Number(feePerHour ?? 0),
        subfunctionName: subfunction?.subfunction.name || '-',
        candidate: {
          id: person.id,
          name: person.name,
          imageUrl: person.pictureUrl ?? undefined,
          rating: person.kpi?.score ?? 0,
          statuteName: names.statuteName(person),
        },
      },
    ];
  };
  return sections
    .map((section) => ({
      ...section,
      cards:
        section.kind === 'blanketApplication'
          ? applications
              .filter(({ status }) => section.statuses.includes(status))
              .flatMap((application) => card(application, vacancy))
          : contracts
              .filter(({ status = '' }) => section.statuses.includes(status))
              .flatMap((contract) => card(contract, contract)),
    }))
    .filter(({ cards }) => cards.length);
}

export type BlanketSection = ReturnType<typeof toBlanketSections>[number];
