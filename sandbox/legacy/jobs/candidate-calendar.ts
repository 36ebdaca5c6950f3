import { parseApiDate } from '#core/common/dates/dates';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import type { CompanySubfunction } from '#sandbox/world/companies';
import { isAccepted, termsOf, type Negotiation } from '#sandbox/world/jobs';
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
  infodoc_get: (asked: OfCompany, call) => {
    const { id } = sheetFor(asked, call);
    return { result: { id, type: 'subfunction', url: call.file(`documents/Information-${id}.pdf`) } };
  },
  signinformationdocument: (asked: OfCompany, call) => {
    call.world.dossiers.candidate(call.candidate.id).signedSheets.add(sheetFor(asked, call).id);
  },
};

interface OfCompany {
  readonly customerId: number;
  readonly subfunctionId: number;
}

/** The company's description of this kind of work. */
function sheetFor({ customerId, subfunctionId }: OfCompany, { world }: Call): CompanySubfunction {
  const { subfunctions } = world.customer(customerId).company;
  const found = subfunctions.find(({ subfunction }) => subfunction.id === Number(subfunctionId));
  if (!found) throw new Refusal('trouble.gone');
  return found;
}

const planned = ({ candidate, world }: Call) => world.jobs.ofCandidate(candidate).filter(isAccepted);
