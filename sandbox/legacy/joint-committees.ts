import type { Call } from '../call';
import { find } from '../world/find';
import { committeeFlags, otherCommittees, wageTables } from '../world/joint-committees';
import type { Customer } from '../world/people';
import type { Country } from '../world/places';
import type { Area } from './area';

/** A committee of a customer, as the app sends it. */
export interface SentCommittee {
  readonly code: string;
  readonly type: string;
  readonly [field: string]: unknown;
}

/** The committees that customers of a country can have. */
export function masterCommittees(country: Country, call: Call) {
  const sectors = new Set(call.world.subfunctions.map((one) => one.function.sector));
  const names = new Map([...sectors].map(({ jointCommittee, name }) => [jointCommittee[country], name]));
  for (const { code, name } of otherCommittees[country]) names.set(code, name);
  return [...names].map(([code, name], index) => ({
    id: index + 1,
    code,
    name: `${code} ${call.say(name)}`,
    shortname: code,
    country,
    ispcwhite: 'Y',
    ispcblue: 'Y',
    sortorder: index + 1,
    minbreak: 0,
    minshift: 180,
    mincombinedshift: 180,
    hasecocheque: country === 'BE' ? 'Y' : 'N',
    flags: Object.fromEntries((committeeFlags[code] ?? []).map((flag) => [flag, 'Y'])),
  }));
}

/** Only Belgians have committees by collar. */
export const collarIn = (country: Country) => (country === 'BE' ? 'B' : '*');

/** Those that the customer chose, or else those of the work that they describe. */
export function committeesOf(customer: Customer, call: Call) {
  const { id, country, company } = customer;
  const master = masterCommittees(country, call);
  const codes = new Set(company.subfunctions.map((one) => one.subfunction.function.sector.jointCommittee[country]));
  const own = [...codes].map((code, index) => ({
    id: index + 1,
    code,
    pc: code,
    type: collarIn(country),
    evtype: 'B',
    wt: country === 'DE' ? `${code}${wageTables[1].letter}` : code,
  }));
  return (call.world.dossiers.customer(id).jointCommittees ?? own).map((one) => {
    const { id: jcid, name, shortname, flags } = find(master, master.find(({ code }) => code === one.code)?.id ?? 0);
    return { ...one, customer: id, jcid, name, shortname, flags, selected: true };
  });
}

/** New ones get their ids here. */
export function saveCommittees(customer: Customer, sent: readonly SentCommittee[], call: Call): void {
  const before = committeesOf(customer, call);
  call.world.dossiers.customer(customer.id).jointCommittees = sent.map((one) => {
    const known = before.find(({ code, type }) => code === one.code && type === one.type);
    return { ...one, id: known?.id ?? call.world.newId() };
  });
}

export const jointCommittees: Area = {
  getwagetables: ({ jcId }: { jcId: number }, call) => {
    const { code } = find(masterCommittees(call.country, call), jcId);
    return {
      results: wageTables.map(({ letter, name }, index) => ({
        id: jcId * 10 + index,
        code: `${code}${letter}`,
        description: call.say(name),
      })),
    };
  },
};
