import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import type { Negotiation } from '../sandbox/world/jobs';
import { write } from '../sandbox/world/work/chats';
import { isHired } from '../sandbox/world/work/days';
import { tell } from '../sandbox/world/work/notices';
import { awaitsApproval } from '../sandbox/world/work/timesheets';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { answer, expect, openAs, test } from './journey';
import { asOnPhone, type Push, push, tapPush } from './phone';

/** A key with what comes along, the address that it opens or what opens instead, and words that only stand there. */
type Kind = readonly [
  screen: string,
  extradata: object,
  place: `${'candidate' | 'customer'}/${string}` | 'alert' | 'dialog',
  shows: string,
  more?: Push,
];

const { Accepted, CancelledByCandidate, Interested, Offered } = NegoStatus;
const { ClockedOut, ConfirmedByCustomer, GrossBlocked } = HireStatus;

const among =
  (own: readonly Negotiation[]) => (contract: 'Interim' | 'Freelance', status?: NegoStatus, hire?: HireStatus) =>
    own.find((nego) => nego.job.contract === contract && nego.status === status && nego.hire?.status === hire)!;

/** Hugo works as a temp and as a freelancer, and is asked for everything at once. */
function toHugo({ world }: Sandbox): readonly Kind[] {
  const hugo = world.candidate(1004);
  const find = among(world.jobs.ofCandidate(hugo));
  const [invite, freelance, ahead] = [find('Interim'), find('Freelance'), find('Interim', Accepted, GrossBlocked)];
  const customer = invite.job.customer.id;
  const worked = find('Freelance', Accepted, ConfirmedByCustomer);
  const invoice = world.invoices.find(({ negotiation }) => negotiation === worked)!.id;
  const meeting = world.jobs.meetings.find(({ candidate }) => candidate === hugo)!.id;

  const [search, regular, offer, certificate] = Array.from({ length: 4 }, () => world.newId());
  world.jobs.autoBackups.push({ id: search, cancelled: invite, status: 'Active', invited: [hugo] });
  const vacancy = world.blanketVacancies.find((one) => one.kind === 'interim' && one.customer.country === 'FR')!;
  vacancy.applications.push({ id: regular, vacancy, candidate: hugo, status: 'Invited' });
  const contract = world.blanketContracts.find((one) => one.customer.country === 'FR' && one.status === 'Offered')!;
  world.blanketContracts.push({ ...contract, id: offer, candidate: hugo });
  const slots = [{ id: world.newId(), at: world.clock.day(9), from: 480, to: 720 }];
  world.availabilityRequests.push({ customer, candidate: hugo.id, slots });
  const { certificates, qualities } = world.dossiers.candidate(hugo.id);
  certificates.push({
    candidateCertificateId: certificate,
    certificateId: 2,
    candidateId: hugo.id,
    fileId: '1',
    fileUrl: '',
    acquiredAt: '2025-01-01',
    expiresAt: '2027-01-01',
    status: 'Denied',
    deniedBy: customer,
    denyReason: 'La photo est floue.',
  });
  qualities.push({
    id: 73,
    candidateId: hugo.id,
    qualityType: 'CandidateEndorsements',
    traits: [1, 3],
    createdById: 1010,
    created: '2026-03-01T10:00:00Z',
    feedback: 'Toujours de bonne humeur.',
    published: true,
  });

  const sender = invite.job.customer;
  write(world, { customer: sender, candidate: hugo, sender, content: 'Tu peux venir à six heures ?' });

  const details = 'candidate/vacancies/details';
  const account = 'candidate/account';
  const skills = `${account}/education-and-skill` as const;
  const papers = `${account}/legal-information` as const;
  const lists = 'candidate/notifications';
  return [
    ['autobackup-newcontract-can', { data: search }, details, 'Offre reçue'],
    ['autobackup-settings-can', {}, `${account}/work-preferences/last-minute-jobs`, 'En savoir plus'],
    ['vacancy', { invite: { vacancyType: 'FI', inviteId: invite.id } }, details, '202,36'],
    [
      'vacancy',
      { invite: { vacancyType: 'FF', inviteId: freelance.id, vacancyId: freelance.job.id } },
      details,
      '420,00',
    ],
    [
      'vacancy',
      { invite: { vacancyType: 'FI', inviteId: find('Interim', Interested).id } },
      details,
      'En attente d’une offre',
    ],
    ['vacancy', { invite: { vacancyType: 'LB', inviteId: regular } }, details, 'Employé de rayon'],
    ['groupedvacanciesoverview', { invites: [{ inviteId: invite.id }] }, `${lists}/groupedvacanciesoverview`, 'Barman'],
    ['blanket-newvacanciesmore', { inviteIds: [regular] }, `${lists}/groupedblanketvacancies`, 'Employé de rayon'],
    ['offer', { offer: { contractType: 'FI', offerId: find('Interim', Offered).id } }, details, '101,18'],
    ['job', { contractType: 'FF', data: find('Freelance', Accepted, GrossBlocked).id }, details, 'Offre acceptée'],
    ['blanketoffer', { data: offer }, details, 'Les Halles de l’Île'],
    ['blanketPlanning', {}, 'candidate/planning', 'Lundi 16 mars'],
    [
      'feedback',
      { negotiation: find('Interim', Accepted, ConfirmedByCustomer).id },
      'candidate/planning/feedback',
      'Ce job est terminé.',
    ],
    [
      'rating',
      { negotiation: find('Interim', Accepted, ConfirmedByCustomer).id },
      'candidate/planning/feedback',
      'Ce job est terminé.',
    ],
    [
      'shiftchange',
      { negotiation: ahead.id },
      'alert',
      'La demande de changer ce créneau n’est plus en cours.',
      { responded: 'true' },
    ],
    ['shiftcancel', { negotiation: ahead.id }, 'alert', 'La demande d’annuler ce créneau', { responded: 'true' }],
    ['identity', {}, `${account}/personal-info/identity`, 'Numéro du document'],
    ['availability', {}, `${account}/work-preferences/occupancies`, 'Choisir dans le calendrier'],
    ['meetinginvite', { data: meeting }, 'candidate/meetings/detail', 'Entretien'],
    ['clockinout', { data: ahead.id }, 'candidate/clockinout/main', 'Temps de travail'],
    ['personalinfo', {}, `${papers}/statute-fr`, 'Pas d’intérim'],
    [
      'AvailabilityRequest',
      { data: customer },
      `candidate/home/availability-request/${customer}`,
      'Rien ne convient ?',
    ],
    ['followcustomer', { data: 2003 }, `${lists}/followcustomer`, 'Le Petit Marché'],
    ['calendar', { application: { vacancyId: invite.job.id } }, 'candidate/vacancies', 'Samedi 14 mars'],
    ['vacancies', {}, 'candidate/vacancies', 'Lundi 9 mars'],
    ['candidatejobreminder', { negotiation: ahead.id }, 'dialog', 'Oui, je viens'],
    ['endorsements', { data: 1010 }, `${skills}/endorsement-notification`, 'Toujours de bonne humeur.'],
    ['certificate-denied', { data: certificate }, `${skills}/certificate-denied-notification`, 'La photo est floue.'],
    ['disputes', {}, 'candidate/timesheet/dispute/list', 'Aucune heure à vérifier'],
    ['permits', {}, `${papers}/permits`, 'Tu n’as pas besoin d’autorisation'],
    ['confirmcontractdays', {}, 'candidate/timesheet/list', 'Relevé d’heures'],
    ['proofofregistrationeducation', {}, `${papers}/proof-of-registration-education`, 'Envoie ton certificat'],
    ['candidate-freelance-invoice', { data: invoice }, `${account}/invoices/${invoice}`, `F-${invoice}`],
    ['chat', { customer, candidate: hugo.id }, 'candidate/chat/detail', 'Tu peux venir à six heures ?'],
    ['meetinginvite', { data: world.newId() }, 'candidate/meetings/detail', 'Ceci n’existe plus.'],
    ['a new kind', {}, lists, 'Nouvelle offre'],
    ['refreshcandidatehome', {}, 'candidate/home', 'Bonjour,'],
  ];
}

