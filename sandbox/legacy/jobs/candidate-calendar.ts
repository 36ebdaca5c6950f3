import { parseApiDate } from '../../../src/app/core/common/dates';
import { isAccepted, type Negotiation } from '../../world/jobs';
import type { Call } from '../../call';
import type { Area } from '../area';
import { toCandidateShift } from './candidate-job';

/** The candidate's own months and weeks. */
export const candidateCalendar: Area = {
  shiftsoverview: ({ year, month }: { year: number; month: number }, call) => {
    const isInMonth = ({ shift }: Negotiation) => {
      const date = parseApiDate(shift.at);
      return date.getFullYear() === year && date.getMonth() === month;
    };
    return {
      shifts: planned(call)
        .filter(isInMonth)
        .map(({ shift, status }) => ({ date: shift.at, status })),
    };
  },
  hiresbydate: ({ from, to }: { from: string; to: string }, call) => {
    const [first, last] = [from, to].map((date) => parseApiDate(date));
    const hires = planned(call).filter(({ shift }) => {
      const at = parseApiDate(shift.at);
      return first <= at && at <= last;
    });
    return { results: hires.map((nego) => toCandidateShift(nego, call)) };
  },
  infodoc_get: ({ subfunctionId }: { subfunctionId: number }, call) => ({
    result: { id: subfunctionId, type: 'subfunction', url: call.file(`documents/Information-${subfunctionId}.pdf`) },
  }),
  signinformationdocument: () => {},
};

const planned = ({ candidate, world }: Call) => world.jobs.ofCandidate(candidate).filter(isAccepted);
