import { parseApiDate } from '../../../src/app/core/common/dates';
import type { Call } from '../../call';
import { isAccepted, termsOf, type Negotiation } from '../../world/jobs';
import type { Area } from '../area';
import { toCandidateShift } from './candidate-job';

/** The candidate's own months and weeks. */
export const candidateCalendar: Area = {
  shiftsoverview: ({ year, month }: { year: number; month: number }, call) => {
    const isInMonth = (nego: Negotiation) => {
      const date = parseApiDate(termsOf(nego).at);
      return date.getFullYear() === year && date.getMonth() === month;
    };
    return {
      shifts: planned(call)
        .filter(isInMonth)
        .map((nego) => ({ date: termsOf(nego).at, status: nego.status })),
    };
  },
  hiresbydate: ({ from, to }: { from: string; to: string }, call) => {
    const [first, last] = [from, to].map((date) => parseApiDate(date));
    const hires = planned(call).filter((nego) => {
      const at = parseApiDate(termsOf(nego).at);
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
