import type { InvitedCompany, InvitedFriend } from '#shared/people/referral/referral-records';
import type { Call } from '../call';
import { isAccepted } from '../world/jobs';
import type { Person } from '../world/people';
import { firstJobOf, invitedBy, reward } from '../world/work/invitations';
import type { Area } from './area';

/** Whom people have invited, and how far those have come. */
export const invitedPeople: Area = {
  getcandidatelinks: (_, call) => ({
    links: invitedBy(call.person, call.world).flatMap((person) =>
      person.role === 'candidate' ? toFriend(person, call) : [],
    ),
    linksCompanies: companies(call),
  }),
};

export const invitedCompanies: Area = {
  getinvitedcustomers: (_, call) => ({ invitedCompanies: companies(call) }),
};

function firstJob(person: Person, { world }: Call) {
  const first = firstJobOf(person, world);
  return {
    created: person.invitation!.at,
    amount: reward,
    acceptedjob: first?.job,
    jobdate: first?.at,
    jobendtime: first && Math.max(...first.parts.map(({ stop }) => stop)),
  };
}

function toFriend(person: Person, call: Call): InvitedFriend {
  const { id, firstName: firstname, lastName: lastname } = person;
  const { acceptedjob, ...job } = firstJob(person, call);
  const own = call.world.jobs.ofCandidate(call.candidate).find(isAccepted);
  const hires = { linkhire: acceptedjob, userhire: own?.id };
  return { aboutpicturl: call.file(`people/${id}.svg`), firstname, lastname, acceptedjob, ...hires, ...job };
}

function companies(call: Call): InvitedCompany[] {
  return invitedBy(call.person, call.world).flatMap((person) => {
    if (person.role !== 'customer') return [];
    const { name: commercialname } = person.company;
    return { storypict1url: call.logo(person), commercialname, ...firstJob(person, call) };
  });
}
