import type { ApiVacancyTemplate } from '#api/core/models/vacancy-templates';
import { parseApiDate } from '#core/common/dates/dates';
import { sum } from '#core/common/values/values';
import { ApiStatute } from '#core/common/wire/rest-models/contract-models';
import { isFreelanceVacancyType, vacancyTypePill } from '#core/view/vacancy-type-pill';
import { toCountryEnum } from '../users/logged-in-user';
import { Job, JobPlace } from './job';
import { mapEquipmentKind, mapRequirementLevel, mapVehicleKind } from './requirement-codes';

type Wage = 'rgphnormal' | 'rgphflex' | 'rgphstudent';
type Allowance = 'allownormal' | 'allowflex' | 'allowstudent';

const statutes: readonly [ApiStatute, Allowance, Wage][] = [
  [ApiStatute.Normal, 'allownormal', 'rgphnormal'],
  [ApiStatute.Flex, 'allowflex', 'rgphflex'],
  [ApiStatute.Student, 'allowstudent', 'rgphstudent'],
];

export type VacancyTemplate = ReturnType<typeof mapVacancyTemplate>;

/** A template as lists show it. */
export function mapVacancyTemplate(template: ApiVacancyTemplate) {
  const { created, educationId, from, to, motiveInfo, vacancyType } = template;
  return {
    ...template,
    created: created ? parseApiDate(created) : undefined,
    educationId: educationId || null,
    from: parseApiDate(from),
    till: parseApiDate(to),
    motiveInfo: motiveInfo ? mapMotive(motiveInfo) : undefined,
    pill: vacancyTypePill(vacancyType),
    isFreelance: isFreelanceVacancyType(vacancyType),
  };
}

function mapMotive(motive: NonNullable<ApiVacancyTemplate['motiveInfo']>) {
  const { motiveId = null, reasonId = null, replacement } = motive;
  return {
    ...motive,
    motiveId,
    reasonId,
    replacement: replacement
      ? { ...replacement, expectedReturnDate: parseApiDate(replacement.expectedReturnDate) }
      : undefined,
  };
}

/** A new job that begins as its template was. Dates and motive belong to the old one. */
export function mapVacancyFromTemplate(
  template: Omit<ApiVacancyTemplate, 'created' | 'from' | 'to' | 'motiveInfo'>,
): Job {
  const { address, contact } = template;
  const carpooltime = address.carpoolTime ?? 0;
  const isCarpool = address.isCarpoolAddress && carpooltime > 0;
  const skills = (list: ApiVacancyTemplate['software']) =>
    (list ?? []).map(({ id, level }) => ({ id, level: mapRequirementLevel(level) }));

  return Object.assign(new Job({}, false), {
    id: template.id,
    function: template.functionId,
    subfunction: template.subfunctionId,
    title: template.jobTitle ?? '',
    description: template.description,
    languages: skills(template.languages),
    education: template.educationId ?? null,
    educationFields: (template.educationFields ?? []).map(({ category, subcategory = null }) => ({
      category,
      subcategory,
    })),
    vehicles: (template.vehicles ?? []).map(({ type, required }) => ({
      vehicle: mapVehicleKind(String(type)),
      required,
    })),
    equipment: (template.equipments ?? []).map(({ type, required }) => ({
      equipment: mapEquipmentKind(String(type)),
      required,
    })),
    programminglanguages: skills(template.programmingLanguages),
    software: skills(template.software),
    street: address.street,
    nr: address.number,
    bus: address.bus ?? '',
    zip: address.zipcode,
    city: address.city,
    country: toCountryEnum(address.country),
    carpooltime,
    sameloc: isCarpool ? JobPlace.Carpool : address.sameLocationAsCompany ? JobPlace.Own : JobPlace.Elsewhere,
    longitude: address.longitude,
    latitude: address.latitude,
    contactpersonfirstname: contact?.firstName ?? '',
    contactpersonlastname: contact?.lastName ?? '',
    dress: template.clothes?.dressCode ?? '',
    ...allowedStatutes(template),
    companyunit: template.companyUnit ?? undefined,
  } satisfies Partial<Job>);
}

/** Who may do the job, and at which wage. A statute that is not listed may not. */
function allowedStatutes({ allowedStatutes: allowed }: Pick<ApiVacancyTemplate, 'allowedStatutes'>) {
  const fields = statutes.map(([statute, allowance, wage]) => {
    const entries = allowed.filter((entry) => entry.statute === statute);
    const perHour = sum(entries, ({ requestedGrossPerHour }) => requestedGrossPerHour);
    return { [allowance]: entries.length > 0, [wage]: perHour };
  });
  return Object.assign({}, ...fields) as Record<Allowance, boolean> & Record<Wage, number>;
}
