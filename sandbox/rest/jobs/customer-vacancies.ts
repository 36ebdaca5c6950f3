import type { ApiVacancyTemplate } from '#api/core/models/vacancy-templates';
import type { ApiFixedVacancy } from '#api/fr/models/freelance-vacancies';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { ApiStatute } from '#core/common/wire/rest-models/contract-models';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { find } from '#sandbox/world/find';
import { placeLetterOf, sheetOf, startOf, wageOf, type Job } from '#sandbox/world/jobs';
import { closeJob, editJob } from '#sandbox/world/work/changes';
import { invite } from '#sandbox/world/work/offers';
import type { RestHandlers } from '../handlers';
import { toOpenVacancy } from './blanket-vacancies';
import { addressOf, countsOf, interested, toNeeds, toVacancyDay, type Id } from './records';
import { readPlace, readWishes } from './vacancy-creation';

/** The customer's vacancies of both kinds, old ones to begin anew, and freelance work on certain days. */
export const customerVacancies: RestHandlers = {
  customerVacanciesGetVacancies: ({ customerid }, call) => {
    const isToCome = ({ shifts }: Job) => shifts.some((shift) => !call.world.jobs.isOver(shift));
    const blanket = call.world.blanketVacancies.filter(
      ({ customer, isOpen }) => isOpen && customer.id === Number(customerid),
    );
    const firstDay = ({ shifts }: Job) => shifts.map(({ at }) => at).sort()[0];
    const fixed = ownJobs(customerid, call)
      .filter((job) => job.isOpen && isToCome(job))
      .sort((first, second) => firstDay(first).localeCompare(firstDay(second)))
      .map((job) => {
        const common = {
          id: job.id,
          title: job.title,
          address: addressOf(job),
          isInstantContract: job.isInstantContract,
        };
        if (job.contract === 'Freelance')
          return {
            ...common,
            vacancyType: 'FixedFreelance',
            subfunctionId: job.subfunction.id,
            currentInterested: interested(job, call),
            days: job.shifts.map((shift) => toVacancyDay(shift, call)),
          } as const;
        return {
          ...common,
          vacancyType: job.type === 'D' ? 'LegacyJobDay' : 'LegacyFixedInterim',
          customerSubfunctionId: sheetOf(job)?.id ?? 1,
          shifts: job.shifts.map((shift) => {
            const { currentInterested, currentAccepted, currentOffered, totalInterested } = countsOf(shift, call);
            return {
              at: shift.at,
              isGivenUp: shift.isGivenUp,
              amountCandidatesWanted: shift.nr,
              amountCandidatesInterested: currentInterested,
              amountCandidatesAccepted: currentAccepted,
              amountCandidatesOffered: currentOffered,
              amountCandidatesInteracted: totalInterested,
            };
          }),
        } as const;
      });
    return [...fixed, ...blanket.map((vacancy) => toOpenVacancy(vacancy, call))];
  },
  customersVacancyTemplateGetCustomerVacancyTemplates: ({ id }, call) =>
    ownJobs(id, call)
      .filter(({ shifts }) => shifts.length)
      .map(toTemplate),

  customerFixedFreelanceVacancyFRGetFixedFreelanceVacancy: ({ vacancyid }, call) =>
    toVacancy(ownVacancy(vacancyid, call), call),
  customerFixedFreelanceVacancyFRGetRequirements: ({ vacancyid }, call) => toNeeds(ownVacancy(vacancyid, call)),
  customerFixedFreelanceVacancyFRUpdateVacancy: ({ vacancyid, fixedFreelanceVacancyUpdateData: given }, call) => {
    const job = ownVacancy(vacancyid, call);
    const title = given?.title ?? job.title;
    const description = given?.description ?? job.description;
    const isInstantContract = given?.isInstantContract ?? job.isInstantContract;
    const address = given?.address ? readPlace(given.address, call.customer) : job.address;
    const wishes = readWishes(given ?? {}, job.wishes);
    editJob(call.world, job, { title, description, isInstantContract, address, wishes });
  },
  customerFixedFreelanceVacancyFRCloseFixedFreelanceVacancy: ({ vacancyid }, call) => {
    closeJob(call.world, ownVacancy(vacancyid, call));
  },
  customerFixedFreelanceVacancyFRDisableApplyToAllDays: ({ vacancyid }, call) => {
    ownVacancy(vacancyid, call).mustAcceptAllDays = false;
  },
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForAll: ({ vacancyid }, call) => {
    invite(call.world, ownVacancy(vacancyid, call));
  },
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForCandidate: ({ vacancyid, ...given }, call) => {
    const { candidateId } = given.customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest!;
    invite(call.world, ownVacancy(vacancyid, call), [call.world.candidate(candidateId)]);
  },
};

/** The customer's own freelance work. */
export function ownVacancy(id: Id, { customer, world }: Call): Job {
  const job = find(world.jobs.list, id);
  if (job.customer !== customer || job.contract !== 'Freelance') throw new Refusal('There is no such vacancy.', 404);
  return job;
}

const ownJobs = (customer: Id, { world }: Call) => world.jobs.madeBy(world.customer(customer));

const statutes = { [CandidateStatute.Normal]: ApiStatute.Normal, [CandidateStatute.Student]: ApiStatute.Student };

function toTemplate(job: Job): ApiVacancyTemplate {
  const { id, customer, subfunction, wishes, shifts } = job;
  return {
    id,
    functionId: subfunction.function.id,
    subfunctionId: subfunction.id,
    jobTitle: job.title,
    description: job.description,
    vacancyType: job.contract === 'Freelance' ? 'FixedFreelance' : 'FixedInterim',
    ...toNeeds(job),
    educationId: wishes.education,
    educationFields: wishes.educationFields,
    address: {
      ...addressOf(job),
      isCarpoolAddress: placeLetterOf(job) === 'C',
      carpoolTime: job.details?.carpooltime || null,
      sameLocationAsCompany: placeLetterOf(job) === 'Y',
    },
    contact: { firstName: customer.firstName, lastName: customer.lastName },
    clothes: { dressCode: job.dress },
    allowedStatutes: job.statutes.map((statute) => ({
      statute: statutes[statute as keyof typeof statutes] ?? ApiStatute.Flex,
      requestedGrossPerHour: wageOf(job, statute),
    })),
    created: shifts[0].at,
    from: shifts[0].at,
    to: shifts.at(-1)!.at,
  };
}

export function toVacancy(job: Job, call: Call): ApiFixedVacancy {
  const expiry = startOf(job.shifts[0]).toISOString();
  const isFilled = job.shifts.every((shift) => countsOf(shift, call).currentAccepted >= shift.nr);
  return {
    ...toNeeds(job),
    id: job.id,
    subfunctionId: job.subfunction.id,
    title: job.title,
    description: job.description,
    dressCode: job.dress,
    status: isFilled ? 'Filled' : job.isOpen ? 'Searching' : 'Closed',
    isSearch: job.isForAll,
    expiry,
    applyToAllDays: job.mustAcceptAllDays,
    isInstantContract: job.isInstantContract,
    instantContractType: job.isInstantContract ? 'Speed' : 'None',
    tool: 'None',
    currentInterested: interested(job, call),
    feePerHour: job.wage,
    address: addressOf(job),
    educationId: job.wishes.education,
    educationFields: job.wishes.educationFields,
    languageIds: job.wishes.languages.map(({ id }) => id),
    days: job.shifts.map((shift) => ({
      ...toVacancyDay(shift, call),
      expiry: startOf(shift).toISOString(),
      practical: '',
    })),
  };
}
