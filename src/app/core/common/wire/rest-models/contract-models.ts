/*
 * Holds the words that the REST road uses for contracts, statutes, contract days and reasons for
 * not working. Flat objects come with a union type of the same name, while the Model objects group
 * such sets under names ending in Enum. Where a model needs the statutes or reasons, it points to
 * the flat object, so a word added there shows up in the model too. StatuteTarget is imported as a
 * value, because the legacy model holds that object at run time.
 */
import { StatuteTarget } from '#core/common/work/job-kinds';
import type { ValueOf } from '#core/common/values/value-of';

export const ApiContractType = {
  FixedInterim: 'FixedInterim',
  BlanketInterim: 'BlanketInterim',
  AvailabilityInterim: 'AvailabilityInterim',
  FixedFreelance: 'FixedFreelance',
  BlanketStableFreelance: 'BlanketStableFreelance',
  BlanketUnstableFreelance: 'BlanketUnstableFreelance',
  FlexibleFreelance: 'FlexibleFreelance',
  Volunteer: 'Volunteer',
  LegacyFixedInterim: 'LegacyFixedInterim',
  LegacyBlanketInterim: 'LegacyBlanketInterim',
  LegacyAvailabilityVacancy: 'LegacyAvailabilityVacancy',
  LegacyJobDay: 'LegacyJobDay',
} as const;
export type ApiContractType = ValueOf<typeof ApiContractType>;

/**
 * CandidateStatute has the same member names with one-letter values: Student is "Student" here and
 * "S" there, so the two never compare equal without a mapping.
 */
export const ApiStatute = {
  Normal: 'Normal',
  Student: 'Student',
  Flex: 'Flex',
  Employee: 'Employee',
  StudentNoHours: 'StudentNoHours',
  FlexNoAgree: 'FlexNoAgree',
  StudentHoursNoMed: 'StudentHoursNoMed',
  StudentNoHoursNoMed: 'StudentNoHoursNoMed',
  WorkStudent: 'WorkStudent',
} as const;
export type ApiStatute = ValueOf<typeof ApiStatute>;

export const ApiNotWorkedReason = {
  Unknown: 'Unknown',
  Ill: 'Ill',
  Legal: 'Legal',
  MutualConsent: 'MutualConsent',
  Other: 'Other',
  FailedIdValidation: 'FailedIdValidation',
  CandidateDisallowed: 'CandidateDisallowed',
  InvalidSiret: 'InvalidSiret',
} as const;
export type ApiNotWorkedReason = ValueOf<typeof ApiNotWorkedReason>;

export const ApiStatuteModel = { StatuteEnum: ApiStatute } as const;
/**
 * Three models share this one reason object under two property names: WhyEnum here and for
 * contract days, ReasonEnum for timesheets.
 */
export const ApiWhyModel = { WhyEnum: ApiNotWorkedReason } as const;
export const ApiContractDayNotWorkedModel = { WhyEnum: ApiNotWorkedReason } as const;
export const ApiTimesheetNotWorkedModel = { ReasonEnum: ApiNotWorkedReason } as const;

export const ApiContractDayModel = {
  StatusEnum: {
    Open: 'Open',
    Planned: 'Planned',
    Worked: 'Worked',
    NotWorked: 'NotWorked',
  },
} as const;

/**
 * The members of StatusEnum are named as in HireStatus, and those of NegotiationStatusEnum as in
 * NegoStatus, except that Revoked has no word here. Mind the mirrored names: one set has
 * RequestChange, the other ChangeRequest. "Ill" and "LegallyAbsent" occur in both, so such a word
 * needs the field it came from.
 */
export const ApiLegacyFixedInterimContractModel = {
  StatusEnum: {
    GrossBlocked: 'GrossBlocked',
    ClockedIn: 'ClockedIn',
    ClockedOut: 'ClockedOut',
    ConfirmedByCustomer: 'ConfirmedByCustomer',
    ConfirmedByCandidate: 'ConfirmedByCandidate',
    Refused: 'Refused',
    PaidAndRefused: 'PaidAndRefused',
    NotPaid: 'NotPaid',
    Paid: 'Paid',
    Absent: 'Absent',
    Ill: 'Ill',
    LegallyAbsent: 'LegallyAbsent',
    RequestChange: 'RequestChange',
    RequestCancel: 'RequestCancel',
    CancelledByCustomer: 'CancelledByCustomer',
    CancelledByCandidate: 'CancelledByCandidate',
  },
  EmploymentStatusEnum: {
    Done: 'Done',
    Failed: 'Failed',
    Manual: 'Manual',
    NeedsManualInput: 'NeedsManualInput',
    ToBeSent: 'ToBeSent',
    DimonaWarning: 'DimonaWarning',
  },
  StatuteEnum: ApiStatute,
  NegotiationStatusEnum: {
    Offered: 'Offered',
    Rejected: 'Rejected',
    CancelledByCustomer: 'CancelledByCustomer',
    ChangeRequest: 'ChangeRequest',
    CancelRequest: 'CancelRequest',
    Frozen: 'Frozen',
    Blocked: 'Blocked',
    Interested: 'Interested',
    NotInterested: 'NotInterested',
    TooLate: 'TooLate',
    Accepted: 'Accepted',
    Declined: 'Declined',
    CancelledByCandidate: 'CancelledByCandidate',
    Ill: 'Ill',
    LegallyAbsent: 'LegallyAbsent',
    AutoClosed: 'AutoClosed',
  },
  ContractTypeEnum: {
    LegacyFixedInterim: 'LegacyFixedInterim',
  },
  TargetEnum: StatuteTarget,
} as const;
