import type { Locator, Page, Route } from '@playwright/test';
import type { Sandbox } from '#sandbox/sandbox';
import { morningWork, workOf } from '#sandbox/world/blanket-vacancies';
import { sheetsOf } from '#sandbox/world/companies';
import { bring } from '#sandbox/world/history';
import { termsOf, type Negotiation } from '#sandbox/world/jobs';
import { askForHours, askToCancel, cancel, searchAgain } from '#sandbox/world/work/changes';
import { endDay, isHired } from '#sandbox/world/work/days';
import { decline, offer } from '#sandbox/world/work/offers';
import { answerRegularOffer, offerRegularWork, planWeek } from '#sandbox/world/work/regular';
import { confirmDay, dispute } from '#sandbox/world/work/timesheets';
import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { test } from './catalogue/catalogue';
import type { Screen } from './catalogue/screen';
import type { Stage } from './catalogue/stage';
import { education } from './filled-profile';
import { answer, expect, loseLine, question, turn } from './journey';
import { hireForMornings } from './regular-work';
import { workedDays } from './worked-days';
import { planInterview, planWork } from './working-day';

/** A change that counts once: `press` makes it, and what the screen `shows` then says so. */
interface Change extends Screen {
  /** What people type and choose before. */
  readonly prepare?: (page: Page) => Promise<unknown>;
  readonly press: string | RegExp;
  /** The answer to the question that comes before. */
  readonly sure?: string | RegExp;
  /** The end of its address. */
  readonly request: string;
}

const emma = { as: 'Emma Peeters' };
const hugo = { as: 'Hugo Moreau' };
const camille = { as: 'Camille Laurent' };
const sofie = { as: 'Sofie Claes' };
const julien = { as: 'Julien Mercier' };
const nadia = { as: 'Nadia Fournier' };
const job = 'candidate/vacancies/details';
const manage = 'customer/job-manage';

const find = ({ world }: Sandbox, name: string, status?: NegoStatus, contract = 'Interim') =>
  world.jobs.negotiations.find(
    (nego) => nego.candidate.firstName === name && nego.status === status && nego.job.contract === contract,
  )!;
const ofCustomer = ({ world }: Sandbox, name: string, status: NegoStatus, contract = 'Interim') =>
  world.jobs.negotiations.find(
    (nego) => nego.job.customer.firstName === name && nego.status === status && nego.job.contract === contract,
  )!;

const later = (nego: Negotiation, { world }: Sandbox) => {
  const { at, parts } = nego.terms!;
  askForHours(world, nego, { at, parts: parts.map(({ start, stop }) => ({ start: start + 60, stop })) });
};

/** Regular work on offer to Camille. */
function offerMornings({ world, clock }: Sandbox) {
  const customer = world.customer(2003);
  const work = morningWork(customer, clock);
  const period = { from: clock.at(7, 12).toISOString(), to: work.to };
  return offerRegularWork(world, { ...period, customer, candidate: world.candidate(1003), work });
}

/** Somebody who works until ten tonight, alone. */
function workToday({ world, clock }: Sandbox) {
  const nego = world.jobs.negotiations.find(
    ({ job: work, hire }) => work.customer.id === 2001 && hire?.status === HireStatus.ClockedOut,
  )!;
  nego.hire!.status = HireStatus.ClockedIn;
  Object.assign(nego.shift, { nr: 1, at: clock.day(0), parts: [{ start: 720, stop: 1320 }] });
  nego.terms = { ...termsOf(nego), at: clock.day(0), parts: nego.shift.parts };
}

async function giveStars(page: Page): Promise<void> {
  const best = page.getByRole('button', { name: '5 von 5 Sternen' });
  await best.first().waitFor();
  for (const star of await best.all()) await star.click();
}

const searchOf = ({ world }: Sandbox) =>
  world.jobs.autoBackups.find(({ cancelled }) => cancelled.job.customer.id === 2001)!;

const turnDown = {
  ...sofie,
  at: `${manage}/candidates`,
  input: (sandbox: Sandbox) => ({ jobId: ofCustomer(sandbox, 'Sofie', NegoStatus.Interested).job.id }),
  press: /^Nicht auswählen/,
  sure: / nicht auswählen$/,
  request: 'rejectcandidate',
};

