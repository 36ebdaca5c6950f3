/*
 * Joins the candidate and the main degree, both from the data service, into one view model for the
 * bio tab: a line of facts, the about text and the rating rows. It comes once both streams have
 * emitted, and an error in either one ends it.
 */
import { inject, Injectable } from '@angular/core';
import { combineLatest, map } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import { AppController } from '#core/pages/app-controller';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { getStatuteKey } from '#domain/candidates/statutes';
import { joinFacts } from '#shared/formats/join-facts';
import { CandidateDetailDataService } from './candidate-detail-data-service';

/**
 * In characters: a text of exactly 200 gets no button, one of 201 does.
 */
const longAbout = 200;

/**
 * The rows keep this order. `score` names the field of `kpi` to read, and `type` becomes part of
 * the translation key.
 */
const ratings = [
  { type: 'quality', label: 'ShiftManage.s1', score: 'score1' },
  { type: 'punctuality', label: 'ShiftManage.s2', score: 'score2' },
  { type: 'custfriendly', label: 'ShiftManage.s3', score: 'score3' },
  { type: 'professional', label: 'ShiftManage.s4', score: 'score4' },
  { type: 'motivation', label: 'ShiftManage.s5', score: 'score5' },
] as const;

/** Who somebody is, and how good customers found their work. */
@Injectable()
export class CandidateDetailBioFacade {
  private readonly app = inject(AppController);
  private readonly texts = inject(AppTranslateService);
  private readonly candidateDetailService = inject(CandidateDetailDataService);

  readonly candidateDetailBio$ = combineLatest([
    this.candidateDetailService.candidate$,
    this.candidateDetailService.candidateMostRelevantDegree$,
  ]).pipe(
    map(([candidate, degree]) => ({
      facts: this.factsOf(candidate),
      educationName: degree?.translation,
      aboutText: candidate.aboutText,
      showAboutTextMoreButton: (candidate.aboutText ?? '').length > longAbout,
      ratings: createRatings(candidate.kpi),
    })),
  );

  private factsOf({ name, age, city, statute }: ApiCandidate): string {
    // An age of 0 or none skips the translation, and `|| undefined` below keeps a bare 0 out of
    // the facts.
    const years = age && this.texts.translate('JobManage.information.info', { age });
    const statutename = this.texts.translate(getStatuteKey(statute, this.app.customer.canflex));
    return joinFacts(name, years || undefined, statutename, city);
  }
}

/** A score between two levels counts as the lower one. Empty for somebody who was never rated. */
export function createRatings(kpi: ApiCandidate['kpi']) {
  // Zeros alone count as never rated, but next to one real score they stay as rows without a
  // description.
  if (!ratings.some(({ score }) => kpi?.[score])) return [];
  return ratings.flatMap(({ type, label, score: field }) => {
    const score = kpi?.[field];
    if (score === undefined || score === null) return [];
    // Kept within 0 to 5, then rounded down: 4.7 gives level 4 and 7 gives level 5. The `score`
    // that is returned stays as it came.
    const level = Math.floor(Math.min(Math.max(score, 0), 5));
    return [{ type, label, score, description: level ? `rating.${type}${level}` : '' }];
  });
}
