import type { ValueOf } from '#core/common/values/value-of';
import type { CandidateWorklog } from '../services/register-item';

export const CandidateWorklogState = {
  nationality: 'nationality',
  worklog: 'worklog',
  intention: 'intention',
} as const;
export type CandidateWorklogState = ValueOf<typeof CandidateWorklogState>;

export interface WorklogAnswers {
  readonly nationality?: { readonly code: string; readonly name: string; readonly eea: boolean };
  readonly brellixOnlyEmployer?: boolean;
  readonly amountWorked: number;
  /** To work more than a student may. */
  readonly intention?: boolean;
  readonly amountWorkPlannedNextWeek: number;
}

/** More half days than a year has. */
const limit = 732;

/** What follows from the answers at one of the form's questions. The EEA's own people count days, others half days. */
export function judgeWorklog(answers: WorklogAnswers, state: CandidateWorklogState) {
  const { nationality, brellixOnlyEmployer, amountWorked, intention } = answers;
  const isEea = !!nationality?.eea;
  const worksElsewhere = brellixOnlyEmployer === false;
  const hasReachedThreshold = worksElsewhere && amountWorked >= (isEea ? 70 : 240);
  const isAboveThreshold =
    (state === CandidateWorklogState.worklog && hasReachedThreshold) ||
    (state === CandidateWorklogState.intention && intention === true);
  return {
    isEea,
    worksElsewhere,
    hasReachedThreshold,
    isAmountTooHigh: amountWorked > limit,
    asksPlannedHours: isEea && worksElsewhere && isAboveThreshold,
    showWarning: !!nationality && !isEea && isAboveThreshold,
    isValid: {
      nationality: !!nationality,
      worklog: brellixOnlyEmployer !== undefined && !(worksElsewhere && amountWorked > limit),
      intention: intention !== undefined,
    }[state],
  };
}

export function toWorklog(answers: WorklogAnswers, state: CandidateWorklogState): CandidateWorklog {
  const { worksElsewhere, asksPlannedHours } = judgeWorklog(answers, state);
  return {
    nationality: answers.nationality?.code,
    // Who has reached the threshold is not asked any more.
    intention: state === CandidateWorklogState.intention ? answers.intention : true,
    isBrellixOnlyEmployer: answers.brellixOnlyEmployer === true,
    ...(worksElsewhere && { counterOthers: answers.amountWorked }),
    ...(asksPlannedHours && { hoursPlannedNextWeek: answers.amountWorkPlannedNextWeek }),
  };
}