const changes: readonly Change[] = [
  // Candidates
  {
    name: 'declining an offer',
    ...emma,
    at: job,
    input: (sandbox) => ({ type: 'fixedContract', negoId: find(sandbox, 'Emma', NegoStatus.Offered).id }),
    press: 'Ablehnen',
    sure: 'Ablehnen',
    request: 'declineoffer',
    shows: 'Angebot abgelehnt',
  },
  {
    name: 'no interest in a job',
    ...emma,
    at: job,
    input: (sandbox) => ({ type: 'fixedVacancy', inviteId: find(sandbox, 'Emma').id }),
    press: 'Kein Interesse',
    sure: 'Ja',
    request: 'notinterested',
    shows: 'Zu erledigen',
  },
  {
    name: 'taking back an application',
    ...emma,
    at: job,
    input: (sandbox) => ({ type: 'fixedContract', negoId: find(sandbox, 'Emma', NegoStatus.Interested).id }),
    press: 'Doch kein Interesse',
    sure: 'Ja',
    request: 'notinterestedafterall',
    shows: 'Zu erledigen',
  },
  {
    name: 'other hours on a day',
    ...emma,
    at: 'candidate/jobs/changed-shift',
    given: (sandbox) => later(find(sandbox, 'Emma', NegoStatus.Accepted), sandbox),
    input: (sandbox) => ({ negoId: find(sandbox, 'Emma', NegoStatus.ChangeRequest).id, deleting: false }),
    press: 'Annehmen',
    request: 'respondeditnego',
    shows: 'Zu erledigen',
  },
  {
    name: 'a day that the company cancels',
    ...emma,
    at: 'candidate/jobs/changed-shift',
    given: (sandbox) => askToCancel(sandbox.world, [find(sandbox, 'Emma', NegoStatus.Accepted)], 'Kaputt'),
    input: (sandbox) => ({ negoId: find(sandbox, 'Emma', NegoStatus.CancelRequest).id, deleting: true }),
    press: 'Annehmen',
    request: 'respondcancelnego',
    shows: 'Zu erledigen',
  },
  {
    name: 'other hours for a freelancer',
    ...hugo,
    at: 'candidate/jobs/fixed-freelance-change-request',
    given: (sandbox) => later(find(sandbox, 'Hugo', NegoStatus.Accepted, 'Freelance'), sandbox),
    input: (sandbox) => {
      const { id, job: work, candidate } = find(sandbox, 'Hugo', NegoStatus.ChangeRequest, 'Freelance');
      const contractId = sandbox.world.jobs.of(work, candidate)[0].id;
      return { contractDayId: id, contractId, customerId: work.customer.id, subfunctionId: work.subfunction.id };
    },
    press: 'Annehmen',
    request: 'edit/request/accept',
    shows: 'Zu erledigen',
  },
  {
    name: 'a freelance day that the company cancels',
    ...hugo,
    at: 'candidate/jobs/fixed-freelance-change-request',
    given: (sandbox) => askToCancel(sandbox.world, [find(sandbox, 'Hugo', NegoStatus.Accepted, 'Freelance')], 'Kaputt'),
    input: (sandbox) => {
      const { id, job: work } = find(sandbox, 'Hugo', NegoStatus.CancelRequest, 'Freelance');
      const day = { contractDayId: id, contractId: id, cancelRequestId: id };
      return { ...day, customerId: work.customer.id, subfunctionId: work.subfunction.id };
    },
    press: 'Annehmen',
    request: 'cancel/request/\\d+/accept',
    shows: 'Zu erledigen',
  },
  {
    name: 'a freelance offer',
    ...hugo,
    at: job,
    input: (sandbox) => {
      const { id } = find(sandbox, 'Hugo', NegoStatus.Offered, 'Freelance');
      return { type: 'fixedFreelanceContract', componentId: id };
    },
    press: 'Angebot ablehnen',
    sure: 'Ablehnen',
    request: 'decline',
    shows: 'Angebot abgelehnt',
  },
  {
    name: 'no interest in freelance work',
    ...hugo,
    at: job,
    input: (sandbox) => {
      const { id: inviteId, job: work } = find(sandbox, 'Hugo', undefined, 'Freelance');
      return { type: 'fixedFreelance', inviteId, jobId: work.id };
    },
    press: 'Kein Interesse',
    sure: 'Ja',
    request: 'reject',
    shows: 'Zu erledigen',
  },
  {
    name: 'standing in for somebody',
    ...emma,
    at: job,
    input: (sandbox) => ({ type: 'autoBackupContract', autobackupId: searchOf(sandbox).id }),
    press: 'Annehmen',
    request: 'accept',
    shows: 'Du hast den Job!',
  },
  {
    name: 'not standing in for somebody',
    ...emma,
    at: job,
    input: (sandbox) => ({ type: 'autoBackupContract', autobackupId: searchOf(sandbox).id }),
    press: 'Angebot ablehnen',
    sure: 'Ablehnen',
    request: 'decline',
    shows: 'Angebot abgelehnt',
  },
  {
    name: 'regular work on offer',
    ...camille,
    at: job,
    input: (sandbox) => ({ type: 'blanketContract', contractId: offerMornings(sandbox).id }),
    press: 'Annehmen',
    sure: 'Annehmen',
    request: 'accept',
    shows: 'Du hast den Job!',
  },
  {
    name: 'taking back an application for regular work',
    ...camille,
    at: job,
    input: ({ world }) => ({
      type: 'blanketVacancyViaApplication',
      applicationId: world.blanketVacancies[0].applications[0].id,
    }),
    press: 'Doch kein Interesse',
    sure: 'Ja',
    request: 'reject',
    shows: 'Zu erledigen',
  },
  {
    name: 'accepting an interview',
    ...emma,
    at: 'candidate/meetings/detail',
    input: (sandbox) => ({ meeting: planInterview(sandbox).id }),
    press: 'Annehmen',
    request: 'acceptdeclinemeeting',
    shows: /Ort und Uhrzeit findest du/,
  },
  {
    name: 'booking an interview',
    ...emma,
    at: 'candidate/interviews/calendar?jobId',
    input: ({ world }) => ({ jobId: world.interviewSlots[0].job }),
    press: '10:05',
    request: 'booktimeslot',
    shows: 'Dein Gespräch steht fest',
  },
  {
    name: 'cancelling a booked interview',
    ...emma,
    at: 'candidate/interviews/detail',
    given: ({ world }) => void (world.interviewSlots[0].candidate = 1001),
    input: ({ world }) => ({ interview: world.interviewSlots[0] }),
    press: 'Gespräch absagen',
    sure: 'Ja, absagen',
    request: 'appointment/cancel',
    shows: 'Dein Gespräch ist abgesagt',
  },
  {
    name: 'deleting an education',
    as: 'Lena Hoffmann',
    at: 'candidate/account/education-and-skill/education/edit',
    given: ({ world }) => void world.dossiers.candidate(1007).educations.push(education),
    input: ({ world }) => ({ candidate: world.candidate(1007), education }),
    press: 'Ausbildung löschen',
    sure: 'Ausbildung löschen',
    request: 'educations/71',
    shows: 'Ausbildung gelöscht',
  },
  {
    name: 'deleting a proof of enrolment',
    ...emma,
    at: 'candidate/account/legal-information/proof-of-registration-education',
    given: ({ world }) => {
      const file = { fileName: 'Semester.pdf', fileUrl: 'http://localhost:8888/files/documents/Semester.pdf' };
      world.dossiers.candidate(1001).educationDocument = { ...file, id: 1, expiryDate: '2026-09-30' };
    },
    press: 'Bescheinigung löschen',
    sure: 'Löschen',
    request: 'registrationdocument/1',
    shows: 'Deine Bescheinigung ist gelöscht',
  },
  {
    name: 'leaving a company of one’s own',
    ...hugo,
    at: 'candidate/account/legal-information/statute-fr',
    press: 'Dieses Unternehmen entfernen',
    sure: 'Entfernen',
    request: 'siret',
    shows: /SIRET-Nummer/,
  },
  {
    name: 'joining a pool',
    ...emma,
    at: 'candidate/invitepool',
    given: ({ world }) => void (world.dossiers.customer(2001).pool = []),
    input: () => ({ inviteCode: 'POOL2001' }),
    press: 'Ja, ich bin dabei',
    request: 'makelink',
    shows: 'Zu erledigen',
  },
  {
    name: 'a good word for a friend',
    ...emma,
    at: 'candidate/referral/1002/endorse',
    tap: ['Stipt'],
    prepare: (page) =>
      page
        .getByLabel('zusammen zu arbeiten')
        .fill('Karim ist immer pünktlich, bleibt auch in vollen Räumen ruhig und bringt alle zum Lachen. '.repeat(2)),
    press: 'Senden',
    request: 'endorsement',
    shows: /Karim wird sich freuen/,
  },
  {
    name: 'cancelling a job',
    ...emma,
    at: 'candidate/jobs/cancel-contract',
    input: (sandbox) => {
      const { id, terms } = find(sandbox, 'Emma', NegoStatus.Accepted);
      const { at, parts } = terms!;
      return { model: { id, type: 'N', why: 'S', at, shifts: [{ id, at, parts, status: 'A' }] } };
    },
    tap: ['Grund', 'Ik ben ziek'],
    press: 'Senden',
    request: 'cancelcontract',
    shows: 'Du hast abgesagt',
  },
  {
    name: 'saying when one can work',
    as: 'Karim Benali',
    at: 'candidate/home',
    tap: [/fragt, wann/, /^08:00 – 12:00/],
    press: 'Senden',
    request: 'setcandidateresponse',
    shows: /weiß jetzt, wann/,
  },
  {
    name: 'rating a company',
    ...emma,
    at: 'candidate/planning/feedback',
    input: (sandbox) => ({ jobId: planWork(sandbox, { inDays: -1, hire: HireStatus.ConfirmedByCustomer }).id }),
    prepare: giveStars,
    press: 'Senden',
    request: 'submitfeedback',
    shows: 'Gut gemacht!',
  },
  {
    name: 'clocking out',
    ...emma,
    at: 'candidate/clockinout/main',
    given: ({ features }) => void (features['clockinout'] = false),
    input: (sandbox) => ({ negotiation: planWork(sandbox, { hire: HireStatus.ClockedIn }).id }),
    tap: ['Ausstempeln', /diese Arbeit selbst/, 'Weiter'],
    prepare: giveStars,
    press: 'Speichern',
    request: 'clockinout',
    shows: 'Du hast ausgestempelt',
  },
  {
    name: 'the hours of a freelancer',
    ...hugo,
    at: 'candidate/timesheet/list',
    given: (sandbox) => void workedDays(sandbox),
    tap: [/Ateliers/],
    press: 'Bestätigen',
    request: 'confirm',
    shows: 'Stunden bestätigt',
  },

  // Customers
  {
    name: 'turning down a candidate',
    ...turnDown,
    shows: /^Nicht ausgewählt. Die Person/,
  },
  {
    name: 'revoking an offer',
    ...sofie,
    at: `${manage}/candidates`,
    input: (sandbox) => ({ jobId: ofCustomer(sandbox, 'Sofie', NegoStatus.Offered).job.id }),
    press: /^Angebot zurückziehen/,
    sure: 'Angebot zurückziehen',
    request: 'revokeoffer',
    shows: 'Angebot zurückgezogen',
  },
  {
    name: 'turning down a freelancer',
    ...julien,
    at: `${manage}/candidates`,
    input: (sandbox) => {
      const { job: work } = ofCustomer(sandbox, 'Julien', NegoStatus.Interested, 'Freelance');
      return { jobId: work.id, freelance: true };
    },
    press: /^Nicht auswählen/,
    sure: / nicht auswählen$/,
    request: 'reject',
    shows: /^Nicht ausgewählt. Die Person/,
  },
  {
    name: 'revoking an offer to a freelancer',
    ...julien,
    at: `${manage}/candidates`,
    input: (sandbox) => {
      const { job: work } = ofCustomer(sandbox, 'Julien', NegoStatus.Offered, 'Freelance');
      return { jobId: work.id, freelance: true };
    },
    press: /^Angebot zurückziehen/,
    sure: 'Angebot zurückziehen',
    request: 'revoke',
    shows: 'Angebot zurückgezogen',
  },
  {
    name: 'revoking an offer of regular work',
    ...nadia,
    at: `${manage}/blanket-candidates`,
    given: (sandbox) => {
      const vacancy = sandbox.world.blanketVacancies.find(({ customer }) => customer.id === 2003)!;
      Object.assign(offerMornings(sandbox), { vacancy });
    },
    input: ({ world }) => {
      const { id } = world.blanketVacancies.find(({ customer }) => customer.id === 2003)!;
      return { type: 'blanketVacancy', blanketVacancy: { blanketVacancyId: id } };
    },
    press: 'Angebot zurückziehen',
    sure: 'Ja',
    request: 'revoke',
    shows: 'Angebot zurückgezogen',
  },
  {
    name: 'closing a job',
    ...sofie,
    at: `${manage}/shifts`,
    input: (sandbox) => ({ jobId: ofCustomer(sandbox, 'Sofie', NegoStatus.Accepted).job.id }),
    press: 'Job schließen',
    sure: 'Nein, ich brauche niemanden mehr',
    request: 'closejobs',
    shows: 'Besetzt',
  },
  {
    name: 'inviting everybody',
    ...sofie,
    at: `${manage}/shifts`,
    given: (sandbox) => void (ofCustomer(sandbox, 'Sofie', NegoStatus.Interested).job.isForAll = false),
    input: (sandbox) => ({ jobId: ofCustomer(sandbox, 'Sofie', NegoStatus.Interested).job.id }),
    press: 'Alle passenden Leute einladen',
    request: 'inviteall',
    shows: 'Ihr Job ist online',
  },
  {
    name: 'cancelling a shift',
    ...sofie,
    at: 'customer/shift-manage/cancel-contract',
    input: (sandbox) => ({ negoId: ofCustomer(sandbox, 'Sofie', NegoStatus.Accepted).id }),
    tap: ['Ja'],
    prepare: (page) => page.getByLabel('Grund').fill('Der Ofen ist kaputt'),
    press: 'Senden',
    request: 'cancelnego',
    shows: 'Wir haben um Zustimmung gebeten',
  },
  {
    name: 'cancelling a day of a freelancer',
    ...julien,
    at: 'customer/shift-manage?date=2026-03-10',
    tap: [/^Hugo/, 'Bearbeiten', 'Schicht absagen', 'Schichten absagen', 'Grund', 'Im gegenseitigen Einvernehmen'],
    prepare: (page) => page.getByLabel('Anmerkungen').fill('Am Telefon besprochen'),
    press: 'Senden',
    request: 'cancel/request',
    shows: 'Wir haben um Zustimmung gebeten',
  },
  {
    name: 'nobody else after a cancellation',
    ...sofie,
    at: 'customer/home',
    given: (sandbox) => cancel(sandbox.world, [ofCustomer(sandbox, 'Sofie', NegoStatus.Accepted)], 'Krank'),
    tap: [/sagt ab/, 'Nicht jetzt'],
    press: 'Nein, danke',
    request: 'todoresponsejobcanceled',
    shows: 'Zu erledigen',
  },
  {
    name: 'no other interview',
    ...sofie,
    at: 'customer/home',
    tap: [/kann nicht zum Gespräch kommen/],
    press: 'Nicht für diesen Job',
    request: 'sendtodoresponsemeetingdeclined',
    shows: 'Zu erledigen',
  },
  {
    name: 'an invitation to an interview',
    ...sofie,
    at: 'customer/meetings/schedule',
    // More than the calendar tells at once.
    given: (sandbox) => {
      for (let start = 480; start < 780; start += 30)
        planInterview(sandbox, { at: sandbox.clock.day(0), start, end: start + 30 });
    },
    input: ({ world }) => {
      const { job: work, candidate } = world.jobs.negotiations.find((one) => one.job.customer.firstName === 'Sofie')!;
      return { job: work.id, candidate: candidate.id, candidatename: candidate.firstName, shifts: work.shifts };
    },
    press: / einladen$/,
    request: 'createmeeting',
    shows: 'Ihre Einladung ist unterwegs',
  },
  {
    name: 'ending the search for a stand-in',
    ...sofie,
    at: `${manage}/autobackup`,
    input: (sandbox) => ({ autobackupid: searchOf(sandbox).id }),
    press: 'Suche beenden',
    request: 'close',
    shows: 'Zu erledigen',
  },
  {
    name: 'a label',
    ...sofie,
    at: 'customer/account/labels/add',
    prepare: (page) => page.getByLabel('Name').fill('Terrasse'),
    press: 'Speichern',
    request: 'labels',
    shows: 'Label hinzugefügt',
  },
  {
    name: 'an offer',
    ...sofie,
    at: 'customer/payment/withnegos',
    input: (sandbox) => {
      const { id, job: work } = ofCustomer(sandbox, 'Sofie', NegoStatus.Interested);
      return { id: [id], chosen: [id], selectable: true, jobType: work.type, origin: 'applications', jobId: work.id };
    },
    tap: [/Identität/],
    press: /^Angebot machen/,
    request: 'blockpayment',
    shows: 'Ihr Angebot ist unterwegs',
  },
  {
    name: 'an offer of regular work',
    ...nadia,
    at: `${manage}/blanket-send-contract-from-application`,
    input: ({ world }) => ({
      startDate: new Date(2026, 2, 23),
      endDate: new Date(2026, 5, 15),
      customerSubfunctionName: 'Regale',
      candidateId: 1003,
      blanketApplicationId: world.blanketVacancies.find(({ customer }) => customer.id === 2003)!.applications[0].id,
    }),
    press: 'Angebot senden',
    request: 'accept',
    shows: 'Ihr Angebot ist unterwegs',
  },
  {
    name: 'the hours of a day',
    ...sofie,
    at: 'customer/shift-manage/confirm-hours',
    input: ({ world }) => ({
      negotiationId: world.jobs.negotiations.find(
        ({ job: work, hire }) => work.customer.id === 2001 && hire?.status === HireStatus.ClockedOut,
      )!.id,
    }),
    press: 'Bestätigen',
    request: 'endshift',
    shows: 'Stunden bestätigt',
  },
  {
    name: 'the timesheet of a freelancer',
    ...julien,
    at: 'customer/timesheet/list',
    given: (sandbox) => confirmDay(sandbox.world, workedDays(sandbox)[0], { parts: [{ start: 420, stop: 780 }] }),
    tap: [/Hugo Moreau/],
    press: 'Freigeben',
    request: 'approve',
    shows: 'Stunden freigegeben',
  },
  {
    name: 'stars for a freelancer',
    ...julien,
    at: 'customer/timesheet/list',
    given: (sandbox) => confirmDay(sandbox.world, workedDays(sandbox)[0], { parts: [{ start: 420, stop: 780 }] }),
    tap: [/Hugo Moreau/, 'Wie war Hugo Moreau?'],
    prepare: giveStars,
    press: 'Bewertung senden',
    request: 'reviews',
    shows: 'Ihre Bewertung',
  },
  {
    name: 'a week of regular work',
    ...nadia,
    at: 'customer/home',
    given: (sandbox) => {
      for (const id of [1003, 1004]) hireForMornings(sandbox, id);
      // Camille has agreed to help out on the Saturday, too.
      const { world, clock } = sandbox;
      const diary = world.jobs.list.find(({ regular }) => regular?.candidate.id === 1003)!;
      const shifts = [{ at: clock.day(12), parts: [{ start: 540, stop: 720 }], nr: 1 }];
      const saturday = world.jobs.create({ ...diary, regular: undefined, shifts });
      bring(world, saturday, world.candidate(1003), NegoStatus.Accepted);
    },
    tap: [/^Wochenplan teilen/, /^Camille/, 'mardi 17 mars'],
    press: 'Speichern',
    request: 'yearweek/202612',
    shows: /hat die Planung bekommen/,
  },
  {
    name: 'deleting a job',
    ...sofie,
    at: `${manage}/shifts`,
    input: (sandbox) => ({ jobId: ofCustomer(sandbox, 'Sofie', NegoStatus.Interested).job.id }),
    press: 'Job löschen',
    sure: 'Löschen',
    request: 'softdeletejob',
    shows: 'Zu erledigen',
  },
  {
    name: 'a later end',
    ...sofie,
    at: 'customer/shift-manage',
    given: workToday,
    tap: [/^Späteres Ende angeben/, 'Emma Peeters'],
    prepare: async (page) => {
      await page.getByLabel('Neues Ende').fill('23:00');
      await page.getByLabel('Neues Ende').blur();
    },
    press: 'Speichern',
    request: 'extend',
    shows: /Ende/,
  },
  {
    name: 'a team',
    ...sofie,
    at: 'customer/account/teams/add',
    prepare: (page) => page.getByLabel('Name').fill('Küche'),
    press: 'Speichern',
    request: 'teams',
    shows: 'Team hinzugefügt',
  },
  {
    name: 'the job sheets that stand ready',
    ...sofie,
    at: 'customer/account/company-info/functions/subfunction-defaults',
    press: 'Speichern',
    request: 'createdefault',
    shows: 'Ihre Tätigkeitsprofile sind bereit',
  },
  {
    name: 'taking somebody out of the pool',
    as: 'An Verhaeghe',
    at: 'customer/pool',
    tap: ['Mögliche', /^Arthur/],
    press: 'Aus dem Pool entfernen',
    sure: 'Entfernen',
    request: 'pool/\\d+',
    shows: 'Können Favoriten werden',
  },
  {
    name: 'ending a mandate',
    ...julien,
    at: 'customer/account/company-info/payment-method',
    press: 'Mandat beenden',
    sure: 'Mandat beenden',
    request: 'disable',
    shows: 'Kontoinhaber',
  },
];

