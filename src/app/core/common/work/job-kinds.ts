import type { ValueOf } from '../values/value-of';

export const JobType = {
  Availability: 'A',
  AvailabilityWithHours: 'B',
  Normal: 'N',
  Jobday: 'D',
} as const;
export type JobType = ValueOf<typeof JobType>;

/** An ordinary job or an availability request. */
export const JobKind = {
  normal: 'N',
  availability: 'A',
} as const;
export type JobKind = ValueOf<typeof JobKind>;

/** The kind of worker a job is for. */
export const JobTarget = {
  Normal: 'N',
  Student: 'S',
  Volunteer: 'V',
  Employee: 'E',
} as const;
export type JobTarget = ValueOf<typeof JobTarget>;

/** The tool a job was made with. `PartnerB` and `PartnerS` are planning tools of other makers. */
export const JobTool = {
  None: 'N',
  PartnerB: 'B',
  Planning: 'P',
  Owr: 'O',
  PartnerS: 'S',
  Desktop: 'D',
} as const;
export type JobTool = ValueOf<typeof JobTool>;

export const InstantContractType = {
  Speed: 'S',
  Quality: 'Q',
  None: 'N',
} as const;
export type InstantContractType = ValueOf<typeof InstantContractType>;

export const CompanyClothes = {
  CustomerProvidesClothing: 'Y',
  CandidateProvidesClothing: 'E',
  NoneProvided: 'N',
  NoneRequired: 'X',
} as const;
export type CompanyClothes = ValueOf<typeof CompanyClothes>;

export const Collar = {
  White: 'W',
  Blue: 'B',
  Any: '*',
} as const;
export type Collar = ValueOf<typeof Collar>;

export const LevelRequirementType = {
  Beginner: 'B',
  Intermediate: 'I',
  Expert: 'E',
} as const;
export type LevelRequirementType = ValueOf<typeof LevelRequirementType>;

export const VehicleType = {
  Car: 'C',
  Motor: 'M',
  Bike: 'B',
  Scooter: 'S',
} as const;
export type VehicleType = ValueOf<typeof VehicleType>;

export const EquipmentType = {
  Laptop: 'L',
  Tablet: 'T',
  Camera: 'C',
  VideoCamera: 'V',
  SafetyShoes: 'S',
  Headset: 'H',
} as const;
export type EquipmentType = ValueOf<typeof EquipmentType>;

/** What an entry in the answer of a job validation is about. */
export const JobValidationType = {
  Job: 'job',
  Shift: 'shift',
  Candidate: 'cand',
  Success: 'success',
  Discount: 'discount',
} as const;
export type JobValidationType = ValueOf<typeof JobValidationType>;

/** The same for the second version of the validation, which spells "candidate" in full. */
export const JobValidationTypeV2 = {
  Job: 'job',
  Shift: 'shift',
  Candidate: 'candidate',
  Discount: 'discount',
  CandidateShift: 'candidateshift',
} as const;
export type JobValidationTypeV2 = ValueOf<typeof JobValidationTypeV2>;

export const EviToolEmploymentType = {
  Contract: 'contract',
  Cancel: 'cancel',
} as const;
export type EviToolEmploymentType = ValueOf<typeof EviToolEmploymentType>;
/** The kind of worker a job is for, on the REST road. */
export const StatuteTarget = {
  Normal: 'Normal',
  Student: 'Student',
  Volunteer: 'Volunteer',
  Employee: 'Employee',
} as const;
export type StatuteTarget = ValueOf<typeof StatuteTarget>;
