/*
 * Defines the words used around vacancies: their status, how candidates stand towards them, and
 * levels and kinds of skills, equipment and vehicles. The sets are independent and some share
 * words, so a value has a clear meaning only together with the field that holds it. Each object
 * gives the strings at run time, and the type of the same name limits variables to them.
 */
import type { ValueOf } from '#core/common/values/value-of';

export const ApiApplicationStatus = {
  Interested: 'Interested',
  NotInterested: 'NotInterested',
  Offered: 'Offered',
  FasterCandidateFeedback: 'FasterCandidateFeedback',
  Rejected: 'Rejected',
  NotChosen: 'NotChosen',
} as const;
export type ApiApplicationStatus = ValueOf<typeof ApiApplicationStatus>;

/** Kinds of vacancies that candidates are invited to. */
export const CandidateInviteVacancyType = {
  FixedFreelance: 'FixedFreelance',
  FixedInterim: 'FixedInterim',
  AvailabilityInterim: 'AvailabilityInterim',
  JobDay: 'JobDay',
} as const;
export type CandidateInviteVacancyType = ValueOf<typeof CandidateInviteVacancyType>;

export const ApiVacancyStatus = {
  Searching: 'Searching',
  NotSearching: 'NotSearching',
  Filled: 'Filled',
  Deleted: 'Deleted',
  Expired: 'Expired',
} as const;
export type ApiVacancyStatus = ValueOf<typeof ApiVacancyStatus>;

/**
 * Differs from ApiVacancyStatus in one word: "Closed" stands in place of "Deleted", so a test for
 * one misses the other.
 */
export const ApiVacancyStatusFR = {
  Searching: 'Searching',
  NotSearching: 'NotSearching',
  Filled: 'Filled',
  Closed: 'Closed',
  Expired: 'Expired',
} as const;
export type ApiVacancyStatusFR = ValueOf<typeof ApiVacancyStatusFR>;

/**
 * Interest is spelled "InterestedInVacancy" here but "Interested" in ApiApplicationStatus, while
 * Offered, Rejected and NotChosen agree. ExpiredByFcf has the value "ExpiredByFCF", with capitals
 * at the end.
 */
export const ApiVacancyCandidateStatus = {
  InterestedInVacancy: 'InterestedInVacancy',
  NotInterestedInVacancy: 'NotInterestedInVacancy',
  Rejected: 'Rejected',
  Offered: 'Offered',
  ExpiredByFcf: 'ExpiredByFCF',
  InstantContract: 'InstantContract',
  NotChosen: 'NotChosen',
  Revoked: 'Revoked',
} as const;
export type ApiVacancyCandidateStatus = ValueOf<typeof ApiVacancyCandidateStatus>;

/**
 * "None" is a non-empty string and so truthy: compare with None instead of testing whether there
 * is a value.
 */
export const ApiInstantContractType = {
  Speed: 'Speed',
  Quality: 'Quality',
  None: 'None',
} as const;
export type ApiInstantContractType = ValueOf<typeof ApiInstantContractType>;

/** The tool a vacancy was made with. Tools of other makers have texts of their own. */
export const ApiJobTool = {
  None: 'None',
  Planning: 'Planning',
  Owr: 'Owr',
  Desktop: 'Desktop',
} as const;
export type ApiJobTool = ValueOf<typeof ApiJobTool>;

/**
 * The words carry no rank: compared as text, "Expert" comes before "Intermediate".
 */
export const ApiSkillLevel = {
  Beginner: 'Beginner',
  Intermediate: 'Intermediate',
  Expert: 'Expert',
} as const;
export type ApiSkillLevel = ValueOf<typeof ApiSkillLevel>;

export const ApiEquipmentType = {
  Laptop: 'Laptop',
  Tablet: 'Tablet',
  Camera: 'Camera',
  VideoCamera: 'VideoCamera',
  SafetyShoes: 'SafetyShoes',
  Headset: 'Headset',
} as const;
export type ApiEquipmentType = ValueOf<typeof ApiEquipmentType>;

export const ApiVehicleType = {
  Car: 'Car',
  Motor: 'Motor',
  Bike: 'Bike',
  Scooter: 'Scooter',
} as const;
export type ApiVehicleType = ValueOf<typeof ApiVehicleType>;