for (const change of changes)
  test(`${change.name} counts once`, async ({ stage, sandbox }) => {
    const { page } = stage;
    await stage.open(sandbox, change);
    await change.prepare?.(page);
    const send = async () => {
      await stage.press(change.press);
      const { sure: name } = change;
      if (name) await page.locator('ion-alert, ion-modal').getByRole('button', { name, exact: true }).click();
    };
    const line = await loseLine(page, sandbox, change.request);
    await send();
    await expect(page.getByRole('alertdialog')).toContainText('Keine Antwort');
    line.isUp = true;
    await answer(page);
    await send();
    await expect(page.getByText(change.shows).locator('visible=true').first()).toBeVisible();
    expect(line.carriedOut).toBe(1);
  });

const outdated = 'Hier hat sich inzwischen etwas geändert.';

/** What others make while the request is lost. */
const similar: Readonly<Record<string, (sandbox: Sandbox) => unknown>> = {
  'an invitation to an interview': (sandbox) => {
    const { world, clock } = sandbox;
    const { job: work, candidate } = world.jobs.negotiations.find((one) => one.job.customer.firstName === 'Sofie')!;
    const { candidate: other } = world.jobs.negotiations.find(
      (one) => one.job === work && one.candidate !== candidate,
    )!;
    planInterview(sandbox, { job: work, candidate: other, at: clock.day(0), start: 1035, end: 1050 });
  },
  'a team': ({ world }) => world.dossiers.customer(2001).teams.push({ id: 1, name: 'Küche' }),
  'stars for a freelancer': (sandbox) => {
    const { world } = sandbox;
    const { candidate } = find(sandbox, 'Hugo', NegoStatus.Accepted, 'Freelance');
    const stars = { score: 5, feedback: null, traits: [], type: 'Customer', negotiationId: null };
    world.dossiers.candidate(candidate.id).reviews.push({ ...stars, id: 1, customerId: 2003, functionId: 1 });
  },
};

