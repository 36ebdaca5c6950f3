import { ChurchDE, MaritalStatuses } from '#core/common/work/candidate-kinds';
import type { CandidateTaxInformation } from './candidate-tax-service';

/** As the form shows it: the marital status and the church may be unknown. */
export type CandidateTaxInfo = Omit<CandidateTaxInformation, 'maritalStatus' | 'church'> &
  Partial<Pick<CandidateTaxInformation, 'maritalStatus' | 'church'>>;

/** Fills in what somebody has never told. A church costs taxes: who comes from Europe is asked for it. */
export function withTaxDefaults(stored: Partial<CandidateTaxInformation>, isEuropean: boolean): CandidateTaxInfo {
  const children = stored.children ?? 0;
  return withChildren(
    {
      maritalStatus: stored.maritalStatus,
      children,
      officialChildren: stored.officialChildren ?? children,
      taxBracket: stored.taxBracket ?? 1,
      taxId: stored.taxId ?? '',
      church: stored.church ?? (isEuropean ? undefined : ChurchDE.None),
    },
    children,
  );
}

/** The tax office can't know of more children than there are; of the first ones it knows at once. */
export function withChildren(info: CandidateTaxInfo, children: number): CandidateTaxInfo {
  const { officialChildren } = info;
  const follows = info.children === 0 || officialChildren > children;
  return { ...info, children, officialChildren: follows ? children : officialChildren };
}

/** Tax class 1 is for all who live in no marriage or registered partnership: separated or widowed people, parents. */
export function findTaxFaults({ taxBracket, maritalStatus, children, officialChildren }: CandidateTaxInfo) {
  const isBound = maritalStatus === MaritalStatuses.Maried || maritalStatus === MaritalStatuses.CohabitLegally;
  return {
    invalidTaxMaritalCombination: taxBracket === 1 && isBound,
    invalidOfficialChildren: officialChildren > children,
  };
}
