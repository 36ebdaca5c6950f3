import { EquipmentType, LevelRequirementType, VehicleType } from '#core/common/work/job-kinds';
import type { ApiEquipmentType, ApiSkillLevel, ApiVehicleType } from '#core/common/wire/rest-models/vacancy-models';

/** Legacy jobs hold letters where REST has words. The words are the names of the letters. */

type Letters = Readonly<Record<string, string>>;
type Word = string | null | undefined;

/** The letter of a word, if it is one of them. */
export function letterOf<Table extends Letters>(table: Table, word: Word): Table[keyof Table] | undefined {
  return Object.entries(table).find(([name]) => name === word)?.[1] as Table[keyof Table] | undefined;
}

/** The word of a letter. */
export function wordOf<Table extends Letters>(table: Table, letter: Word): keyof Table | undefined {
  return Object.keys(table).find((name) => table[name] === letter);
}

export function mapRequirementLevel(level: Word): LevelRequirementType {
  return letterOf(LevelRequirementType, level) ?? LevelRequirementType.Beginner;
}
export const mapLanguageLevel = mapRequirementLevel;

export function toApiLevel(level: Word): ApiSkillLevel {
  return wordOf(LevelRequirementType, level) ?? 'Beginner';
}

export function mapVehicleKind(type: Word): VehicleType {
  return letterOf(VehicleType, type) ?? VehicleType.Car;
}

export function toApiVehicleType(vehicle: Word): ApiVehicleType {
  return wordOf(VehicleType, vehicle) ?? 'Car';
}

export function mapEquipmentKind(type: Word): EquipmentType {
  return letterOf(EquipmentType, type) ?? EquipmentType.VideoCamera;
}

export function toApiEquipmentType(equipment: Word): ApiEquipmentType {
  return wordOf(EquipmentType, equipment) ?? 'VideoCamera';
}