for (const [name, make] of Object.entries(similar))
  test(`${name}: what never arrived isn’t taken for something similar`, async ({ stage, sandbox }) => {
    const { page } = stage;
    const change = changes.find((one) => one.name === name)!;
    await stage.open(sandbox, change);
    await change.prepare?.(page);
    let tries = 0;
    await page.route(new RegExp(`/${change.request}$`), (route) =>
      route.request().method() === 'GET' || tries++ ? route.fallback() : route.abort(),
    );
    await stage.press(change.press);
    await answer(page);
    make(sandbox);
    await stage.press(change.press);
    await expect(page.getByText(change.shows).locator('visible=true').first()).toBeVisible();
    await expect.poll(() => tries).toBe(2);
  });

/** A colleague decides otherwise while the request is lost: nobody is told that their own answer counts. */
const otherwise: Readonly<Record<string, readonly [decide: (sandbox: Sandbox) => unknown, tells: string]>> = {
  'the hours of a day': [
    ({ world }) => {
      const worked = world.jobs.negotiations
        .filter(isHired)
        .find(({ job: work, hire }) => work.customer.id === 2001 && hire.status === HireStatus.ClockedOut)!;
      const [{ start }] = termsOf(worked).parts;
      endDay(world, worked, { parts: [{ start, stop: start + 60 }] });
    },
    outdated,
  ],
  'the timesheet of a freelancer': [
    ({ world }) => {
      const handedIn = world.jobs.negotiations
        .filter(isHired)
        .find(({ hire }) => hire.sheet && !hire.sheet.approvedAt)!;
      dispute(world, handedIn, { hasWorked: false, comment: 'Nicht gesehen', expenses: [] });
    },
    outdated,
  ],
  'a week of regular work': [
    ({ world, clock }) => {
      const contract = world.blanketContracts.find(({ candidate }) => candidate.id === 1003)!;
      planWeek(world, contract, clock.day(7), [{ at: clock.day(9), parts: [{ start: 840, stop: 1080 }] }]);
    },
    'Cette semaine est déjà planifiée.',
  ],
  'nobody else after a cancellation': [
    ({ world }) => {
      const cancelled = world.jobs.negotiations.find(
        ({ job: work, cancellation }) => work.customer.firstName === 'Sofie' && cancellation?.isSettled === false,
      )!;
      searchAgain(world, [cancelled], 'Y');
    },
    outdated,
  ],
};

