import type { Sandbox } from '#sandbox/sandbox';
import { sheetOf } from '#sandbox/world/jobs';
import { apply, offer } from '#sandbox/world/work/offers';
import { askForHours, askToCancel } from '#sandbox/world/work/changes';
import { NegoStatus } from '#core/common/work/nego-status';
import { catalogue } from './catalogue';

const at = 'candidate/vacancies/details';
const emma = { as: 'Emma Peeters', at };

const ownedBy = ({ world }: Sandbox, firstName: string, status?: NegoStatus, contract = 'Interim') =>
  world.jobs.negotiations.find(
    (nego) => nego.candidate.firstName === firstName && nego.status === status && nego.job.contract === contract,
  )!;

const accept = /^Für .* annehmen$/;
const mayCheckIdentity = 'Das Unternehmen darf am Tag selbst meine Identität prüfen*';

const needs = (demands: Partial<NonNullable<ReturnType<typeof sheetOf>>>) => (sandbox: Sandbox) =>
  void Object.assign(sheetOf(ownedBy(sandbox, 'Emma', NegoStatus.Offered).job)!, demands);

/** Emma's invites to a job of two days. */
const weekendOf = ({ jobs }: Sandbox['world']) => {
  const { job, candidate } = jobs.negotiations.find(
    (nego) => nego.candidate.id === 1001 && nego.job.shifts.length === 2,
  )!;
  return jobs.of(job, candidate);
};

/** The first of Emma's jobs in this state. */
const inState = (status?: NegoStatus) => (sandbox: Sandbox) => {
  const { id } = ownedBy(sandbox, 'Emma', status);
  return status ? { type: 'fixedContract', negoId: id } : { type: 'fixedVacancy', inviteId: id };
};

