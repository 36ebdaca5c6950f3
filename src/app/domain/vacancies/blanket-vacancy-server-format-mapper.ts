import type { ApiMotive } from '#api/fr/models/blanket-work';
import { toNoon } from '#core/common/dates/dates';
import { JobTarget, StatuteTarget } from '#core/common/work/job-kinds';
import { ApiStatute } from '#core/common/wire/rest-models/contract-models';
import { ApiJobTool } from '#core/common/wire/rest-models/vacancy-models';
import { flagToBoolean } from '#core/common/wire/wire-flags';
import type { Job } from '../jobs/job';
import type { BlanketJobInfo } from './blanket-job';
import { sanitizeMotive } from './motive';
import { toVacancyAddress } from './vacancy-address';
import { WorkWeekOption, workWeekOptions } from './work-week-option';

const targets: Readonly<Record<string, StatuteTarget | undefined>> = {
  [JobTarget.Employee]: StatuteTarget.Employee,
  [JobTarget.Student]: StatuteTarget.Student,
  [JobTarget.Volunteer]: StatuteTarget.Volunteer,
};

const shownContracts = ['Accepted', 'Declined', 'Offered', 'Paused', 'Resent', 'Revoke', 'TooLate'];

/** Between a job as customers make it and the backend's records of regular work. */
export class BlanketVacancyServerFormatMapper {
  readonly getAddressFromJob = toVacancyAddress;
  readonly sanitizeMotive = sanitizeMotive;

  convertBooleansToWorkWeekOption(workInWeek: boolean, workInWeekend: boolean): WorkWeekOption {
    if (!workInWeek) return WorkWeekOption.weekend;
    return workInWeekend ? WorkWeekOption.both : WorkWeekOption.week;
  }

  convertWorkWeekOptionToBooleans(option: WorkWeekOption) {
    if (!Object.values(WorkWeekOption).includes(option)) return undefined;
    return { workInWeek: option !== WorkWeekOption.weekend, workInWeekend: option !== WorkWeekOption.week };
  }

  /** Key of a text. */
  getLabelForWorkWeekOption(option: WorkWeekOption): string {
    return (workWeekOptions.find(({ id }) => id === option) ?? workWeekOptions[0]).name;
  }

  mapJobAndBlanketInfoToCreateBlanketVacaServerFormat(job: Job, info: BlanketJobInfo) {
    const { candidateIds, ...body } = this.mapJobAndBlanketInfoToCreateBlanketContractServerFormat(job, info, []);
    const { acknowledgedSimilarWork } = job;
    return { ...body, requiredPeople: info.nrOfPeopleNeeded, candidateIds, acknowledgedSimilarWork };
  }

  mapJobAndBlanketInfoToCreateBlanketContractServerFormat(
    job: Job,
    { startDate, endDate, roster }: BlanketJobInfo,
    candidateIds: readonly number[],
  ) {
    const { customer } = job;
    const subfunction = customer?.subfunctions.find(({ id }) => id === job.subfunction);
    return {
      address: this.getAddressFromJob(job),
      customerId: customer?.id,
      customerSubfunctionId: subfunction?.customerSubfunctionId ?? 1,
      allowedStatutes: this.mapStatutesToNewServerFormat(job),
      team: job.team > 0 ? job.team : null,
      companyUnit: job.companyunit,
      tool: ApiJobTool.None,
      description: job.description,
      shouldBeDriver: flagToBoolean(job.shouldbedriver),
      educationId: job.education,
      target: this.mapJobTargetToNewServerFormat(job.target),
      title: job.title,
      contact: { firstName: job.contactpersonfirstname, lastName: job.contactpersonlastname },
      languageIds: job.languages.map(({ id }) => Number(id)),
      clothes: { dressCode: job.dress },
      from: toNoon(startDate),
      to: endDate && toNoon(endDate),
      roster,
      candidateIds,
    };
  }

  mapStatutesToNewServerFormat(job: Job) {
    const statutes = [
      [job.allownormal, ApiStatute.Normal, job.rgphnormal],
      [job.allowflex, ApiStatute.Flex, job.rgphflex],
      [job.allowstudent, ApiStatute.Student, job.rgphstudent],
    ] as const;
    return statutes.flatMap(([isAllowed, statute, requestedGrossPerHour]) =>
      flagToBoolean(isAllowed) ? [{ statute, requestedGrossPerHour }] : [],
    );
  }

  mapJobTargetToNewServerFormat(target: string | undefined): StatuteTarget {
    return targets[target ?? ''] ?? StatuteTarget.Normal;
  }

  /** Only French jobs have a motive. */
  getMotiveInfoInServerFormat(job: Job): { motiveInfo: ApiMotive | null } {
    const { motive, reasondetail, reason, replacement } = job;
    return { motiveInfo: motive && motive > 0 ? sanitizeMotive(motive, reasondetail, reason, replacement) : null };
  }

  doesSupportBlanketApplicationStatusInCandidatesList(status: string): boolean {
    return status.toLowerCase() === 'interested';
  }

  doesSupportBlanketContractStatusInCandidatesList(status: string): boolean {
    return shownContracts.includes(status);
  }
}
