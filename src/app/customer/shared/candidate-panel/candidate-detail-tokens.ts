/*
 * Lets a dialog tell the panel which candidate to show and which features to offer, through
 * injection instead of inputs.
 */
import { inject, InjectionToken } from '@angular/core';
import { AppController } from '#core/pages/app-controller';
import { ModalParams } from '#shared/dialogs/modal-params';

/** Whom the panel shows. */
export const CANDIDATE_DETAIL_CANDIDATE_ID = new InjectionToken<number>('CANDIDATE_DETAIL_CANDIDATE_ID');

/**
 * `freelance` chooses between the two sets of pills; `certificates` lets the skills tab show them.
 */
export interface CandidateDetailFeatures {
  readonly freelance: boolean;
  readonly certificates: boolean;
}
export const CANDIDATE_DETAIL_FEATURES = new InjectionToken<CandidateDetailFeatures>('CANDIDATE_DETAIL_FEATURES');

/** For a dialog that is opened with a `candidateId`. */
export const candidateDetailProviders = [
  { provide: CANDIDATE_DETAIL_CANDIDATE_ID, useFactory: () => inject(ModalParams).get('candidateId') },
  {
    provide: CANDIDATE_DETAIL_FEATURES,
    // `!!` turns a feature that isn't set into false.
    useFactory: (): CandidateDetailFeatures => ({
      freelance: !!inject(AppController).features['freelance'],
      certificates: true,
    }),
  },
];
