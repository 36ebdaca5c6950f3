import { addDays, format } from 'date-fns';
import { parseApiDate } from '../../src/app/core/common/dates';
import { HireStatus } from '../../src/app/core/common/hire-status';
import type { ShiftScore } from '../../src/app/domain/jobs/hours-to-confirm';
import { fullName } from '../world/candidate-dossier';
import { price } from '../world/pay';
import type { Area } from './area';
import { hireOf, rated } from './jobs/customer-hours';
import { toPerson } from './jobs/managed-job';
import { ownNegotiation } from './jobs/own';

const noScore: ShiftScore = { score1: 0, score2: 0, score3: 0, score4: 0, score5: 0, score: 0, feedback: '' };

/** What is left of worked hours: the opinions of both sides, and the bill. */
export const customerReviews: Area = {
  getmyreviews: (_, call) =>
    call.world.jobs.ofCustomer(call.customer).flatMap(({ job, shift, candidate, hire }) =>
      hire?.byCandidate
        ? {
            functionname: call.say(job.subfunction.name),
            shiftdate: shift.at,
            score: hire.byCandidate.score,
            feedback: hire.byCandidate.feedback,
            candidatename: fullName(candidate),
            aboutpicturl: toPerson(candidate, job.customer, call).aboutpicturl,
          }
        : [],
    ),
  getpendingreviews: (_, call) => ({
    pendingReviews: call.world.jobs
      .ofCustomer(call.customer)
      .filter(({ hire }) => hire?.status === HireStatus.ConfirmedByCustomer && !hire.byCustomer)
      .map(({ id, job, shift, candidate }) => {
        const { firstname, lastname, callingname, aboutpicturl, type } = toPerson(candidate, job.customer, call);
        return {
          ...noScore,
          id,
          candidate: candidate.id,
          negotiation: id,
          at: shift.at,
          functionname: call.say(job.subfunction.name),
          ...{ firstname, lastname, callingname, aboutpicturl, type },
        };
      }),
  }),
  updatependingreview: ({ score, nego }: { score: ShiftScore; nego: number }, call) => {
    hireOf(ownNegotiation(nego, call)).byCustomer = rated(score);
  },

  /** Payment is due two weeks after the work. */
  invoices: (_, call) => ({
    invoices: call.world.jobs
      .ofCustomer(call.customer)
      .filter(({ job, hire }) => job.contract === 'Interim' && hire?.status === HireStatus.ConfirmedByCustomer)
      .map(({ id, job, shift, hire }) => ({
        invoicetype: 'Invoice',
        externalinvoicenumber: String(id),
        remainingamount: price(job, { ...shift, parts: hire?.worked ?? shift.parts }),
        duedate: format(addDays(parseApiDate(shift.at), 14), 'yyyy-MM-dd'),
        invoicehash: id.toString(36),
      })),
  }),
};