/** Olivier has jobs of all kinds, and lets the app look for stand-ins. */
function toOlivier({ world }: Sandbox): readonly Kind[] {
  const olivier = world.customers.find(({ lastName }) => lastName === 'Renard')!;
  world.dossiers.customer(olivier.id).hasAutoBackup = true;
  const find = among(world.jobs.ofCustomer(olivier));
  const [applicant, freelancer] = [find('Interim', Interested), find('Freelance', Interested)];
  const [coming, left] = [find('Interim', Accepted, GrossBlocked), find('Interim', Accepted, ClockedOut)];
  const cancelled = world.notifications.find(({ person, screen }) => person === olivier && screen === 'jobcanceled')!;
  const vacancy = world.blanketVacancies.find(({ customer }) => customer === olivier)!;
  const contract = world.blanketContracts.find((one) => one.customer === olivier && one.status === 'Accepted')!;

  const search = world.newId();
  const absent = world.jobs.ofCustomer(olivier).find(({ status }) => status === CancelledByCandidate)!;
  world.jobs.autoBackups.push({ id: search, cancelled: absent, status: 'Active', invited: [] });
  const { job, candidate } = applicant;
  const met = { ...world.jobs.meetings[0], id: world.newId(), job, candidate };
  const declined = { ...met, id: world.newId(), status: 'D' as const };
  world.jobs.meetings.push(met, declined);
  const refusal = { id: `${tell(world, olivier, 'MeetingInvitationDeclined', declined).id}` };
  write(world, { customer: olivier, candidate, sender: candidate, content: 'J’arrive à six heures.' });

  const jobs = 'customer/job-manage';
  const shifts = 'customer/shift-manage';
  return [
    ['autobackup-not-found-cus', { data: search }, `${jobs}/autobackup`, 'Nous cherchons encore'],
    [
      'interested',
      { vacancy: { vacancyType: 'FF', vacancyId: freelancer.job.id } },
      `${jobs}/candidates`,
      freelancer.job.title,
    ],
    ['interested', { job: job.id }, `${jobs}/candidates`, job.title],
    ['offer', { contractType: 'FF', data: find('Freelance', Accepted, GrossBlocked).id }, shifts, 'Mercredi 11 mars'],
    ['autobackup-accepted-cus', { data: search }, `${jobs}/autobackup`, 'Nous cherchons encore'],
    ['jobcandidates', { job: job.id }, `${jobs}/candidates`, job.title],
    ['jobdetail', { type: 'J', job: job.id }, `${jobs}/shifts`, job.description],
    [
      'jobdetail',
      { type: 'H', vacancy: { vacancyId: freelancer.job.id } },
      `${jobs}/shifts`,
      freelancer.job.description,
    ],
    ['jobcanceled', {}, 'customer/todos/job-cancelled', 'C’est dommage.', { id: `${cancelled.id}` }],
    ['jobcanceled', { job: job.id }, `${jobs}/candidates`, job.title, { responded: 'true' }],
    [
      'jobcanceled',
      { vacancy: { vacancyType: 'FF', vacancyId: freelancer.job.id } },
      `${jobs}/candidates`,
      freelancer.job.title,
      { responded: 'true' },
    ],
    ['meetingdeclined', {}, 'customer/todos/meeting-declined', 'ne peut pas venir à l’entretien', refusal],
    ['meetingdeclined', {}, 'alert', 'C’est déjà réglé.', { ...refusal, responded: 'true' }],
    ['meetingfeedback', { data: met.id }, 'customer/meetings/feedback', 'Note globale'],
    ['planning', { type: 'D', data: met.id }, shifts, 'Dimanche 8 mars'],
    ['planning', { type: 'P', date: '2026-03-12' }, shifts, 'Jeudi 12 mars'],
    ['planning', { job: coming.job.id, shift: coming.shift.id }, `${jobs}/shift-detail`, coming.job.description],
    ['feedback', { negotiation: left.id }, `${shifts}/confirm-hours`, 'Clôturer le créneau'],
    [
      'identityvalidation',
      { negotiation: coming.id },
      'customer/todos/identity-validation',
      'Comparez la carte d’identité',
    ],
    ['rating', { negotiation: left.id }, `${shifts}/confirm-hours`, 'Clôturer le créneau'],
    ['invoices', {}, 'customer/account/company-info/invoices', 'À payer'],
    ['blanketPlanning', { data: contract.id }, 'dialog', 'Pas de travail la semaine prochaine'],
    [
      'blanketvacancy-isinterested',
      { blanketVacancyId: vacancy.id, blanketApplicationId: vacancy.applications[1].id },
      `${jobs}/blanket-candidates`,
      '15 heures par semaine',
    ],
    ['timesheets', {}, 'customer/timesheet/list', '23 février – 1er mars'],
    [
      'timesheets',
      { data: world.jobs.ofCustomer(olivier).filter(isHired).find(awaitsApproval)!.id },
      'customer/timesheet/',
      'a travaillé ce jour-là',
    ],
    ['chat', { customer: olivier.id, candidate: candidate.id }, 'customer/chat/detail', 'J’arrive à six heures.'],
    ['planning', { type: 'D', data: world.newId() }, 'alert', 'Ceci n’existe plus.'],
    ['a new kind', {}, 'customer/notifications', 'Ne peut pas venir à l’entretien'],
    ['refreshcustomerhome', {}, 'customer/home', 'Bonjour,'],
  ];
}

async function follow(page: Page, [screen, extradata, place, shows, more]: Kind): Promise<void> {
  await tapPush(page, push(screen, extradata, more));
  const alert = page.getByRole('alertdialog');
  const where = place === 'alert' ? alert : place === 'dialog' ? page.locator('ion-modal') : page;
  if (where === page) await expect(page).toHaveURL(({ pathname }) => pathname.startsWith(`/${place}`));
  await expect(where.getByText(shows).locator('visible=true').first()).toBeVisible();
  if (place === 'alert') await answer(page, 'OK');
}

for (const [name, role, kindsOf] of [
  ['Hugo Moreau', 'candidate', toHugo],
  ['Olivier Renard', 'customer', toOlivier],
] as const)
  test(`each kind of notification leads a ${role} to its screen`, async ({ page, sandbox }) => {
    test.slow();
    const kinds = kindsOf(sandbox);
    await asOnPhone(page);
    await openAs(page, sandbox, name, '/');
    await expect(page).toHaveURL(`/${role}/home`);
    for (const kind of kinds) await test.step(kind[0], () => follow(page, kind));
  });
