import { isCompleteAddress } from '#core/common/places/addresses';
import { Country } from '#core/common/places/country';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { CustomerSubfunctionState } from '#core/common/work/subfunction-kinds';
import type { Customer } from '#core/models/customer';

/** Complete, incomplete, or nothing to judge yet. */
export type SectionState = 'V' | 'I' | 'X';
export type CustomerSection =
  'company' | 'name' | 'address' | 'functions' | 'description' | 'storypict2' | 'subfunctions';

type Check = (customer: Customer, needsIban: boolean) => SectionState;

const completeIf = (isComplete: boolean): SectionState => (isComplete ? 'V' : 'I');

const checks: Record<CustomerSection, Check> = {
  company: (customer, needsIban) => {
    if (needsIban && !customer.iban) return 'I';
    return completeIf(customer.profilecomplete || companyFields(customer).every(Boolean));
  },
  name: ({ profilecomplete, firstname, lastname }) => completeIf(profilecomplete || (!!firstname && !!lastname)),
  address: (customer) => {
    const { officiallocation, residencelocation, sameasofficialaddr } = customer;
    return completeIf(
      isCompleteAddress(officiallocation) && (!!sameasofficialaddr || isCompleteAddress(residencelocation)),
    );
  },
  functions: (customer) => completeIf(customer.profilecomplete || hasFunctions(customer)),
  description: (customer) => (customer.storyurl ? completeIf(!!customer.storytext) : 'X'),
  storypict2: ({ storypict2url }) => (storypict2url && storypict2url !== defaultAvatar ? 'V' : 'X'),
  subfunctions: ({ subfunctions }) => {
    if (!subfunctions.length) return 'I';
    const isReady = subfunctions.every(
      ({ state, signedOn }) => state === CustomerSubfunctionState.Approved && !!signedOn,
    );
    return isReady ? 'V' : 'X';
  },
};

/** How far a section of the customer's profile is. */
export function checkCustomerSection(section: CustomerSection, customer: Customer, needsIban: boolean): SectionState {
  return customer.languages ? checks[section](customer, needsIban) : 'X';
}

/** A customer works under at least one joint committee. */
export function hasFunctions({ pcs }: Customer): boolean {
  return !!pcs.length;
}

function companyFields(customer: Customer): unknown[] {
  const { country, ciename, commercialname, cietype, vatnumber, enterprisenumber } = customer;
  const fields = [ciename, commercialname, cietype, country === Country.Belgium ? vatnumber : enterprisenumber];
  if (country !== Country.France) return fields;
  return [...fields, customer.cityofimmatriculation, customer.zipofimmatriculation];
}
