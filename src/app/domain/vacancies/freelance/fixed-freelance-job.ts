/*
 * Translates a freelance job into the forms that the API takes. Vacancies of all kinds go through
 * toFreelanceVacancy, to which the fixed kind adds its days; a direct offer takes only the basic
 * fields from common, its days and the acknowledgement. Education fields are sent only along with
 * a chosen education, and otherwise become an empty list. Most missing values get a neutral
 * fallback here, so an unfinished job still converts without an error about them.
 */
import type { ApiDirectOffer } from '#api/fr/models/freelance-contracts';
import type { ApiFixedVacancyRequest, ApiSkill } from '#api/fr/models/freelance-vacancies';
import { ApiJobTool } from '#core/common/wire/rest-models/vacancy-models';
import type { Shift } from '#core/models/shift';
import type { JobEducationField, JobEquipment, JobVehicle } from '#domain/jobs/job';
import { toApiLevel } from '#domain/jobs/requirement-codes';
import { toVacancyAddress, type AddressOfJob } from '../vacancy-address';

/**
 * The id can be a text as well as a number; toSkills makes it a number.
 */
interface Skill {
  readonly id: number | string;
  readonly level?: string | null;
}

/** A freelance vacancy on certain days, as far as the customer has filled it in. */
export interface FixedFreelanceJob extends AddressOfJob {
  readonly subfunctionId?: number;
  readonly title?: string;
  readonly description?: string;
  readonly dress?: string;
  readonly shifts?: readonly (Shift & { readonly amountOfCandidates: number })[];
  readonly educationId?: number | null;
  readonly educationFields?: readonly JobEducationField[];
  readonly vehicles?: readonly JobVehicle[];
  readonly equipment?: readonly JobEquipment[];
  readonly software?: readonly Skill[];
  readonly programmingLanguages?: readonly Skill[];
  readonly languages?: readonly Skill[];
  readonly wagePerHour?: number;
  readonly isInstantContract?: boolean;
  readonly acknowledgedSimilarWork?: boolean;
  readonly mustAcceptAllDays?: boolean;
}

/**
 * Without shifts the list of days is empty. Each day carries its own number of people, so two
 * shifts can ask for different numbers.
 */
export function toFixedFreelanceVacancyCreationData(job: FixedFreelanceJob): ApiFixedVacancyRequest {
  return {
    ...toFreelanceVacancy(job),
    days: (job.shifts ?? []).map((shift) => ({
      ...toDay(shift),
      numberOfPeople: shift.amountOfCandidates,
      practical: '',
    })),
    isInstantContract: Boolean(job.isInstantContract),
    applyToAllDays: Boolean(job.mustAcceptAllDays),
  };
}

/** What freelance vacancies of all kinds tell. */
export function toFreelanceVacancy(job: Omit<FixedFreelanceJob, 'shifts'>) {
  return {
    ...common(job),
    educationId: job.educationId ?? null,
    educationFields: (job.educationId && job.educationFields) || [],
    vehicles: job.vehicles?.map(({ vehicle: type, required }) => ({ type, required: Boolean(required) })),
    equipments: job.equipment?.map(({ equipment: type, required }) => ({ type, required: Boolean(required) })),
    software: toSkills(job.software?.filter(hasLevel)),
    programmingLanguages: toSkills(job.programmingLanguages?.filter(hasLevel)),
    languages: toSkills(job.languages),
    tool: ApiJobTool.None,
    ...acknowledgement(job),
  };
}

/**
 * Here toDay is used alone, so a day holds just its date and slots. Vehicles, skills and education
 * are not part of an offer.
 */
export function toFixedFreelanceDirectOfferContract(job: FixedFreelanceJob): ApiDirectOffer['contract'] {
  return { ...common(job), contractDays: (job.shifts ?? []).map(toDay), ...acknowledgement(job) };
}

/**
 * Missing texts become empty and a missing subfunction 0, but the fee has no fallback: it is only
 * asserted, and stays undefined if no wage was given.
 */
function common(job: Omit<FixedFreelanceJob, 'shifts'>) {
  return {
    subfunctionId: job.subfunctionId ?? 0,
    title: job.title ?? '',
    description: job.description ?? '',
    address: toVacancyAddress(job),
    dressCode: job.dress ?? '',
    externalReference: '',
    feePerHour: job.wagePerHour!,
  };
}

/**
 * A number is taken as milliseconds since 1970 and made a Date; other values pass unchanged.
 */
function toDay({ at, parts }: Shift) {
  return { at: typeof at === 'number' ? new Date(at) : at, slots: toSlots(parts) };
}

/**
 * A break of 0 and a missing break both go out as null.
 */
export const toSlots = (parts: Shift['parts']) =>
  parts.map(({ start: from, stop: to, break: pause }) => ({ from, to, break: pause || null }));

/**
 * The key is left out altogether unless the work was acknowledged, so false is never sent.
 */
const acknowledgement = (job: FixedFreelanceJob) =>
  job.acknowledgedSimilarWork ? ({ acknowledgedSimilarWork: true } as const) : {};

/**
 * Null and undefined both count as no level. Software and programming languages without one are
 * dropped before toSkills; languages skip this filter and are sent regardless.
 */
const hasLevel = ({ level }: Skill) => (level ?? null) !== null;

/**
 * A missing list becomes an empty one through the default. An id of '12' goes out as 12, while a
 * text that is no number would become NaN.
 */
export const toSkills = (skills: readonly Skill[] = []): ApiSkill[] =>
  skills.map(({ id, level }) => ({ id: Number(id), level: toApiLevel(level) }));
