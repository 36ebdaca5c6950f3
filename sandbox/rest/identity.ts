import { fullLanguage } from '../world/people';
import { profileStatus } from '../world/profile-status';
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

  customersProfileGetProfileStatus: ({ id }, { world }) => profileStatus(world.customer(id), world),
  candidatesProfileGetProfileStatus: ({ id }, { world }) => profileStatus(world.candidate(id), world),
  candidatesProfileGetCandidatesProfileStatus: ({ candidatesBlanketInviteFindByIdsRequest: asked }, { world }) =>
    world.candidates
      .filter(({ id }) => asked?.ids.includes(id))
      .map((candidate) => ({ id: candidate.id, ...profileStatus(candidate, world) })),
};
