import type { ApiIntentionStatus, ApiProfileStatus } from '../../src/app/api/core/models/profiles';
import type { ApiProfileRequirementKey } from '../../src/app/core/common/rest-models/candidate-models';
import type { ApiCustomerProfileRequirementKey } from '../../src/app/core/common/rest-models/requirement-models';
import type { CandidateDossier } from './candidate-dossier';
import type { Candidate, Customer, Intention, Person } from './people';
import type { World } from './world';

/** What has to be there, by the name under which the app knows it. */
type Demands<Name extends string> = Partial<Record<Name, unknown>>;

/** What somebody wants to work as or to hire for, and what the profile lacks for it. */
export function profileStatus(person: Person, world: World): ApiProfileStatus {
  if (person.role === 'customer') {
    const status = (intention: Intention) => judge(person, intention, ofCustomer(person));
    return { interim: status('Interim'), freelance: status('Freelance') };
  }
  const dossier = world.dossiers.candidate(person.id);
  const { bank, freelanceBank, siret } = dossier;
  const identity = ofCandidate(person, dossier);
  return {
    interim: judge(person, 'Interim', { ...identity, IbanNumber: bank?.iban, BicNumber: bank?.bic }),
    freelance: judge(
      person,
      'Freelance',
      {
        ...identity,
        FreelanceIbanNumber: freelanceBank?.iban,
        ValidSiretNumberRequired: siret,
        SiretDocumentRequired: siret && siret.status !== 'PendingDocument',
      },
      { SiretDocumentApproved: siret?.status === 'Verified' },
    ),
  };
}

function judge<Name extends string>(
  { intentions }: Person,
  intention: Intention,
  forProfile: Demands<Name>,
  forContracts: Demands<Name> = {},
): ApiIntentionStatus {
  const missing = { profileComplete: lacking(forProfile), contractReady: lacking(forContracts) };
  const profileComplete = !missing.profileComplete.length;
  return {
    hasIntention: intentions.includes(intention),
    profileComplete,
    contractReady: profileComplete && !missing.contractReady.length,
    missingSettings: missing,
  };
}

const lacking = (demands: object) => Object.entries(demands).flatMap(([name, value]) => (value ? [] : [name]));

function ofCandidate(
  { firstName, lastName, email, phone, address, country }: Candidate,
  { idCard, workPermit, residencePermit, bsn }: CandidateDossier,
): Demands<ApiProfileRequirementKey> {
  return {
    FirstAndLastName: firstName && lastName,
    ValidatedEmailAddress: email,
    ValidatedPhoneNumber: phone,
    ValidOfficialLocation: address.street,
    DateOfBirth: idCard.dateOfBirth,
    Nationality: idCard.nationality,
    CountryAndPlaceOfBirth: idCard.countryOfBirth && idCard.cityOfBirth,
    IdCardNumber: idCard.number,
    IdExpiryDate: idCard.expiryDate,
    IdImages: idCard.front !== null,
    ValidWorkPermitIfRequired: !workPermit.isRequired || workPermit.document,
    ValidResidencePermitIfRequired: !residencePermit.isRequired || residencePermit.document,
    ...(country === 'NL' && { BsnDeclarationRequired: bsn.isValidated || bsn.front }),
  };
}

function ofCustomer({
  firstName,
  lastName,
  email,
  phone,
  company,
}: Customer): Demands<ApiCustomerProfileRequirementKey> {
  const { legalName, name, vatNumber, enterpriseNumber, locations, subfunctions } = company;
  return {
    FirstAndLastName: firstName && lastName,
    ValidatedEmailAddress: email,
    ValidatedPhoneNumber: phone,
    CieName: legalName,
    CommercialName: name,
    VatNumber: vatNumber,
    EnterpriseNumber: enterpriseNumber,
    OfficialLocation: locations.length,
    Subfunctions: subfunctions.length,
    SubfunctionsApproved: subfunctions.some(({ state }) => state === 'A'),
    SubfunctionsSigned: subfunctions.some(({ signedOn }) => signedOn),
  };
}
