/*
 * Declares the boomi integration endpoints that set or remove candidate details and update a
 * customer's email. The paths carry no ids, so whatever identifies the person has to come from
 * outside the path. A second object declares the three removals again under the same keys, with
 * the body marked unsent() instead of optional().
 */
import { del, optional, post, unsent } from '../runtime/endpoint';

/**
 * The three removal keys here also exist in boomiRemovals. If both objects are spread into one,
 * the later spread wins for those keys and decides whether the body is optional() or unsent(); the
 * other entries are unaffected. The body name boomiCandidatesAddResidenceAddressRequest is shared
 * by several operations, so tell them apart by verb and path. Adding and removing a residence
 * address, for example, use one path and one body name and differ by POST and DELETE.
 */
export const boomiIntegration = {
  boomiCandidatesAddNationalIdNumber: post('/integrations/boomi/candidates/nationalidnumber', {
    body: { boomiCandidatesAddNationalIdNumberRequest: optional() },
  }),
  boomiCandidatesAddResidenceAddress: post('/integrations/boomi/candidates/address/residence', {
    body: { boomiCandidatesAddResidenceAddressRequest: optional() },
  }),
  boomiCandidatesDeleteUserProfile: del('/integrations/boomi/candidates/user', {
    body: { boomiCandidatesAddResidenceAddressRequest: optional() },
  }),
  boomiCandidatesRemoveNationalIdNumber: del('/integrations/boomi/candidates/nationalidnumber', {
    body: { boomiCandidatesAddResidenceAddressRequest: optional() },
  }),
  boomiCandidatesRemoveResidenceAddress: del('/integrations/boomi/candidates/address/residence', {
    body: { boomiCandidatesAddResidenceAddressRequest: optional() },
  }),
  boomiCandidatesSetCandidateEmailVerified: post('/integrations/boomi/candidates/email/verified', {
    body: { boomiCandidatesAddResidenceAddressRequest: optional() },
  }),
  boomiCandidatesUpdateBirthPlace: post('/integrations/boomi/candidates/birthplace', {
    body: { boomiCandidatesUpdateBirthPlaceRequest: optional() },
  }),
  boomiCandidatesUpdateOfficialLocation: post('/integrations/boomi/candidates/address/official', {
    body: { boomiCandidatesUpdateOfficialLocationRequest: optional() },
  }),
  boomiCandidatesUpdatePersonalProfile: post('/integrations/boomi/candidates/profile', {
    body: { boomiCandidatesUpdatePersonalProfileRequest: optional() },
  }),
  boomiCandidatesUpdateUserProfile: post('/integrations/boomi/candidates/user', {
    body: { boomiCandidatesUpdateUserProfileRequest: optional() },
  }),
  boomiCustomersUpdateEmail: post('/integrations/boomi/customers/email', {
    body: { boomiCustomerControllerEmailUpdateBody: optional() },
  }),
};

/** As the countries declare them: these removals keep their body to themselves. */
export const boomiRemovals = {
  boomiCandidatesDeleteUserProfile: del('/integrations/boomi/candidates/user', {
    body: { boomiCandidatesAddResidenceAddressRequest: unsent() },
  }),
  boomiCandidatesRemoveNationalIdNumber: del('/integrations/boomi/candidates/nationalidnumber', {
    body: { boomiCandidatesAddResidenceAddressRequest: unsent() },
  }),
  boomiCandidatesRemoveResidenceAddress: del('/integrations/boomi/candidates/address/residence', {
    body: { boomiCandidatesAddResidenceAddressRequest: unsent() },
  }),
};
