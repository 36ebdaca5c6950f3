import { Component, computed, inject, input, numberAttribute } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { catchError, forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import { UserDomain } from '#core/common/identity/user-domain';
import type { Candidate } from '#core/models/candidate';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AuthenticationService } from '#core/session/authentication-service';
import { GroupAvatar } from '#design-system/avatar/group-avatar';
import { Row } from '#design-system/row/row';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import type { NamedTrait, TraitReviewer } from '#domain/reviews/quality-traits';
import { AvatarService } from '../avatar-service';

type Pictures = ReadonlyMap<number, string | undefined>;

/** What somebody is good at, with the people who say so. Customers may read on. */
@Component({
  selector: 'brx-candidate-top-endorsed-traits',
  imports: [GroupAvatar, Row, SkeletonText],
  template: `
    <h2>{{ title() }}</h2>
    @if (rows(); as traits) {
      <div class="rows">
        @for (trait of traits; track trait.id) {
          <bxs-row [name]="trait.name" [still]="!canOpen()" (open)="goToReviews()">
            <div end class="backers">
              {{ trait.reviewers.length }}
              <bxs-group-avatar [avatars]="trait.avatars" [moreCount]="trait.moreCount" />
            </div>
          </bxs-row>
        }
      </div>
    } @else {
      <div class="card" aria-busy="true"><bxs-skeleton-text lines="3" width="100%" lineGap="12px" /></div>
    }
  `,
  styleUrl: './profile-section.scss',
  styles: `
    .backers {
      display: flex;
      gap: var(--space-2);
      align-items: center;
    }
  `,
})
export class CandidateTopEndorsedTraits {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly avatarService = inject(AvatarService);
  private readonly navigationManager = inject(NavigationManager);

  readonly title = input('');
  readonly avatarLimit = input(3, { transform: numberAttribute });
  readonly topTraits = input<readonly NamedTrait[]>();
  readonly candidate = input<Candidate>();

  private readonly pictures = toSignal(
    toObservable(this.topTraits).pipe(switchMap((traits) => (traits ? this.getPictures(traits) : of(undefined)))),
  );
  protected readonly canOpen = computed(
    () => !!this.candidate() && this.authenticationService.getDomain() === UserDomain.customer,
  );
  /** The pictures follow, and move nothing. */
  protected readonly rows = computed(() => {
    const pictures = this.pictures();
    return this.topTraits()?.map((trait) => ({
      ...trait,
      avatars: trait.reviewers
        .slice(0, this.avatarLimit())
        .map(({ id, type, image }) => ({ id, type, image: pictures?.get(id) ?? image ?? undefined })),
      moreCount: Math.max(trait.reviewers.length - this.avatarLimit(), 0),
    }));
  });

  goToReviews(): void {
    const candidate = this.candidate();
    if (candidate) void this.navigationManager.customer.goToCandidateQualitiesReviews({ candidate });
  }

  /** Each person is looked up once. */
  private getPictures(traits: readonly NamedTrait[]): Observable<Pictures> {
    const people = new Map<number, TraitReviewer>();
    for (const one of traits.flatMap(({ reviewers }) => reviewers)) if (!people.has(one.id)) people.set(one.id, one);
    if (!people.size) return of(new Map());
    return forkJoin(
      [...people.values()].map(({ id, type }) =>
        this.avatarService.getAvatarByUserDomain(id, type).pipe(
          catchError(() => of(undefined)),
          map((picture) => [id, picture] as const),
        ),
      ),
    ).pipe(map((found) => new Map(found)));
  }
}
