import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import type { JobHeaderViewModel } from './job-view-models';

/** How many others want the job, and how many places are left: told only while it should hurry people. */
export function crowdOf({
  status,
  shifts,
}: Pick<CandidateJobDetails, 'status' | 'shifts'>): Pick<JobHeaderViewModel, 'openPositions' | 'totalInterested'> {
  const sum = (count: (shift: (typeof shifts)[number]) => number) =>
    shifts.reduce((total, shift) => total + count(shift), 0);
  const required = sum((shift) => shift.required);
  const open = required - sum((shift) => shift.accepted);
  const maxOpen = Math.max(0, ...shifts.map((shift) => shift.required - shift.accepted));
  const interest = shifts.length ? sum(({ interested }) => interested) / shifts.length : 0;
  return {
    openPositions: !status && maxOpen > 1 && open < required / 2 ? maxOpen : undefined,
    totalInterested: {
      isShown: !status && interest > 4,
      /** Those of the day that most people want: some may want several. */
      peopleLooking: Math.max(0, ...shifts.map(({ interested }) => interested)),
    },
  };
}
