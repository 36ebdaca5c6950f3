import { format, subYears } from 'date-fns';
import { CandidateStatute, isFlex } from '#core/common/work/candidate-kinds';
import { offered, type Company } from '../companies';
import { candidate, customer } from '../demo-people';
import type { Candidate, Customer, Intention } from '../people';
import { address, type Place } from '../places';
import type { World } from '../world';
import type { CrowdCompany, CrowdTown } from './towns';

/** How many live in each town, and how many of them also work as freelancers where there are any. */
const [inhabitants, freelancers] = [30, 10];
const statutes = Object.values(CandidateStatute);

/**
 * People whom one can't sign in as: of all statutes, among them a minor, two who are blocked,
 * some newcomers, and some without a picture or without a rating.
 */
export function inhabitantsOf(town: CrowdTown, firstId: number, world: World): Candidate[] {
  const [firstNames, lastNames] = [town.firstNames.split(' '), town.lastNames.split(' ')];
  return Array.from({ length: inhabitants }, (_, index) => {
    const name = `${firstNames[index % firstNames.length]} ${lastNames[(index * 7) % lastNames.length]}`;
    const statute = statutes[index % statutes.length];
    const isBlocked = index === 12 || index === 21;
    const resident = newCandidate(name, town, firstId + index, world, {
      age: index === 7 ? 16 : 18 + ((index * 7) % 45),
      isFreelancer: index < freelancers,
    });
    const blocked = { allActivitiesDisallowed: true, disallowedreasons: [{ reason: 'documents' }] };
    const profile = {
      // Only Belgium has flexi-jobs.
      statute: isFlex(statute) && town.country !== 'BE' ? CandidateStatute.Normal : statute,
      ...(isBlocked && blocked),
      ...(index % 6 === 4 && { aboutpicturl: '' }),
    };
    return { ...resident, isExtra: true, isNewcomer: index % 10 === 9, isUnrated: index % 7 === 3, profile };
  });
}

interface Traits {
  readonly age: number;
  readonly isFreelancer: boolean;
  readonly note?: string;
}

export function newCandidate(name: string, town: CrowdTown, id: number, { clock }: World, traits: Traits): Candidate {
  const { age, isFreelancer, note = '' } = traits;
  return candidate(name, {
    ...common(name, town, id),
    note,
    birthday: `${format(subYears(clock.now(), age), 'yyyy')}-01-02`,
    home: placeIn(town, id),
    intentions: intentionsIn(town, isFreelancer),
    profile: { statute: CandidateStatute.Normal },
  });
}

/** A company and the person who hires for it. */
export function newCustomer(
  { name, owner, ...numbers }: CrowdCompany,
  town: CrowdTown,
  id: number,
  note = '',
): Customer {
  const company: Company = {
    ...numbers,
    id,
    country: town.country,
    name,
    about: '',
    legalName: name,
    locations: [address(id * 10 + 1, town.country, placeIn(town, id))],
    subfunctions: offered(id, ...town.subfunctions),
    formerSubfunctions: [],
  };
  return customer(owner, { ...common(owner, town, id), note, company, intentions: intentionsIn(town, true) });
}

function common(name: string, { country, brand, language, phone }: CrowdTown, id: number) {
  const plain = name.normalize('NFD').replace(/\p{M}/gu, '');
  const email = `${plain.toLowerCase().replaceAll(' ', '.')}.${id}@example.com`;
  return { id, country, brand, language, email, phone: `${phone}${id}` };
}

/** Freelancers work in France only. */
const intentionsIn = ({ country }: CrowdTown, isFreelancer: boolean): readonly Intention[] =>
  country === 'FR' && isFreelancer ? ['Interim', 'Freelance'] : ['Interim'];

function placeIn({ streets, zipcode, city, north, east }: CrowdTown, id: number): Place {
  const [ahead, aside] = [(id % 5) * 0.004, (id % 7) * 0.004];
  return [streets[id % streets.length], String(1 + (id % 60)), zipcode, city, north + ahead, east + aside];
}
