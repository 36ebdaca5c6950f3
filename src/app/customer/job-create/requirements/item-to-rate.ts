import { LevelRequirementType } from '#core/common/work/job-kinds';

/** A language, a program or the like. Without a level nobody asks for it. */
export interface ItemToRate {
  readonly id: number | string;
  readonly name: string;
  readonly level: string | null;
}

/** From the highest down. */
export const requirementLevels = [
  { level: LevelRequirementType.Expert, text: 'CreateJob.candidateRequirement.level.option.expert' },
  { level: LevelRequirementType.Intermediate, text: 'CreateJob.candidateRequirement.level.option.intermediate' },
  { level: LevelRequirementType.Beginner, text: 'CreateJob.candidateRequirement.level.option.beginner' },
] as const;

export const levelTextOf = (level: string | null) => requirementLevels.find((one) => one.level === level)?.text ?? '';
