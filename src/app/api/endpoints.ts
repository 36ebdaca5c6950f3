/*
 * Flattens the endpoint groups into a single object keyed by operation name, and derives a type
 * from it. The groups with no country suffix are mostly spread first and the FR, BE, NL and DE
 * ones after them. Order matters where two groups share a key: the later spread silently replaces
 * the earlier one, and the compiler does not object. Services such as ReferencesDEApi import their
 * groups straight from the endpoint files, so a group added here does not reach a service, nor
 * does one added to a service show up here.
 */
import { autoBackupBE } from './endpoints/auto-backup-be';
import { autoBackupFR } from './endpoints/auto-backup-fr';
import { blanketContracts } from './endpoints/blanket-contracts';
import { blanketContractsBE } from './endpoints/blanket-contracts-be';
import { blanketContractsFR } from './endpoints/blanket-contracts-fr';
import {
  blanketStableFreelanceContractsFR,
  blanketStableFreelanceVacanciesFR,
  blanketUnstableFreelanceContractsFR,
  blanketUnstableFreelanceVacanciesFR,
} from './endpoints/blanket-freelance-fr';
import { blanketVacancies } from './endpoints/blanket-vacancies';
import { blanketVacanciesBE } from './endpoints/blanket-vacancies-be';
import { blanketVacanciesFR } from './endpoints/blanket-vacancies-fr';
import { candidateIdCard } from './endpoints/candidate-id-card';
import { candidatePermits } from './endpoints/candidate-permits';
import { candidateReviews } from './endpoints/candidate-reviews';
import { candidates } from './endpoints/candidates';
import { candidatesBE } from './endpoints/candidates-be';
import { candidatesDE } from './endpoints/candidates-de';
import { candidatesFR } from './endpoints/candidates-fr';
import { candidatesNL } from './endpoints/candidates-nl';
import { contracts } from './endpoints/contracts';
import { contractsBE } from './endpoints/contracts-be';
import { contractPlanning, contractSettings, customerContractSettings } from './endpoints/contracts-by-country';
import { contractsFR } from './endpoints/contracts-fr';
import { customerDrafts } from './endpoints/customer-drafts';
import { customers } from './endpoints/customers';
import { customersBE } from './endpoints/customers-be';
import { customerProfile, customerRecords } from './endpoints/customers-by-country';
import { contractsDE, customersDE } from './endpoints/customers-de';
import { customersFR } from './endpoints/customers-fr';
import { contractsNL, customersNL } from './endpoints/customers-nl';
import { finance } from './endpoints/finance';
import { financeBE, pricingBE, revenueShareBE } from './endpoints/finance-be';
import { financeFR, pricingFR } from './endpoints/finance-fr';
import { fixedFreelanceContractsFR, fixedFreelanceVacanciesFR } from './endpoints/fixed-freelance-fr';
import { geoLocation } from './endpoints/geolocation';
import { boomiIntegration } from './endpoints/integrations';
import { ffaIntegrationFR } from './endpoints/integrations-fr';
import {
  availabilityInviteDetails,
  availabilityInvites,
  interimVacancies,
  interimVacancyDetails,
} from './endpoints/interim-invites';
import { legalValidations } from './endpoints/legal-validations';
import { marketingPromos } from './endpoints/marketing-promos';
import { fixedFreelanceOffers, fixedInterimOfferDetails, fixedInterimOffers } from './endpoints/offers';
import { freelanceSubfunctions, references } from './endpoints/references';
import { referencesFR } from './endpoints/references-fr';
import { authentication, lokaliseWebhook, systemMessages, systemStatus, translations } from './endpoints/system';
import { testingBE } from './endpoints/testing-be';
import { testingFR } from './endpoints/testing-fr';
import { testingNL } from './endpoints/testing-nl';
import { timesheets, timesheetsPricing } from './endpoints/timesheets';
import { adminUsers, users, usersRegistration } from './endpoints/users';
import { invitesAndApplications, vacancies, vacancyTemplates } from './endpoints/vacancies';
import {
  availabilityInviteDetailsBE,
  fixedInterimOfferDetailsBE,
  interimVacancyDetailsBE,
  vacanciesBE,
} from './endpoints/vacancies-be';
import { vacanciesFR } from './endpoints/vacancies-fr';

/** Every operation of the backend, whichever packages offer it. */
export const endpoints = {
  ...candidates,
  ...customers,
  ...references,
  ...adminUsers,
  ...usersRegistration,
  ...users,
  ...availabilityInvites,
  ...blanketContracts,
  ...blanketVacancies,
  ...contracts,
  ...customerDrafts,
  ...finance,
  ...fixedFreelanceOffers,
  ...fixedInterimOffers,
  ...interimVacancies,
  ...geoLocation,
  ...boomiIntegration,
  ...legalValidations,
  ...marketingPromos,
  ...timesheetsPricing,
  ...candidateReviews,
  ...systemStatus,
  ...translations,
  ...timesheets,
  ...vacancies,
  ...authentication,
  ...lokaliseWebhook,
  ...systemMessages,
  ...candidatePermits,
  ...candidateIdCard,
  ...contractPlanning,
  ...contractSettings,
  ...customerRecords,
  ...customerProfile,
  ...availabilityInviteDetails,
  ...interimVacancyDetails,
  ...fixedInterimOfferDetails,
  ...invitesAndApplications,
  ...vacancyTemplates,
  ...freelanceSubfunctions,
  ...autoBackupFR,
  ...blanketContractsFR,
  ...blanketVacanciesFR,
  ...blanketStableFreelanceContractsFR,
  ...blanketStableFreelanceVacanciesFR,
  ...blanketUnstableFreelanceContractsFR,
  ...blanketUnstableFreelanceVacanciesFR,
  ...candidatesFR,
  ...contractsFR,
  ...customersFR,
  ...financeFR,
  ...pricingFR,
  ...fixedFreelanceContractsFR,
  ...fixedFreelanceVacanciesFR,
  ...ffaIntegrationFR,
  ...referencesFR,
  ...testingFR,
  ...vacanciesFR,
  ...autoBackupBE,
  ...blanketContractsBE,
  ...blanketVacanciesBE,
  ...candidatesBE,
  ...contractsBE,
  ...customersBE,
  ...financeBE,
  ...pricingBE,
  ...revenueShareBE,
  ...availabilityInviteDetailsBE,
  ...interimVacancyDetailsBE,
  ...fixedInterimOfferDetailsBE,
  ...testingBE,
  ...vacanciesBE,
  ...customerContractSettings,
  ...candidatesNL,
  ...contractsNL,
  ...customersNL,
  ...testingNL,
  ...candidatesDE,
  ...contractsDE,
  ...customersDE,
};

/**
 * Taken from the object itself, so an operation added to a group that is already spread appears
 * here without a second edit, while a new group has to be imported and spread first. The keys are
 * operation names, not group names: candidateAutoBackupContractsBEGet is a key, autoBackupBE is
 * not. Where two groups share a name, the type follows the later spread, just as the value does.
 * Renaming an operation in its own file therefore changes this type too, and code that looks up
 * the old name stops compiling.
 */
export type Endpoints = typeof endpoints;
