import { ChurchDE, MaritalStatuses } from '#core/common/work/candidate-kinds';
import type { CandidateTaxInformation } from './candidate-tax-service';

/** As the form shows it: the marital status may be unknown. */
export type CandidateTaxInfo = Omit<CandidateTaxInformation, 'maritalStatus'> &
  Partial<Pick<CandidateTaxInformation, 'maritalStatus'>>;

/** Fills in what somebody has never told. Who comes from Europe belongs to a church unless they say otherwise. */
export function withTaxDefaults(stored: Partial<CandidateTaxInformation>, isEuropean: boolean): CandidateTaxInfo {
  const children = stored.children ?? 0;
  return withChildren(
    {
      maritalStatus: stored.maritalStatus,
      children,
      officialChildren: stored.officialChildren ?? children,
      taxBracket: stored.taxBracket ?? 1,
      taxId: stored.taxId ?? '',
      church: stored.church ?? (isEuropean ? ChurchDE.Protestant : ChurchDE.None),
    },
    children,
  );
}

/** The tax office can't know of more children than there are; at first it knows of all. */
export function withChildren(info: CandidateTaxInfo, children: number): CandidateTaxInfo {
  const { officialChildren } = info;
  const follows = officialChildren === 0 || officialChildren > children;
  return { ...info, children, officialChildren: follows ? children : officialChildren };
}

/** Tax class 1 is for single people without children. */
export function findTaxFaults({ taxBracket, maritalStatus, children, officialChildren }: CandidateTaxInfo) {
  const isFirstClass = taxBracket === 1;
  return {
    invalidTaxMaritalCombination: isFirstClass && (maritalStatus ?? MaritalStatuses.Single) !== MaritalStatuses.Single,
    invalidTaxChildrenCombination: isFirstClass && children > 0,
    invalidOfficialChildren: officialChildren > children,
  };
}
