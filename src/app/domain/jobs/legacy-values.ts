import { NegoStatus } from '#core/common/work/nego-status';
import { CandHighlightType, CandidateStatute } from '#core/common/work/candidate-kinds';
import { CandidateType } from '#core/common/work/candidate-type';
import { InstantContractType } from '#core/common/work/job-kinds';
import { ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import {
  ApiApplicationStatus,
  ApiInstantContractType,
  ApiVacancyCandidateStatus,
  ApiVacancyStatusFR,
} from '#core/common/wire/rest-models/vacancy-models';
import { ShiftStatus } from '#core/common/work/shift-status';

/** The letters of the legacy road for the words of the REST road, so that screens need only one shape of a job. */
const letters =
  <Letter>(table: Readonly<Record<string, Letter>>, other: Letter) =>
  (word: string | null | undefined): Letter =>
    (word && Object.hasOwn(table, word) && table[word]) || other;

/** Of an application, a contract, or the reason for which nobody works under one. */
export const getLegacyCandidateStatus = letters<NegoStatus>(
  {
    [ApiVacancyCandidateStatus.NotInterestedInVacancy]: NegoStatus.NotInterested,
    [ApiApplicationStatus.NotInterested]: NegoStatus.NotInterested,
    [ApiVacancyCandidateStatus.InstantContract]: NegoStatus.Blocked,
    [ApiVacancyCandidateStatus.Offered]: NegoStatus.Offered,
    [ApiVacancyCandidateStatus.Rejected]: NegoStatus.Rejected,
    CancelByCustomer: NegoStatus.CancelledByCustomer,
    [ApiVacancyCandidateStatus.ExpiredByFcf]: NegoStatus.TooLate,
    Expired: NegoStatus.TooLate,
    Declined: NegoStatus.Declined,
    CancelByCandidate: NegoStatus.CancelledByCandidate,
    [ApiVacancyCandidateStatus.NotChosen]: NegoStatus.Blocked,
    Accepted: NegoStatus.Accepted,
    [ApiVacancyCandidateStatus.Revoked]: NegoStatus.Revoked,
  },
  NegoStatus.Interested,
);

export const getLegacystatute = letters<CandidateStatute>(
  {
    Flex: CandidateStatute.Flex,
    Normal: CandidateStatute.Normal,
    FlexNoAgree: CandidateStatute.FlexNoAgree,
    Student: CandidateStatute.Student,
    Employee: CandidateStatute.Employee,
    WorkStudent: CandidateStatute.WorkStudent,
    StudentHoursNoMed: CandidateStatute.StudentHoursNoMed,
    StudentNoHours: CandidateStatute.StudentNoHours,
    StudentNoHoursNoMed: CandidateStatute.StudentNoHoursNoMed,
  },
  CandidateStatute.Normal,
);

export const getLegacyCandidateType = letters<CandidateType>(
  {
    [ApiPoolMemberType.Employee]: CandidateType.Employee,
    [ApiPoolMemberType.Favorite]: CandidateType.Favorite,
    [ApiPoolMemberType.Payroll]: CandidateType.Payroll,
  },
  CandidateType.None,
);

export const getLegacyVacancyStatus = letters<ShiftStatus>(
  {
    [ApiVacancyStatusFR.Filled]: ShiftStatus.Filled,
    [ApiVacancyStatusFR.Closed]: ShiftStatus.Closed,
    [ApiVacancyStatusFR.Expired]: ShiftStatus.Deleted,
    [ApiVacancyStatusFR.NotSearching]: ShiftStatus.NotSearching,
  },
  ShiftStatus.Searching,
);

export const getLegacyInstantContractType = letters<InstantContractType>(
  {
    [ApiInstantContractType.Speed]: InstantContractType.Speed,
    [ApiInstantContractType.Quality]: InstantContractType.Quality,
  },
  InstantContractType.None,
);

export const mapFromApplicationMatchLevelToVacancyApplicationMatchLevel = letters<CandHighlightType>(
  { Elite: CandHighlightType.Elite, TopMatch: CandHighlightType.TopMatch, EITI: CandHighlightType.Eiti },
  CandHighlightType.Normal,
);
