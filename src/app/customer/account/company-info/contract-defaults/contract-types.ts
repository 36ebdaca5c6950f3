import { CustomerContractType } from '#core/common/work/customer-contract-type';

/** Whom a company may want to hire. */
export const contractTypes = [
  { value: CustomerContractType.InterimAndFreelance, name: 'tk.company.contractTypes.both' },
  { value: CustomerContractType.Interim, name: 'tk.company.contractTypes.interim' },
  { value: CustomerContractType.Freelance, name: 'tk.company.contractTypes.freelance' },
] as const;
