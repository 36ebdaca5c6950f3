import { fullLanguage, type Intention, type Person } from '../world/people';
import type { RestHandlers } from './handlers';

export const identity: RestHandlers = {
  /** Tells a candidate who comes from the identity provider what is left to do before entering. */
  candidatesRegistrationGetLoggedInCandidate: (_, { login, world }) => {
    const candidate = world.candidates.find(({ id }) => id === login.id);
    return {
      userInfo: candidate && { id: candidate.id, language: fullLanguage(candidate) },
      userConsent: { needsToConsent: false },
      sharedInfo: { needsToSetup: false, brands: [] },
      hasToRegister: !candidate,
      knownInfo: candidate ? undefined : { email: { email: login.email }, identityId: String(login.id) },
      newIdentity: { needsToLink: false },
    };
  },

  customersProfileGetProfileStatus: ({ id }, { world }) => profileStatus(world.person(id)),
  candidatesProfileGetProfileStatus: ({ id }, { world }) => profileStatus(world.person(id)),
  candidatesProfileGetCandidatesProfileStatus: ({ candidatesBlanketInviteFindByIdsRequest: asked }, { world }) =>
    world.candidates
      .filter(({ id }) => asked?.ids.includes(id))
      .map((candidate) => ({ id: candidate.id, ...profileStatus(candidate) })),
};

/** What somebody wants to work as, and whether the profile says enough for a contract. */
function profileStatus({ intentions }: Person) {
  const part = (intention: Intention) => ({
    hasIntention: intentions.includes(intention),
    profileComplete: true,
    contractReady: true,
    missingSettings: { profileComplete: [], contractReady: [] },
  });
  return { interim: part('Interim'), freelance: part('Freelance') };
}