for (const [name, [decide, tells]] of Object.entries(otherwise))
  test(`${name}: what a colleague decides isn’t taken for one’s own answer`, async ({ stage, sandbox }) => {
    const { page } = stage;
    const change = changes.find((one) => one.name === name)!;
    await stage.open(sandbox, change);
    await page.route(new RegExp(`/${change.request}$`), (route) => route.abort(), { times: 1 });
    await stage.press(change.press);
    await answer(page);
    decide(sandbox);
    await stage.press(change.press);
    await expect(page.getByRole('alertdialog')).toContainText(tells);
  });

test('an offer to several people that never arrived isn’t taken for that to one of them', async ({
  stage,
  sandbox,
}) => {
  const { page } = stage;
  const toOne = changes.find(({ name }) => name === 'an offer')!;
  const applicants = ({ world }: Sandbox) => {
    const { job: work } = ofCustomer(sandbox, 'Sofie', NegoStatus.Interested);
    return world.jobs.negotiations.filter((one) => one.job === work && one.status === NegoStatus.Interested);
  };
  await stage.open(sandbox, {
    ...toOne,
    given: (fresh) => {
      const [{ job: work, shift }] = applicants(fresh);
      bring(fresh.world, work, fresh.world.candidate(1007), NegoStatus.Interested, undefined, [shift]);
    },
    input: (fresh) => {
      const ids = applicants(fresh).map(({ id }) => id);
      return { ...toOne.input!(fresh), id: ids, chosen: ids };
    },
  });
  const all = applicants(sandbox);
  await page.route('**/blockpayment', (route) => route.abort(), { times: 1 });
  await stage.press(toOne.press);
  await answer(page);
  offer(sandbox.world, all.slice(0, 1));
  await stage.press(toOne.press);
  await expect(page.getByText(toOne.shows)).toBeVisible();
  expect(all.map(({ status }) => status)).toEqual(all.map(() => NegoStatus.Offered));
});

