import type { ApiVacancyTemplate } from '../../../src/app/api/core/models/vacancy-templates';
import { CandidateStatute } from '../../../src/app/core/common/candidate-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import { ApiStatute } from '../../../src/app/core/common/rest-models/contract-models';
import { toApiEquipmentType, toApiLevel, toApiVehicleType } from '../../../src/app/domain/jobs/requirement-codes';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { find } from '../../world/find';
import type { AutoBackup, Job, JobShift } from '../../world/jobs';
import { netPay } from '../../world/pay';
import { distance } from '../../world/places';
import type { RestHandlers } from '../handlers';
import { toOpenVacancy } from './blanket-vacancies';
import { addressOf, toSlots } from './records';

/** The customer's vacancies of both kinds, old ones to begin anew, and the search for stand-ins. */
export const customerVacancies: RestHandlers = {
  customerVacanciesGetVacancies: ({ customerid }, call) => {
    const isToCome = ({ shifts }: Job) => shifts.some((shift) => !call.world.jobs.isOver(shift));
    const blanket = call.world.blanketVacancies.filter(
      ({ customer, isOpen }) => isOpen && customer.id === Number(customerid),
    );
    const fixed = ownJobs(customerid, call)
      .filter((job) => job.isOpen && isToCome(job))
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
        const sheet = job.customer.company.subfunctions.find((one) => one.subfunction === job.subfunction);
        return {
          ...common,
          vacancyType: job.type === 'D' ? 'LegacyJobDay' : 'LegacyFixedInterim',
          customerSubfunctionId: sheet?.id ?? 1,
          shifts: job.shifts.map((shift) => {
            const { currentInterested, currentAccepted, currentOffered, totalInterested } = countsOf(shift, call);
            return {
              at: shift.at,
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
  customersVacancyTemplateGetCustomerVacancyTemplates: ({ id }, call) => ownJobs(id, call).map(toTemplate),

  customerAutoBackupContractsBEGet: ({ autobackupdayid }, call) => {
    const { id, status, cancelled, replacement } = autoBackup(autobackupdayid, call);
    const { job, shift, candidate } = cancelled;
    return {
      id,
      status,
      title: job.title,
      day: { at: shift.at },
      location: { city: job.address.city },
      customerSubfunctionId: job.customer.company.subfunctions.find((one) => one.subfunction === job.subfunction)?.id,
      originalCandidateId: candidate.id,
      replacement: replacement && {
        candidateId: replacement.candidate.id,
        wage: netPay(job, shift),
        distanceToWork: Math.round(distance(job.address, replacement.candidate.address)),
      },
    };
  },
  customerAutoBackupContractsBEClose: ({ autobackupdayid }, call) => {
    autoBackup(autobackupdayid, call).status = 'Closed';
  },
};

const ownJobs = (customer: number | string, { world }: Call) =>
  world.jobs.list.filter((job) => job.customer.id === Number(customer));

function autoBackup(id: number | string, { customer, world }: Call): AutoBackup {
  const found = find(world.jobs.autoBackups, id);
  if (found.cancelled.job.customer !== customer) throw new Refusal('There is no such day.', 404);
  return found;
}

export function interested(job: Job, { world }: Call): number {
  const waiting = world.jobs.negotiations.filter((nego) => nego.job === job && nego.status === NegoStatus.Interested);
  return new Set(waiting.map(({ candidate }) => candidate)).size;
}

export function countsOf(shift: JobShift, { world }: Call) {
  const all = world.jobs.ofShift(shift);
  const count = (status: NegoStatus) => all.filter((nego) => nego.status === status).length;
  return {
    currentAccepted: world.jobs.accepted(shift).length,
    currentOffered: count(NegoStatus.Offered),
    currentInterested: count(NegoStatus.Interested),
    totalInterested: all.filter(({ status }) => status && status !== NegoStatus.NotInterested).length,
  };
}

export function toVacancyDay(shift: JobShift, call: Call) {
  return { ...countsOf(shift, call), id: shift.id, at: shift.at, slots: toSlots(shift), numberOfPeople: shift.nr };
}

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
    educationFields: [],
    address: {
      ...addressOf(job),
      isCarpoolAddress: false,
      carpoolTime: null,
      sameLocationAsCompany: customer.company.locations.includes(job.address),
    },
    contact: { firstName: customer.firstName, lastName: customer.lastName },
    clothes: { dressCode: job.dress },
    allowedStatutes: job.statutes.map((statute) => ({
      statute: statutes[statute as keyof typeof statutes] ?? ApiStatute.Flex,
      requestedGrossPerHour: job.wage,
    })),
    created: shifts[0].at,
    from: shifts[0].at,
    to: shifts.at(-1)!.at,
  };
}

export function toNeeds({ wishes }: Job) {
  const skills = (list: Job['wishes']['software']) => list.map(({ id, level }) => ({ id, level: toApiLevel(level) }));
  return {
    languages: skills(wishes.languages),
    software: skills(wishes.software),
    programmingLanguages: skills(wishes.programmingLanguages),
    vehicles: wishes.vehicles.map(({ vehicle, required }) => ({ type: toApiVehicleType(vehicle), required })),
    equipments: wishes.equipment.map(({ equipment, required }) => ({ type: toApiEquipmentType(equipment), required })),
  };
}
