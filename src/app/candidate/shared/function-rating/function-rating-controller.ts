import { inject, Injectable } from '@angular/core';
import { Country } from '#core/common/places/country';
import { Candidate } from '#core/models/candidate';
import type { CandidateFunction } from '#core/models/candidate-record';
import { BaseController } from '#core/pages/base-controller';
import { answerOf } from '#core/transport/answer-of';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CandidateRatingService } from '#domain/reviews/candidate-rating-service';
import { type ExperienceRule, type ExperienceTypes, functionExperienceRules } from './function-experience-rules';

export interface FunctionRatingValue {
  readonly functionId: number;
  /** One to five stars. */
  readonly rating: number;
  readonly description?: string;
  /** In years, for work that asks for it. */
  readonly experience?: number;
}

export interface FunctionRatingChange {
  readonly isValid: boolean;
  readonly data: FunctionRatingValue;
}

export const descriptionLength = { least: 50, most: 255 } as const;

/** The most years of experience to choose from while the age is unknown. */
const mostYears = 50;
const youngestWorker = 16;

/** How good candidates say they are at their functions, and for how long they have done it. */
@Injectable({ providedIn: 'root' })
export class FunctionRatingController extends BaseController {
  private readonly candidateRatingService = inject(CandidateRatingService);

  getCandidateFunction(functionId: number): CandidateFunction | undefined {
    return this.candidate.functions?.find(({ id }) => id === functionId);
  }

  getCandidateFunctionRatings() {
    return this.candidateRatingService.getCandidateFunctionRatings();
  }

  getExperience(functionId: number): ExperienceRule | undefined {
    const work = this.getCandidateFunction(functionId);
    if (!work || this.candidate.country === Country.France) return undefined;
    return functionExperienceRules.find(({ appliesTo }) => appliesTo(work));
  }

  getCandidateExperience(
    functionId: number,
  ): { readonly type: ExperienceTypes; readonly yearsOfExperience?: number } | undefined {
    const rule = this.getExperience(functionId);
    return rule && { type: rule.type, yearsOfExperience: this.candidate[rule.key] };
  }

  getMaxYearsExperienceForCandidate(): number {
    const { dateofbirth } = this.candidate;
    if (!dateofbirth) return mostYears;
    const years = new Date().getFullYear() - dateofbirth.getFullYear() - youngestWorker;
    return years < 0 ? 1 : years;
  }

  isCandidateRatingValid({ description = '' }: FunctionRatingValue, isDescriptionRequired: boolean): boolean {
    const { least, most } = descriptionLength;
    return !isDescriptionRequired || (description.length >= least && description.length <= most);
  }

  async saveCandidateFunction(work: {
    readonly id: number;
    readonly own: number;
    readonly description: string;
  }): Promise<RpcAnswer> {
    const { id, own, description } = work;
    const answer = await this.candidateRatingService.rateFunction(this.candidate.id, id, own, description);
    await this.getCandidate();
    return answer;
  }

  async saveExperience(years: Partial<Record<ExperienceRule['key'], number>> = {}): Promise<void> {
    await answerOf(this.candidateService.updateCandidateExperience({ ...this.candidate, ...years }));
  }

  /** Of work whose wage depends on them. What is known here changes only once they are stored. */
  async saveYears(functionId: number, years?: number): Promise<void> {
    const rule = this.getExperience(functionId);
    if (!rule || years === undefined || years === this.candidate[rule.key]) return;
    await this.saveExperience({ [rule.key]: years });
    this.updateCandidateWithExperience(rule, years);
  }

  async saveCandidateFunctionAndExperience(
    work: { readonly id: number; readonly own: number; readonly description: string },
    years?: number,
  ): Promise<RpcAnswer> {
    await this.saveYears(work.id, years);
    return this.saveCandidateFunction(work);
  }

  updateCandidateWithExperience({ key }: ExperienceRule, years: number): void {
    this.candidate = Object.assign(new Candidate(this.candidate), { [key]: years });
  }

  async deleteFunctionRating(functionIds: readonly number[]): Promise<void> {
    succeed(await this.candidateRatingService.deleteFunctionRatings(functionIds));
  }
}