/** The answer of those who have got it comes before the second press. */
const declined: Readonly<Record<string, (sandbox: Sandbox) => () => void>> = {
  'an offer': (sandbox) => {
    const offered = ofCustomer(sandbox, 'Sofie', NegoStatus.Interested);
    return () => decline(sandbox.world, [offered]);
  },
  'an offer of regular work':
    ({ world }) =>
    () =>
      answerRegularOffer(world, world.blanketContracts.at(-1)!, 'Declined'),
};

for (const [name, prepare] of Object.entries(declined))
  test(`${name} that has been declined by now doesn’t go out again`, async ({ stage, sandbox }) => {
    const { page } = stage;
    const change = changes.find((one) => one.name === name)!;
    await stage.open(sandbox, change);
    const sayNo = prepare(sandbox);
    const line = await loseLine(page, sandbox, change.request);
    await stage.press(change.press);
    await answer(page);
    sayNo();
    line.isUp = true;
    await stage.press(change.press);
    await expect(page.getByText(change.shows)).toBeVisible();
    expect(line.carriedOut).toBe(1);
  });

test('an offer of regular work that never arrived isn’t taken for one of other work', async ({ stage, sandbox }) => {
  const { page } = stage;
  const offer = changes.find(({ name }) => name === 'an offer of regular work')!;
  await stage.open(sandbox, offer);
  const { world } = sandbox;
  const vacancy = world.blanketVacancies.find(({ customer }) => customer.id === 2003)!;
  const [wanted] = vacancy.applications;
  const sheet = sheetsOf(vacancy.customer.company).find(({ id }) => id !== workOf(vacancy).customerSubfunctionId)!;
  const fields = { ...vacancy.fields, customerSubfunctionId: sheet.id };
  const other = { ...wanted, id: world.newId(), vacancy: { ...vacancy, id: world.newId(), fields } };
  world.blanketVacancies.push({ ...other.vacancy, applications: [other] });
  await page.route('**/accept', (route) => route.abort(), { times: 1 });
  await stage.press(offer.press);
  await answer(page);
  for (const { id: blanketApplicationId } of [other, wanted]) {
    const input = JSON.stringify({ ...offer.input!(sandbox), blanketApplicationId });
    await page.goto(`/open?${new URLSearchParams({ screen: offer.at, input })}`);
    await stage.press(offer.press);
    await expect(page.getByText(offer.shows)).toBeVisible();
  }
  expect([other.status, wanted.status]).toEqual(['Accepted', 'Accepted']);
});

