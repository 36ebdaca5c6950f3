import { isAccepted, termsOf } from '../jobs';
import { isCodeOf, type Person } from '../people';
import type { World } from '../world';

/** Euros for everybody whom somebody has brought in. */
export const reward = 25;

export const invitedBy = (person: Person, { people }: World): Person[] =>
  people.filter(({ invitation }) => invitation && isCodeOf(invitation.code, person));

/** With it an invitation pays off. */
export function firstJobOf(person: Person, { jobs }: World) {
  const own = person.role === 'candidate' ? jobs.ofCandidate(person) : jobs.ofCustomer(person);
  const [first] = own
    .filter(isAccepted)
    .map((nego) => ({ ...termsOf(nego), job: nego.job.id }))
    .sort((one, other) => one.at.localeCompare(other.at));
  return first;
}

/** Companies have it as credit, which their next days of work cost less. */
export function rewardInvitations(world: World): void {
  for (const invited of world.customers) {
    const { invitation } = invited;
    if (!invitation || invitation.isRewarded) continue;
    const first = firstJobOf(invited, world);
    if (!first || !world.jobs.isOver(first)) continue;
    invitation.isRewarded = true;
    const inviter = world.customers.find((one) => isCodeOf(invitation.code, one));
    if (inviter) world.dossiers.customer(inviter.id).credit += reward;
  }
}
