import { isAccepted, termsOf } from '../jobs';
import { isCodeOf, type Person } from '../people';
import type { World } from '../world';
import { isConfirmed } from './days';
import { tell } from './notices';

/** Euros for everybody whom somebody has brought in. */
export const reward = 25;

export const invitedBy = (person: Person, { people }: World): Person[] =>
  people.filter(({ invitation }) => invitation && isCodeOf(invitation.code, person));

/** With it an invitation pays off. Once it is over it counts only if the company has confirmed that somebody worked. */
export function firstJobOf(person: Person, { jobs }: World) {
  const own = person.role === 'candidate' ? jobs.ofCandidate(person) : jobs.ofCustomer(person);
  const [first] = own
    .filter((nego) => isAccepted(nego) && (isConfirmed(nego) || !jobs.isOver(termsOf(nego))))
    .map((nego) => ({ ...termsOf(nego), job: nego.job.id }))
    .sort((one, other) => one.at.localeCompare(other.at));
  return first;
}

/** Candidates are paid it. Companies have it as credit for other companies, and their next days of work cost less. */
export function rewardInvitations(world: World): void {
  for (const person of world.people) {
    const { invitation, role } = person;
    if (!invitation || invitation.isRewarded) continue;
    const first = firstJobOf(person, world);
    if (!first || !world.jobs.isOver(first)) continue;
    invitation.isRewarded = true;
    const by = world.people.find((one) => isCodeOf(invitation.code, one));
    if (by?.role === 'candidate') tell(world, by, 'InvitationRewarded', { by, person });
    else if (by && role === 'customer') world.dossiers.customer(by.id).credit += reward;
  }
}