/** People change their mind after the first answer got lost. It has arrived, and what they send now doesn't count. */
const secondThoughts: readonly (Change & {
  readonly then: (stage: Stage) => Promise<unknown>;
  readonly tells: string;
})[] = [
  {
    name: 'another reason for a day without work',
    ...julien,
    at: 'customer/timesheet/list',
    given: (sandbox) => confirmDay(sandbox.world, workedDays(sandbox)[0]),
    tap: [/Hugo Moreau/, /an diesem Tag/, 'Nicht gekommen'],
    press: 'Einspruch senden',
    request: 'notworked',
    then: async (stage) => {
      await stage.press('Wir haben es so abgesprochen');
      await stage.press('Einspruch senden');
    },
    tells: 'Es gilt, was zuerst ankam.',
    shows: 'Zu erledigen',
  },
  {
    name: 'a day without work after all',
    ...hugo,
    at: 'candidate/timesheet/list',
    given: (sandbox) => void workedDays(sandbox),
    tap: [/Ateliers/],
    press: 'Bestätigen',
    request: 'confirm',
    then: async (stage) => {
      await stage.press('Nicht gearbeitet');
      await stage.page.locator('brx-confirm-modal').getByRole('button', { name: 'Nicht gearbeitet' }).click();
    },
    tells: 'Es gilt, was zuerst ankam.',
    shows: 'Zu erledigen',
  },
  {
    name: 'nobody else after all',
    ...sofie,
    at: 'customer/home',
    given: (sandbox) => cancel(sandbox.world, [ofCustomer(sandbox, 'Sofie', NegoStatus.Accepted)], 'Krank'),
    tap: [/sagt ab/, 'Nicht jetzt'],
    press: 'Ja, bitte suchen',
    request: 'todoresponsejobcanceled',
    then: (stage) => stage.press('Nein, danke'),
    tells: 'Es gilt, was zuerst ankam.',
    shows: 'Zu erledigen',
  },
  {
    ...changes.find(({ name }) => name === 'an invitation to an interview')!,
    name: 'another time for an interview',
    then: async (stage) => {
      await stage.press(/17:15/);
      await turn(stage.page.locator('ion-picker-column').first(), '18');
      await stage.press('OK');
      await stage.press(/ einladen$/);
    },
    tells: 'Das ist schon verschickt',
    shows: /einladen/,
  },
  {
    name: 'never again',
    ...turnDown,
    then: async (stage) => {
      await stage.press(/^Nicht auswählen/);
      await stage.press(/für alle Ihre Jobs sperren/);
      await stage.page.getByLabel('Grund für die Sperre').fill('Kam nie');
      await stage.press(/ nicht auswählen$/);
    },
    tells: 'Das hat nicht geklappt',
    shows: 'Nicht ausgewählt',
  },
];

