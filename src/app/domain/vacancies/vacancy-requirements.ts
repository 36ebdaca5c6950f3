import type { ApiFixedVacancy, ApiSkill } from '#api/fr/models/freelance-vacancies';
import { mapEquipmentKind, mapRequirementLevel, mapVehicleKind } from '../jobs/requirement-codes';

type Demanding = Pick<
  ApiFixedVacancy,
  'equipments' | 'vehicles' | 'software' | 'programmingLanguages' | 'languages' | 'educationFields'
>;

const toLevels = (skills: readonly ApiSkill[]) =>
  skills.map(({ id, level }) => ({ id, level: mapRequirementLevel(level) }));

/** What a vacancy asks of people, in the form in which the steps of a vacancy change it. */
export function requirementsOf({ equipments = [], vehicles = [], ...vacancy }: Demanding) {
  return {
    equipments: equipments.map(({ type, required }) => ({ required, equipment: mapEquipmentKind(String(type)) })),
    vehicles: vehicles.map(({ type, required }) => ({ required, vehicle: mapVehicleKind(String(type)) })),
    software: toLevels(vacancy.software),
    programmingLanguages: toLevels(vacancy.programmingLanguages),
    jobLanguages: toLevels(vacancy.languages),
    educations: vacancy.educationFields.map(({ category, subcategory = null }) => ({ category, subcategory })),
  };
}
