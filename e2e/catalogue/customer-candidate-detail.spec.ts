import type { Sandbox } from '#sandbox/sandbox';
import { NegoStatus } from '#core/common/work/nego-status';
import { fillProfile } from '../filled-profile';
import { catalogue } from './catalogue';

const sofie = { as: 'Sofie Claes' };
const emma = { id: 1001, firstname: 'Emma', lastname: 'Peeters', statute: 'S', type: 'F', hascontractwithcust: true };
const profile = 'customer/candidate-detail';

/** Emma and a job of Sofie's, as the list of its candidates hands her over. */
function fromJob(status: NegoStatus, { world, clock }: Sandbox) {
  const { job } = world.jobs.negotiations.find((nego) => nego.candidate.id === emma.id && nego.status === status)!;
  const shifts = world.jobs.of(job, world.candidate(emma.id)).map(({ id: negotiation, shift }) => ({
    id: shift.id,
    negotiation,
    at: shift.at,
    parts: shift.parts,
    expiry: 40,
    gross: 92.4,
    chosen: true,
    canedit: true,
    selected: 0,
    wanted: 2,
  }));
  const negotiationInfo = { appliedAt: clock.at(-1, 9), expiresAt: clock.at(2, 9) };
  return {
    candidate: { ...emma, status, shifts, negotiationInfo, highlight: 'TopMatch', totalscore: 4.6, type: 'N' },
    job: {
      id: job.id,
      type: 'N',
      subfunction: job.subfunction.id,
      candidatecriteria: 'Den Überblick.',
    },
  };
}

/** She has answered what Sofie wants to know. */
function answer(sandbox: Sandbox): void {
  fillProfile(sandbox);
  const { world } = sandbox;
  const { job } = fromJob(NegoStatus.Interested, sandbox);
  Object.assign(
    world.jobs.list.find(({ id }) => id === job.id)!,
    { criteria: 'Behält in vollen Räumen den Überblick.' },
  );
  world.criteriaAnswers.set(`${job.id} ${emma.id}`, [{ questionId: 1, answer: 'Ja, am liebsten mit vielen Gästen.' }]);
  Object.assign(world.customer(2001).profile, { isFasterInterestedFeedback: true });
}

const fromPool = { ...sofie, at: profile, given: fillProfile, input: () => ({ candidate: emma, isFromPeople: true }) };

catalogue('Candidate profile', [
  {
    ...sofie,
    name: 'somebody who wants a job',
    at: profile,
    given: answer,
    input: (sandbox) => fromJob(NegoStatus.Interested, sandbox),
    shows: 'Volle Abende',
  },
  {
    ...sofie,
    name: 'answers to the customer’s questions',
    at: profile,
    given: answer,
    input: (sandbox) => fromJob(NegoStatus.Interested, sandbox),
    tap: [/Ihr Wunschprofil/],
    shows: 'am liebsten mit vielen Gästen',
  },
  {
    ...sofie,
    name: 'somebody with an offer',
    at: profile,
    input: (sandbox) => fromJob(NegoStatus.Offered, sandbox),
    shows: 'Angebot gesendet',
  },
  { ...fromPool, name: 'a favourite', shows: 'Volle Abende' },
  { ...fromPool, name: 'what customers wrote', tap: ['Erfahrung'], shows: 'achtzig Gästen' },
  { ...fromPool, name: 'skills', tap: ['Fähigkeiten'], shows: 'Secundair onderwijs' },
  { ...fromPool, name: 'educations', tap: ['Fähigkeiten', 'Secundair onderwijs'], shows: 'Hotelfachschule am Meer' },
  { ...fromPool, name: 'certificates', tap: ['Fähigkeiten', 'Eerste hulp'], shows: 'Alle Zertifikate' },
  { ...fromPool, name: 'what friends say', tap: ['Fähigkeiten', 'Opgewekt'], shows: 'Emma lacht' },
  { ...fromPool, name: 'preferences', tap: ['Präferenzen'], shows: 'Tariflohn' },
  { ...fromPool, name: 'changing them', tap: ['Präferenzen', 'Bearbeiten'], shows: 'Übliche Fahrtkosten' },
  {
    ...sofie,
    name: 'a newcomer',
    at: profile,
    input: () => ({ candidate: { id: 1009, firstname: 'Lotte', lastname: 'Janssens', type: 'N' }, isFromPeople: true }),
    shows: 'fehlt noch: ',
  },
  {
    ...sofie,
    name: 'somebody who may not work now, found by a code on paper',
    at: profile,
    given: ({ world }) => Object.assign(world.candidate(1001).profile, { allActivitiesDisallowed: true }),
    input: () => ({ candidate: { ...emma, origin: 'QR' }, isFromPeople: true }),
    shows: 'Zurzeit nicht verfügbar',
  },
  {
    ...sofie,
    name: 'what that code means',
    at: profile,
    input: () => ({ candidate: { ...emma, origin: 'QR' }, isFromPeople: true }),
    tap: [/QR/],
    shows: 'Ihr Code wurde gescannt',
  },
]);