for (const change of secondThoughts)
  test(`${change.name}: nobody is told that this has arrived`, async ({ stage, sandbox }) => {
    const { page } = stage;
    await stage.open(sandbox, change);
    const line = await loseLine(page, sandbox, change.request);
    await stage.press(change.press);
    if (change.sure) await stage.press(change.sure);
    await answer(page);
    line.isUp = true;
    await change.then(stage);
    await expect(page.getByRole('alertdialog')).toContainText(change.tells);
    await answer(page);
    await expect(page.getByText(change.shows).locator('visible=true').first()).toBeVisible();
  });

test('whoever leaves a form that got no answer hears whether it has arrived', async ({ stage, sandbox }) => {
  const { page } = stage;
  const invitation = changes.find(({ name }) => name === 'an invitation to an interview')!;
  await stage.open(sandbox, invitation);
  const line = await loseLine(page, sandbox, invitation.request);
  await stage.press(invitation.press);
  await answer(page);
  await stage.press('Zurück');
  await expect(question(page)).toContainText('Vielleicht ist doch alles angekommen');
  await answer(page, 'Bleiben');
  line.isUp = true;
  await stage.press('Zurück');
  await expect(page.getByText('Es ist doch alles angekommen.')).toBeVisible();
  await expect(page).toHaveURL('/customer/home');
});

test('a job whose closing got no answer is still deleted when somebody asks for that', async ({ stage, sandbox }) => {
  const { page } = stage;
  const { job: work } = ofCustomer(sandbox, 'Sofie', NegoStatus.Interested);
  await stage.open(sandbox, {
    name: 'a job',
    ...sofie,
    at: `${manage}/shifts`,
    input: () => ({ jobId: work.id }),
    shows: /./,
  });
  const line = await loseLine(page, sandbox, 'closejobs');
  await stage.press('Job schließen');
  await stage.press('Nein, ich brauche niemanden mehr');
  await answer(page, 'OK');
  line.isUp = true;
  await stage.press('Job löschen');
  await answer(page, 'Löschen');
  await expect(page.getByText('Zu erledigen').locator('visible=true').first()).toBeVisible();
  expect(sandbox.world.jobs.list.map(({ id }) => id)).not.toContain(work.id);
});

/** A day that Hugo has agreed to, with its hours open to be changed. */
const freelanceDay: Screen = {
  name: 'the hours of a freelance day',
  ...julien,
  at: `${manage}/shifts`,
  given: (fresh) => {
    const { world, clock } = fresh;
    const { job: model, candidate } = find(fresh, 'Hugo', NegoStatus.Accepted, 'Freelance');
    const shifts = [{ at: clock.day(3), parts: [{ start: 540, stop: 1020 }], nr: 2 }];
    bring(world, world.jobs.create({ ...model, shifts }), candidate, NegoStatus.Accepted);
  },
  input: ({ world }) => ({ jobId: world.jobs.list.at(-1)!.id, freelance: true }),
  tap: [/^Mehr zu/, 'Schicht bearbeiten'],
  shows: /./,
};

async function fillInNewEnd(stage: Stage, sandbox: Sandbox): Promise<Locator> {
  await stage.open(sandbox, freelanceDay);
  const end = stage.page.getByRole('textbox', { name: 'Bis' }).last();
  await end.fill('18:10');
  await end.blur();
  return end;
}

test('the new hours of a freelance day stay in the editor until they are sent, and count once', async ({
  stage,
  sandbox,
}) => {
  const { page } = stage;
  const end = await fillInNewEnd(stage, sandbox);
  const line = await loseLine(page, sandbox, 'edit/request');
  await stage.press('Speichern');
  await expect(page.getByRole('alertdialog')).toContainText('Keine Antwort');
  line.isUp = true;
  await answer(page);
  await expect(end).toHaveValue('18:10');
  await stage.press('Speichern');
  await expect(page.getByText('Schicht geändert')).toBeVisible();
  await expect(end).toHaveCount(0);
  expect(line.carriedOut).toBe(1);
});

test('new hours of a freelance day aren’t taken for those that a colleague has asked for', async ({
  stage,
  sandbox,
}) => {
  const { page } = stage;
  await fillInNewEnd(stage, sandbox);
  const isNew = (route: Route) => (route.request().method() === 'POST' ? route.abort() : route.fallback());
  await page.route('**/edit/request', isNew);
  await stage.press('Speichern');
  await answer(page);
  await page.unroute('**/edit/request', isNew);
  later(sandbox.world.jobs.negotiations.at(-1)!, sandbox);
  await stage.press('Speichern');
  await expect(page.getByRole('alertdialog')).toContainText('Das hat nicht geklappt');
});

test.afterEach(({ stage }) => stage.page.unrouteAll());
