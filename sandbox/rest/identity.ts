import { fullLanguage } from '../world/people';
import { profileStatus } from '../world/profile-status';
import type { RestHandlers } from './handlers';

export const identity: RestHandlers = {
  /** Tells a candidate who comes from the identity provider what is left to do before entering. */
  candidatesRegistrationGetLoggedInCandidate: (_, { login, world }) => {
    const candidate = world.candidates.find(({ id }) => id === login.id);
    const {
      newTerms = false,
      brands = [],
      olderLogin,
    } = candidate ? world.dossiers.candidate(candidate.id).atLogin : {};
    return {
      userInfo: candidate && { id: candidate.id, language: fullLanguage(candidate) },
      userConsent: { needsToConsent: newTerms },
      sharedInfo: { needsToSetup: brands.length > 0, brands },
      hasToRegister: !candidate,
      knownInfo: candidate
        ? undefined
        : {
            email: { email: login.email },
            phone: login.knownPhone ? { phoneNumber: login.knownPhone, countryPhone: 'BE' } : undefined,
            identityId: String(login.id),
          },
      newIdentity: { needsToLink: !!olderLogin, email: olderLogin ? { email: olderLogin } : null },
    };
  },

  customersProfileGetProfileStatus: ({ id }, { world }) => profileStatus(world.customer(id), world),
  candidatesProfileGetProfileStatus: ({ id }, { world }) => profileStatus(world.candidate(id), world),
  candidatesProfileGetCandidatesProfileStatus: ({ candidatesBlanketInviteFindByIdsRequest: asked }, { world }) =>
    world.candidates
      .filter(({ id }) => asked?.ids.includes(id))
      .map((candidate) => ({ id: candidate.id, ...profileStatus(candidate, world) })),
};
