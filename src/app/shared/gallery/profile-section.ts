import { JsonPipe } from '@angular/common';
import { Component, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { delay, of, throwError } from 'rxjs';
import { CandidateType } from '#core/common/work/candidate-type';
import { UserDomain } from '#core/common/identity/user-domain';
import { Candidate } from '#core/models/candidate';
import { emma, lina, noah } from '#design-system/gallery/demo-people';
import { Specimen } from '#design-system/gallery/specimen';
import { CandidateEndorsementsService, type CandidateQuality } from '#domain/reviews/candidate-endorsements-service';
import type { NamedTrait } from '#domain/reviews/quality-traits';
import { AvatarService } from '../people/avatar-service';
import { CandidateActions } from '../people/profile/candidate-actions';
import { CandidateAvatar } from '../people/profile/candidate-avatar';
import { CandidateJobHistory } from '../people/profile/candidate-job-history';
import { CandidateJobRating } from '../people/profile/candidate-job-rating';
import { CandidateNobodyEndorsed } from '../people/profile/candidate-nobody-endorsed';
import { CandidateTaxIdInput } from '../people/profile/candidate-tax-id-input';
import { CandidateTopEndorsedTraits } from '../people/profile/candidate-top-endorsed-traits';
import { QualityReview } from '../people/profile/quality-review';
import type { ReviewCardData } from '../people/reviews/review-card';

const backers = [1, 2, 3, 4, 5].map((id) => ({ id, type: UserDomain.candidate, image: null }));
const traits: readonly NamedTrait[] = [
  { id: 1, name: 'Behält auch bei vielen Gästen die Übersicht', reviewers: backers },
  { id: 2, name: 'Pünktlich', reviewers: backers.slice(0, 2) },
  { id: 3, name: 'Humor', reviewers: [] },
];
const review = (day: number | null, feedback: string): ReviewCardData => ({
  shiftDate: day ? new Date(2026, 4, day) : null,
  functionName: 'Barista',
  avatarTitle: 'Koffie & Co',
  avatarUrl: noah,
  score: 4.5,
  feedback,
  hasFutureContract: false,
});
const quality: CandidateQuality = {
  id: 7,
  candidateId: 1,
  createdById: 2,
  qualityType: 'CandidateEndorsements',
  traits: [1, 2],
  created: '2026-03-02',
  feedback: 'Emma lacht, auch wenn der Laden voll ist.',
  published: true,
};

/** Answers in place of the backend. Candidate 2 has no reviews, and nothing can be stored for the second review. */
const endorsements = {
  getPublicEndorsements: (id: number) => of(id === 1 ? [quality] : []),
  getTopTraitsWithName: (qualities: readonly unknown[]) => of(qualities.length ? traits : []),
  getAllReviewers: () => of([{ id: 2, type: UserDomain.candidate, image: lina, name: 'Lina Schneider-Hohenstein' }]),
  getAskFriendEndorsementLinks: () => of({ shortLink: 'https://example.org/e/1' }).pipe(delay(500)),
  updatePublishReview: ({ id }: CandidateQuality) =>
    id === quality.id ? of(undefined).pipe(delay(300)) : throwError(() => new Error('offline')),
};

@Component({
  selector: 'brx-profile-section',
  imports: [
    CandidateActions,
    CandidateAvatar,
    CandidateJobHistory,
    CandidateJobRating,
    CandidateNobodyEndorsed,
    CandidateTaxIdInput,
    CandidateTopEndorsedTraits,
    JsonPipe,
    QualityReview,
    ReactiveFormsModule,
    Specimen,
  ],
  providers: [
    { provide: CandidateEndorsementsService, useValue: endorsements },
    { provide: AvatarService, useValue: { getAvatarByUserDomain: (id: number) => of([emma, noah, lina][id]) } },
  ],
  template: `
    <output>{{ last() | json }}</output>
    <bxs-specimen name="Picture with the place in the pool">
      @for (type of types; track type) {
        <brx-candidate-avatar showIcon [img]="emma" [type]="type" (onFavoriteChanged)="last.set($event)" />
      }
      <brx-candidate-avatar />
    </bxs-specimen>
    <bxs-specimen name="What to do with a candidate" stacked>
      <brx-candidate-actions
        canCall
        showChatOptions
        showCodes
        showMeetingActions
        canEdit
        [gross]="96.5"
        (onOpenChatClicked)="last.set('Chat')"
      />
    </bxs-specimen>
    <bxs-specimen name="Tax number" stacked>
      <brx-candidate-tax-id-input [formControl]="taxId" />
    </bxs-specimen>
    <bxs-specimen name="Qualities: many backers, loading" stacked>
      <brx-candidate-top-endorsed-traits title="Das schätzen andere" [topTraits]="traits" />
      <brx-candidate-top-endorsed-traits title="Das schätzen andere" />
      <brx-candidate-nobody-endorsed [candidateId]="1" />
    </bxs-specimen>
    <bxs-specimen name="Review of a friend" stacked>
      <brx-quality-review showEditor traitsName="Pünktlich, Humor" [review]="quality" />
      <brx-quality-review showEditor lastReview [review]="failing" />
    </bxs-specimen>
    <bxs-specimen name="Reviews of customers: many, none, loading" stacked>
      <brx-candidate-jobhistory showDate [candidate]="known" [reviews]="reviews" />
      <brx-candidate-jobhistory [candidate]="unknown" />
      <brx-candidate-jobhistory [candidate]="known" [isLoaded]="false" />
    </bxs-specimen>
    <bxs-specimen name="Scores: known, none, loading" stacked>
      <brx-candidate-jobrating
        [score1]="4.01"
        [score2]="4"
        [score3]="2.5"
        [score4]="5"
        [score5]="1"
        [attendancescore]="3"
      />
      <brx-candidate-jobrating [isLoaded]="false" />
    </bxs-specimen>
  `,
})
export class ProfileSection {
  readonly last = signal<unknown>(null);
  readonly emma = emma;
  readonly types = [CandidateType.None, CandidateType.Favorite, CandidateType.Employee, CandidateType.Payroll];
  readonly taxId = new FormControl('', Validators.required);
  readonly traits = traits;
  readonly quality = quality;
  readonly failing: CandidateQuality = { ...quality, id: 8, published: false };
  readonly known = new Candidate({ id: 1 });
  readonly unknown = new Candidate({ id: 2 });
  readonly reviews = [
    review(3, 'Kommt gern wieder.'),
    review(null, 'Ohne Datum.'),
    review(5, 'Hat die Spätschicht allein geschafft, obwohl zwei Leute ausgefallen sind.'),
    review(4, ''),
  ];
}
