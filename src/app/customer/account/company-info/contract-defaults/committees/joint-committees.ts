import { CustomerJointCommittee } from '#core/models/joint-committee';
import type { JointCommitteeEntry } from '#domain/master-data/master-data-lists';
import type { WageTable } from '#domain/master-data/joint-committee-service';

/** Some countries keep white-collar and blue-collar staff apart, others have one committee for all. */
export const PcType = { White: 'W', Blue: 'B', '*': '*' } as const;
export type PcType = (typeof PcType)[keyof typeof PcType];

type Committees = readonly CustomerJointCommittee[];

export const isBlue = ({ type }: CustomerJointCommittee): boolean => type === PcType.Blue;

export const hasCommittee = (committees: Committees, flag: string): boolean =>
  committees.some((committee) => !!committee.hasFlag(flag));

export const namesOf = (committees: Committees): string => committees.map(({ name }) => name).join(', ');

export const change = (committee: CustomerJointCommittee, fields: Partial<CustomerJointCommittee>) =>
  Object.assign(Object.create(CustomerJointCommittee.prototype), committee, fields) as CustomerJointCommittee;

interface Owner {
  readonly id: number;
  readonly jcs: Committees;
}

/**
 * The committees once those of some collars are chosen anew. One that stays chosen keeps all that is known of it, and
 * so does one that was not on offer.
 */
export function chooseCommittees(
  { id, jcs }: Owner,
  offered: readonly JointCommitteeEntry[],
  chosen: readonly JointCommitteeEntry[],
  type: PcType,
): CustomerJointCommittee[] {
  const isOfCollar = (one: CustomerJointCommittee) => isBlue(one) === (type === PcType.Blue);
  const isOffered = ({ code }: CustomerJointCommittee) => offered.some((entry) => entry.code === code);
  const before = jcs.filter(isOfCollar);
  const collar = [
    ...before.filter((one) => !isOffered(one) && type !== PcType['*']),
    ...chosen.map((entry) => before.find(({ code }) => code === entry.code) ?? makeCommittee(entry, type, { id, jcs })),
  ];
  const others = jcs.filter((one) => !isOfCollar(one));
  return type === PcType.Blue ? [...others, ...collar] : [...collar, ...others];
}

function makeCommittee(entry: JointCommitteeEntry, type: PcType, { id, jcs }: Owner): CustomerJointCommittee {
  const { code } = entry;
  const evtype = jcs.find((one) => one.code === code)?.evtype ?? 'B';
  return build(entry, id, { wt: code, type, evtype, scale: '', pc: code, workhoursperweek: undefined });
}

/** The letter after the three digits of a German wage table is its scale. */
export const germanScale = (wageTable: string): string => wageTable.slice(3);

export function makeGermanCommittee(
  entry: JointCommitteeEntry,
  { code }: WageTable,
  customerId: number,
): CustomerJointCommittee {
  const fields = { wt: code, type: PcType['*'], evtype: entry['evtype'], scale: germanScale(code) };
  return build(entry, customerId, { ...fields, pc: '004', workhoursperweek: 0 });
}

type Own = Pick<CustomerJointCommittee, 'wt' | 'type' | 'evtype' | 'scale' | 'pc' | 'workhoursperweek'>;

function build(entry: JointCommitteeEntry, customer: number, own: Own): CustomerJointCommittee {
  const { id, code, name } = entry;
  return CustomerJointCommittee.from({
    ...own,
    id,
    customer,
    code,
    name,
    shortname: String(entry['shortname'] ?? code),
    selected: true,
    office: '',
    revshareoffice: '',
    revshare: 0,
    sundayfeepercentage: 100,
    sundayfeereason: '',
    flags: entry['flags'] as Record<string, unknown>,
  });
}
