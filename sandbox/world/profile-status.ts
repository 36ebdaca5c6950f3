import type { ApiPermit } from '#api/core/models/papers';
import type { ApiIntentionStatus, ApiProfileStatus } from '#api/core/models/profiles';
import { dateTimeToDateString, type DateValue } from '#core/common/dates/dates';
import type { ApiProfileRequirementKey } from '#core/common/wire/rest-models/candidate-models';
import type { ApiCustomerProfileRequirementKey } from '#core/common/wire/rest-models/requirement-models';
import type { CandidateDossier } from './candidate-dossier';
import { officeOf } from './companies';
import type { CustomerDossier } from './customer-dossier';
import type { Candidate, Customer, Intention, Person } from './people';
import type { World } from './world';

/** What has to be there, by the name under which the app knows it. */
type Demands<Name extends string> = Partial<Record<Name, unknown>>;

/** Whether a paper still holds then. Not all of them run out. */
export const isValidOn = (day: string, expiry?: DateValue | null): boolean =>
  !expiry || dateTimeToDateString(expiry) >= day;

/**
 * What somebody wants to work as or to hire for, and what the profile lacks for it, or will lack on a later day.
 * Freelancers work in France only.
 */
export function profileStatus(person: Person, world: World, day = world.clock.day()): ApiProfileStatus {
  const judge = (intention: Intention) => {
    if (!person.intentions.includes(intention)) return noIntention;
    if (person.role === 'customer') {
      const dossier = world.dossiers.customer(person.id);
      const company = ofCustomer(person, dossier);
      return intention === 'Interim' ? toEmploy(company, person) : compare({ ...company, ...toPay(dossier) });
    }
    const dossier = world.dossiers.candidate(person.id);
    const identity = ofCandidate(person, dossier, day);
    return intention === 'Interim' ? forInterim(identity, dossier) : forFreelance(identity, dossier);
  };
  return { interim: judge('Interim'), ...(person.country === 'FR' && { freelance: judge('Freelance') }) };
}

const noIntention: ApiIntentionStatus = {
  hasIntention: false,
  profileComplete: false,
  contractReady: false,
  missingSettings: { profileComplete: [], contractReady: [] },
};

function compare(forProfile: object, forContracts: object = {}): ApiIntentionStatus {
  const missing = { profileComplete: lacking(forProfile), contractReady: lacking(forContracts) };
  const profileComplete = !missing.profileComplete.length;
  return {
    hasIntention: true,
    profileComplete,
    contractReady: profileComplete && !missing.contractReady.length,
    missingSettings: missing,
  };
}

const lacking = (demands: object) => Object.entries(demands).flatMap(([name, value]) => (value ? [] : [name]));

type CandidateDemands = Demands<ApiProfileRequirementKey>;

function forInterim(identity: CandidateDemands, { bank }: CandidateDossier): ApiIntentionStatus {
  return compare({ ...identity, IbanNumber: bank?.iban, BicNumber: bank?.bic });
}

function forFreelance(identity: CandidateDemands, { freelanceBank, siret }: CandidateDossier): ApiIntentionStatus {
  return compare(
    {
      ...identity,
      FreelanceIbanNumber: freelanceBank?.iban,
      ValidSiretNumberRequired: siret,
      SiretDocumentRequired: siret && siret.status !== 'PendingDocument',
    },
    { SiretDocumentApproved: siret?.status === 'Verified' },
  );
}

function ofCandidate(
  { firstName, lastName, email, phone, address, country }: Candidate,
  { idCard, workPermit, residencePermit, bsn }: CandidateDossier,
  day: string,
): CandidateDemands {
  const isHeld = ({ isRequired, document, expiresAt }: ApiPermit) =>
    !isRequired || (document && isValidOn(day, expiresAt));
  return {
    FirstAndLastName: firstName && lastName,
    ValidatedEmailAddress: email,
    ValidatedPhoneNumber: phone,
    ValidOfficialLocation: address.street,
    DateOfBirth: idCard.dateOfBirth,
    Nationality: idCard.nationality,
    CountryAndPlaceOfBirth: idCard.countryOfBirth && idCard.cityOfBirth,
    IdCardNumber: idCard.number,
    // Germany asks for neither.
    ...(country !== 'DE' && {
      IdExpiryDate: idCard.expiryDate && isValidOn(day, idCard.expiryDate),
      IdImages: idCard.front !== null,
    }),
    ValidWorkPermitIfRequired: isHeld(workPermit),
    ValidResidencePermitIfRequired: isHeld(residencePermit),
    ...(country === 'NL' && { BsnDeclarationRequired: bsn.isValidated || bsn.front }),
  };
}

type CustomerDemands = Demands<ApiCustomerProfileRequirementKey>;

const toPay = ({ paymentType }: CustomerDossier): CustomerDemands => ({
  PaymentMethod: paymentType?.mandate,
  PaymentMethodSigned: paymentType?.mandate?.status === 'Active',
});

/** Temps need a job sheet. While it is checked there is nothing to do, then the company signs it. */
function toEmploy(company: CustomerDemands, { company: { subfunctions } }: Customer): ApiIntentionStatus {
  const isApproved = subfunctions.some(({ state }) => state === 'A');
  const isSigned = subfunctions.some(({ signedOn }) => signedOn);
  return compare(
    { ...company, Subfunctions: subfunctions.length, SubfunctionsSigned: !isApproved || isSigned },
    { SubfunctionsApproved: isApproved },
  );
}

function ofCustomer(
  { firstName, lastName, email, phone, country, company }: Customer,
  { openingHours }: CustomerDossier,
): CustomerDemands {
  const { legalName, name, vatNumber, enterpriseNumber } = company;
  return {
    FirstAndLastName: firstName && lastName,
    ValidatedEmailAddress: email,
    ValidatedPhoneNumber: phone,
    CieName: legalName,
    CommercialName: name,
    // Belgium goes by the VAT number alone, the others by that of their register.
    ...(country === 'BE' ? { VatNumber: vatNumber } : { EnterpriseNumber: enterpriseNumber }),
    OfficialLocation: officeOf(company).street,
    ...(country === 'FR' && { OpeningHours: Object.values(openingHours).some(Boolean) }),
  };
}
