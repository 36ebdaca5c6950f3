import { JobTarget, JobTool } from '#core/common/work/job-kinds';
import { flagToBoolean, toServerValue } from '#core/common/wire/wire-flags';
import type { Job } from './job';

export type ICreateJob = ReturnType<typeof toCreateJob>;
export type ICreateJobV2 = ReturnType<typeof toCreateJobV2>;

const flag = (value: unknown) => toServerValue(flagToBoolean(value));

/** What the backend needs to make a job. The job must have its customer. */
export function toCreateJob(job: Job) {
  const { initials, function: replaced, expectedReturnDate } = job.replacement;
  return {
    id: job.id,
    nostringmedicalreq: flag(job.nomedicalreq),
    hasdress: flag(job.hasdress),
    shouldbedriver: flag(job.shouldbedriver),
    allownormal: flag(job.allownormal),
    allowstudent: flag(job.allowstudent),
    allowflex: flag(job.allowflex),
    flexistatutelegallypossible: flagToBoolean(job.allowflex),
    sameloc: job.sameloc,
    target: job.studentjob ? JobTarget.Student : job.volunteerjob ? JobTarget.Volunteer : JobTarget.Normal,
    shifts: job.shifts,
    // One that stands there twice has its first level.
    languages: job.languages.map(({ id }) => ({
      id,
      selected: true,
      level: job.languages.find((language) => language.id === id)?.level ?? null,
    })),
    education: job.education,
    educationfields: job.education ? job.educationFields : [],
    vehicles: job.vehicles.map(({ vehicle, required }) => ({ vehicle, required })),
    equipments: job.equipment.map(({ equipment, required }) => ({ equipment, required })),
    software: job.software,
    programminglanguages: job.programminglanguages,
    country: job.country,
    customer: job.customer!.id,
    title: job.title,
    candidatecriteria: job.candidatecriteria,
    function: job.function,
    subfunction: job.subfunction,
    possibletill: job.possibletill,
    type: job.type,
    description: job.description,
    dress: job.dress,
    street: job.street,
    nr: job.nr,
    bus: job.bus,
    zip: job.zip,
    city: job.city,
    carpooltime: job.carpooltime,
    rgphnormal: job.rgphnormal,
    rgphstudent: job.rgphstudent,
    rgphflex: job.rgphflex,
    rgph: job.rgph,
    companyunit: job.companyunit,
    team: job.team,
    tool: JobTool.None,
    workaftermin: job.workaftermin,
    matcher: job.matcher,
    contactpersonfirstname: job.contactpersonfirstname,
    contactpersonlastname: job.contactpersonlastname,
    motive: job.motive || null,
    reason: job.reason || null,
    reasondetail: job.reasondetail || null,
    autoBackupEnabled: job.autoBackupEnabled,
    replacement: initials && replaced && expectedReturnDate ? job.replacement : null,
    acknowledgedSimilarWork: job.acknowledgedSimilarWork,
  };
}

export function toCreateJobV2(job: Job) {
  const { isJobsheetValid, isInstantContract, locationId, locationHash, longitude, latitude } = job;
  return { ...toCreateJob(job), isJobsheetValid, isInstantContract, locationId, locationHash, longitude, latitude };
}
