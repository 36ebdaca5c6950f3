import type { Sandbox } from '#sandbox/sandbox';
import { fullName } from '#sandbox/world/candidate-dossier';
import { termsOf, type Negotiation } from '#sandbox/world/jobs';
import { isHired } from '#sandbox/world/work/days';
import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { catalogue } from './catalogue';

const sofie = { as: 'Sofie Claes' };
/** Twelve shifts on one day, and a job day today. */
const busyCustomer = { as: 'An Verhaeghe' };

const find = ({ world }: Sandbox, lastName: string, test: (nego: Negotiation) => boolean) =>
  world.jobs.negotiations.find((nego) => nego.job.customer.lastName === lastName && test(nego))!;
const ended = (sandbox: Sandbox, status: HireStatus) =>
  find(sandbox, 'Claes', ({ hire, job }) => hire?.status === status && job.type === JobType.Normal);

catalogue('Shift management', [
  {
    name: 'a day',
    ...sofie,
    at: 'customer/shift-manage',
    input: () => ({ date: '2026-03-08' }),
    shows: 'Stunden bestätigen',
  },
  { name: 'a full day', ...busyCustomer, at: 'customer/shift-manage?date=2026-03-11', shows: 'Kandidaten ansehen' },
  { name: 'a job day', ...busyCustomer, at: 'customer/shift-manage', shows: 'Jobtage' },
  { name: 'nothing on a day', ...sofie, at: 'customer/shift-manage?date=2026-01-01', shows: 'Nichts an diesem Tag' },
  {
    name: 'freelancers',
    as: 'Julien Mercier',
    at: 'customer/shift-manage?date=2026-03-10',
    shows: 'Angenommen',
  },
  {
    name: 'hours to confirm',
    ...sofie,
    at: 'customer/shift-manage/confirm-hours?negotiationId',
    input: (sandbox) => ({ negotiationId: ended(sandbox, HireStatus.ClockedOut).id }),
    shows: 'Hat gearbeitet',
  },
  {
    name: 'other hours and a tip',
    ...sofie,
    at: 'customer/shift-manage/confirm-hours?negotiationId',
    input: (sandbox) => ({ negotiationId: ended(sandbox, HireStatus.ClockedOut).id }),
    tap: ['Andere Zeiten', 'Trinkgeld geben'],
    shows: 'Wie viel möchten Sie geben?',
  },
  {
    name: 'somebody did not come',
    ...sofie,
    at: 'customer/shift-manage/confirm-hours?negotiationId',
    input: (sandbox) => ({ negotiationId: ended(sandbox, HireStatus.ClockedOut).id }),
    tap: ['Hat gearbeitet'],
    shows: 'Nicht gekommen',
  },
  {
    name: 'hours in the cold',
    ...busyCustomer,
    at: 'customer/shift-manage/confirm-hours?negotiationId',
    input: (sandbox) => {
      const nego = find(sandbox, 'Verhaeghe', ({ hire }) => hire?.status === HireStatus.ClockedOut);
      Object.assign(nego.job, { subfunction: { ...nego.job.subfunction, isCold: true } });
      return { negotiationId: nego.id, candidateName: fullName(nego.candidate) };
    },
    shows: 'Stunden in der Kälte',
  },
  {
    name: 'meals and kilometres',
    as: 'Nadia Fournier',
    at: 'customer/shift-manage/confirm-hours?negotiationId',
    input: (sandbox) => {
      const nego = find(sandbox, 'Fournier', ({ hire }) => hire?.status === HireStatus.ClockedOut);
      Object.assign(nego.job, { subfunction: { ...nego.job.subfunction, isOnTheRoad: true } });
      Object.assign(nego.job.customer.profile, { mealvouchermeals: 'Y', mealvoucheramount: 1 });
      return { negotiationId: nego.id, candidateName: fullName(nego.candidate) };
    },
    shows: 'Fahrten zur Baustelle (km)',
  },
  {
    name: 'stars before the end',
    ...sofie,
    at: 'customer/shift-manage/confirm-hours?negotiationId',
    input: (sandbox) => ({ negotiationId: ended(sandbox, HireStatus.ClockedOut).id }),
    tap: ['Bewertung aktualisieren', 'Weiter'],
    shows: 'Ihre Anmerkungen',
  },
  {
    name: 'whom to ask again',
    ...sofie,
    at: 'customer/shift-manage?date=2026-03-08',
    tap: [/^Verlängern/],
    shows: 'Wen möchten Sie noch einmal fragen?',
  },
  {
    name: 'whose hours to confirm',
    ...sofie,
    at: 'customer/shift-manage/candidates',
    input: ({ world }) => ({
      type: 'feedback',
      jobId: 1,
      candidates: world.candidates.slice(0, 3).map(({ id, firstName: firstname, lastName: lastname }, index) => {
        return { id, firstname, lastname, type: index ? 'N' : 'F', hirestatus: index ? 'O' : 'E' };
      }),
    }),
    shows: 'Wessen Stunden möchten Sie bestätigen?',
  },
  {
    name: 'a later end',
    ...sofie,
    at: 'customer/shift-manage',
    given: (sandbox) => {
      const nego = ended(sandbox, HireStatus.ClockedOut);
      nego.hire!.status = HireStatus.ClockedIn;
      nego.shift.nr = 1;
      Object.assign(nego.shift, { at: sandbox.clock.day(0), parts: [{ start: 720, stop: 1320 }] });
      nego.terms = { ...termsOf(nego), at: sandbox.clock.day(0), parts: nego.shift.parts };
    },
    tap: [/^Späteres Ende angeben/],
    shows: /Wer arbeitet länger|Neues Ende/,
  },
  {
    name: 'feedback of both',
    ...sofie,
    at: 'customer/shift-manage/feedback-overview?negotiation&candid&id&hirestatus',
    input: (sandbox) => {
      const { id, candidate, shift } = ended(sandbox, HireStatus.ConfirmedByCustomer);
      return { negotiation: id, candid: candidate.id, id: shift.id };
    },
    shows: 'Bewertung Ihres Unternehmens',
  },
  {
    name: 'who came to a job day',
    ...busyCustomer,
    at: 'customer/shift-manage/end-jobday?date&shift',
    input: (sandbox) => {
      const nego = find(sandbox, 'Verhaeghe', ({ job }) => job.type === JobType.Jobday);
      return { date: nego.shift.at, shift: nego.shift.id };
    },
    shows: 'Anwesend',
  },
  {
    name: 'shifts to call off',
    as: 'Julien Mercier',
    at: 'customer/shift-manage/cancel-employment-shifts?negotiationId',
    input: (sandbox) => {
      const isAhead = (nego: Negotiation) => isHired(nego) && !sandbox.world.jobs.isOver(termsOf(nego));
      const nego = find(sandbox, 'Mercier', (one) => isAhead(one) && one.job.contract === 'Interim');
      return { negotiationId: nego.id, candidateName: fullName(nego.candidate) };
    },
    shows: 'Alle auswählen',
  },
]);
