/*
 * Makes the label for worked hours and the pills for the head of the panel. Both come from the
 * candidate and the profile status together, so neither shows before both are read. The features
 * decide which pills are possible: one fixed pill, or up to two for interim and freelance. The
 * panel catches errors of this stream and then shows the head without them.
 */
import { inject, Injectable } from '@angular/core';
import { combineLatest, map } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiIntentionStatus, ApiProfileStatus } from '#api/core/models/profiles';
import { AppController } from '#core/pages/app-controller';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { PillColor } from '#design-system/pill/pill-types';
import { getStatuteKey } from '#domain/candidates/statutes';
import { Formats } from '#shared/formats/formats';
import { CandidateDetailDataService } from './candidate-detail-data-service';
import { CANDIDATE_DETAIL_FEATURES } from './candidate-detail-tokens';

/**
 * Text is already translated. Only a pill for work that the profile isn't ready for has an `icon`.
 */
interface CandidateDetailPill {
  readonly type: 'fixed' | 'interim' | 'freelance';
  readonly text: string;
  readonly icon?: string;
  readonly color: PillColor;
}

/** How much somebody has worked, and as what they can start. */
@Injectable()
export class CandidateDetailKpiFacade {
  private readonly app = inject(AppController);
  private readonly candidateDetailFeatures = inject(CANDIDATE_DETAIL_FEATURES);
  private readonly candidateDetailService = inject(CandidateDetailDataService);
  private readonly formats = inject(Formats);
  private readonly texts = inject(AppTranslateService);

  /**
   * Without a status there are no pills, but the hours are still shown.
   */
  readonly candidateDetailKpi$ = combineLatest([
    this.candidateDetailService.candidate$,
    this.candidateDetailService.candidateProfileStatus$,
  ]).pipe(
    map(([candidate, status]) => ({
      workedHoursLabel: this.createWorkedHoursLabel(candidate),
      pills: status ? this.createCandidateDetailPills(candidate, status) : [],
    })),
  );

  /**
   * Only full hours count: 119 minutes give 1, while 59 minutes give 0 and so the label for no
   * experience. Missing minutes count as 0.
   */
  private createWorkedHoursLabel({ kpi }: ApiCandidate): string {
    const hours = Math.floor((kpi?.workedMinutes ?? 0) / 60);
    return hours > 0
      ? this.texts.translate('tk.candidate-detail.kpi.worked-hours.label', { hours: this.formats.number(hours) })
      : this.texts.translate('tk.candidate-detail.kpi.no-experience.label');
  }

  private createCandidateDetailPills(
    { statute }: ApiCandidate,
    { interim, freelance }: ApiProfileStatus,
  ): CandidateDetailPill[] {
    // Without the freelance feature there is exactly one pill, named after the statute. It takes
    // its readiness from the interim status and doesn't look at `hasIntention`.
    if (!this.candidateDetailFeatures.freelance)
      return [this.createPill('fixed', getStatuteKey(statute, this.app.customer.canflex), interim)];
    // Here intention decides whether a pill appears, and readiness only how it looks. Somebody who
    // wants neither kind of work gets an empty list; `freelance` may be missing, `interim` may
    // not.
    return [
      ...(interim.hasIntention ? [this.createPill('interim', 'tk.vacancyType.interim', interim)] : []),
      ...(freelance?.hasIntention ? [this.createPill('freelance', 'tk.vacancyType.freelance', freelance)] : []),
    ];
  }

  /** A sign marks the work for which the profile isn't ready. */
  private createPill(type: CandidateDetailPill['type'], key: string, status: ApiIntentionStatus): CandidateDetailPill {
    // The type only matters for the color of a ready pill: freelance has its own, fixed and
    // interim share one. A pill that isn't ready looks the same for all types.
    const text = this.texts.translate(key);
    return status.contractReady
      ? { type, text, color: type === 'freelance' ? PillColor.MimiPink : PillColor.TropicalBlue }
      : { type, text, color: PillColor.LightGoldenrodYellow, icon: 'fa-regular fa-triangle-exclamation' };
  }
}
