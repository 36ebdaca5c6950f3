import { NegoStatus } from '#core/common/work/nego-status';
import type { Meeting } from './meetings';
import type { Words } from './places';
import { tell } from './work/notices';
import type { World } from './world';

/** What candidates say: a title and a text, joined by a colon. */
const reason: Words = {
  en: 'No transport:My car is at the garage until Friday.',
  nl: 'Geen vervoer:Mijn auto staat tot vrijdag in de garage.',
  fr: 'Pas de transport:Ma voiture est au garage jusqu’à vendredi.',
  de: 'Keine Fahrgelegenheit:Mein Auto ist bis Freitag in der Werkstatt.',
};

/** Each customer has met one applicant and hears that another one can't come. */
export function firstMeetings(world: World): void {
  for (const customer of world.customers) {
    const applicants = world.jobs.ofCustomer(customer).filter(({ status }) => status === NegoStatus.Interested);
    const plans: Pick<Meeting, 'at' | 'status' | 'reason'>[] = [
      { at: world.clock.day(-1), status: 'A' },
      { at: world.clock.day(2), status: 'D', reason: reason[customer.language] },
    ];
    plans.slice(0, applicants.length).forEach((plan, index) => {
      const { job, candidate } = applicants[index];
      const meeting: Meeting = {
        id: world.newId(),
        job,
        candidate,
        address: job.address,
        // Between the shifts of that day.
        start: 14 * 60,
        end: 14 * 60 + 30,
        feedback: '',
        ratings: { rating2: 0, rating3: 0, rating4: 0, rating5: 0 },
        ...plan,
      };
      world.jobs.meetings.push(meeting);
      // The customer has seen it and still has to answer.
      if (plan.status === 'D') tell(world, customer, 'MeetingInvitationDeclined', meeting).seen = true;
    });
  }
}