catalogue('Candidate jobs', [
  { name: 'a vacancy', ...emma, input: inState(), shows: 'Twee drukke dagen' },
  { name: 'a vacancy’s company', ...emma, input: inState(), tap: ['Unternehmen'], shows: 'Zon Horeca BV' },
  { name: 'a vacancy’s shifts', ...emma, input: inState(), tap: ['Schichten'], shows: 'Alle abwählen' },
  { name: 'an application', ...emma, input: inState(NegoStatus.Interested), shows: 'Doch kein Interesse' },
  { name: 'an offer', ...emma, input: inState(NegoStatus.Offered), shows: 'Angebot erhalten' },
  { name: 'a contract', ...emma, input: inState(NegoStatus.Accepted), shows: 'Vraag aan de deur naar Sam' },
  {
    name: 'a day taken out of an application',
    ...emma,
    given: ({ world }) => {
      const { job, candidate } = world.jobs.negotiations.find(
        (nego) => nego.candidate.id === 1001 && nego.job.shifts.length === 2,
      )!;
      const [saturday, ...others] = world.jobs.of(job, candidate);
      // One that was offered stands beside those that wait.
      const shift = { ...job.shifts[0], id: world.newId(), at: '2026-03-16' };
      const offered = world.jobs.connect(job, shift, candidate, saturday.why);
      apply(world, [saturday, ...others]);
      offer(world, [offered]);
    },
    input: ({ world }) => {
      const applied = world.jobs.negotiations.find(
        (nego) => nego.candidate.id === 1001 && nego.job.shifts.length === 2 && nego.status === NegoStatus.Interested,
      )!;
      return { type: 'fixedContract', negoId: applied.id };
    },
    tap: ['Schichten', /^za 14/],
    shows: 'Kein Interesse: za 14 mrt',
  },
  {
    name: 'a day to stand in',
    ...emma,
    input: ({ world }) => ({ type: 'autoBackupContract', autobackupId: world.jobs.autoBackups[0].id }),
    shows: 'Angebot erhalten',
  },
  {
    name: 'work on a school day',
    ...emma,
    given: ({ world }) => void (world.candidate(1001).birthday = '2009-05-01'),
    input: ({ world }) => ({ type: 'autoBackupContract', autobackupId: world.jobs.autoBackups[0].id }),
    tap: ['Annehmen', 'Schoolvakantie'],
    shows: 'Sag uns, warum du dann arbeiten kannst',
  },
  {
    name: 'freelance work',
    as: 'Hugo Moreau',
    at,
    input: (sandbox) => {
      const { id: inviteId, job } = ownedBy(sandbox, 'Hugo', undefined, 'Freelance');
      return { type: 'fixedFreelance', inviteId, jobId: job.id };
    },
    shows: 'Interesse zeigen',
  },
  {
    name: 'a freelance offer',
    as: 'Hugo Moreau',
    at,
    input: (sandbox) => ({
      type: 'fixedFreelanceContract',
      componentId: ownedBy(sandbox, 'Hugo', NegoStatus.Offered, 'Freelance').id,
    }),
    shows: 'Angebot erhalten',
  },
  {
    name: 'regular work',
    as: 'Camille Laurent',
    at,
    input: ({ world }) => ({
      type: 'blanketVacancyViaApplication',
      applicationId: world.blanketVacancies[0].applications[0].id,
    }),
    shows: 'Doch kein Interesse',
  },
  {
    name: 'the shifts of an offer',
    ...emma,
    given: ({ world }) => offer(world, weekendOf(world)),
    input: ({ world }) => ({ type: 'fixedContract', negoId: weekendOf(world)[0].id }),
    tap: ['Annehmen', mayCheckIdentity],
    shows: 'Das Unternehmen darf am Tag selbst',
  },
  {
    name: 'safety shoes',
    ...emma,
    given: needs({ demands: { safetyShoes: true } }),
    input: inState(NegoStatus.Offered),
    tap: [mayCheckIdentity, 'Weiter', 'Ich brauche ein Paar'],
    shows: 'Schuhgröße',
  },
  {
    name: 'a job sheet to read',
    ...emma,
    given: needs({ hasInformationDocument: true, demands: { safetyShoes: true } }),
    input: inState(NegoStatus.Offered),
    tap: [mayCheckIdentity, 'Weiter', 'Ich habe Sicherheitsschuhe', 'Angebot annehmen'],
    shows: 'Lies das Tätigkeitsprofil',
  },
  {
    name: 'safety documents in Germany',
    as: 'Lena Hoffmann',
    at,
    input: ({ world }) => ({
      type: 'fixedContract',
      negoId: world.jobs.negotiations.find(
        (nego) => nego.candidate.firstName === 'Lena' && nego.status === NegoStatus.Offered,
      )!.id,
    }),
    tap: [mayCheckIdentity, accept, 'Später', 'Annehmen', 'Ich habe das gelesen und verstanden*'],
    shows: 'Sicherheitsdokument',
  },
  {
    name: 'will you come',
    as: 'Emma Peeters',
    at: 'candidate/jobs/reminder',
    input: (sandbox) => ({ negotiationId: ownedBy(sandbox, 'Emma', NegoStatus.Accepted).id }),
    shows: 'Ja, ich komme',
  },
  {
    name: 'other hours on a freelance day',
    as: 'Hugo Moreau',
    at: 'candidate/jobs/fixed-freelance-change-request',
    given: (sandbox) => {
      const nego = ownedBy(sandbox, 'Hugo', NegoStatus.Accepted, 'Freelance');
      const { at: day, parts } = nego.terms!;
      askForHours(sandbox.world, nego, {
        at: day,
        parts: parts.map(({ start, stop }) => ({ start: start + 60, stop })),
      });
    },
    input: (sandbox) => {
      const { id, job, candidate } = ownedBy(sandbox, 'Hugo', NegoStatus.ChangeRequest, 'Freelance');
      const contractId = sandbox.world.jobs.of(job, candidate)[0].id;
      return { contractDayId: id, contractId, customerId: job.customer.id, subfunctionId: job.subfunction.id };
    },
    shows: 'Annehmen',
  },
  {
    name: 'a changed shift',
    as: 'Emma Peeters',
    at: 'candidate/jobs/changed-shift?negoId&deleting',
    given: (sandbox) => {
      const nego = ownedBy(sandbox, 'Emma', NegoStatus.Accepted);
      const { at: day, parts } = nego.terms!;
      askForHours(sandbox.world, nego, {
        at: day,
        parts: parts.map(({ start, stop }) => ({ start: start + 60, stop })),
      });
    },
    input: (sandbox) => ({ negoId: ownedBy(sandbox, 'Emma', NegoStatus.ChangeRequest).id, deleting: false }),
    shows: 'Geänderte Schicht',
  },
  {
    name: 'a day that the company cancels',
    as: 'Emma Peeters',
    at: 'candidate/jobs/changed-shift?negoId&deleting',
    given: (sandbox) =>
      askToCancel(sandbox.world, [ownedBy(sandbox, 'Emma', NegoStatus.Accepted)], 'The oven is broken'),
    input: (sandbox) => ({ negoId: ownedBy(sandbox, 'Emma', NegoStatus.CancelRequest).id, deleting: true }),
    shows: 'The oven is broken',
  },
]);
