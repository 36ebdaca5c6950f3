import { Component, computed, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest, map, type Observable, of, switchMap } from 'rxjs';
import { UserDomain } from '#core/common/identity/user-domain';
import type { Candidate } from '#core/models/candidate';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppController } from '#core/pages/app-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { Icon } from '#design-system/icon/icon';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { StarRating } from '#design-system/star-rating/star-rating';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { CandidateDetailsService } from '#domain/profile/candidate-details-service';
import { type CandidateEducation, CandidatesEducationService } from '#domain/profile/candidates-education-service';
import { CandidateEndorsementsService, CandidateQualityTypeCode } from '#domain/reviews/candidate-endorsements-service';
import type { NamedTrait } from '#domain/reviews/quality-traits';
import { LoadFailure } from '#shared/frame/load-failure';
import { CandidateTopEndorsedTraits } from './candidate-top-endorsed-traits';
import { loadOf } from './load-of';

const mostTraits = 3;
const { CandidateEndorsements, CandidateTraits } = CandidateQualityTypeCode;

/** What somebody is good at, speaks, has learned and may drive. It comes all at once, so that nothing moves. */
@Component({
  selector: 'brx-candidate-skills',
  imports: [CandidateTopEndorsedTraits, Icon, LoadFailure, Pill, Row, SkeletonText, StarRating, TranslatePipe],
  templateUrl: './candidate-skills.html',
  styleUrls: ['./profile-section.scss', './candidate-skills.scss'],
})
export class CandidateSkills {
  private readonly certificatesService = inject(CandidateCertificatesService);
  private readonly details = inject(CandidateDetailsService);
  private readonly educationsService = inject(CandidatesEducationService);
  private readonly endorsements = inject(CandidateEndorsementsService);
  private readonly navigationManager = inject(NavigationManager);
  private readonly references = inject(ReferenceService);

  readonly candidate = input.required<Candidate>();
  readonly hashorecaeducation = input<boolean>();
  readonly educationdetail = input<string>();
  readonly educationname = input<string>();

  private readonly hasCertificates = !!inject(AppController).features['certificates'];
  protected readonly canOpen = inject(AuthenticationService).getDomain() === UserDomain.customer;

  protected readonly skills = rxResource({
    params: () => this.candidate().id,
    stream: ({ params: id }) =>
      combineLatest({
        topTraits: this.getTopTraits(id),
        languages: this.details.getCandidateLanguages(id),
        licences: this.getLicences(id),
        certificates: this.hasCertificates ? this.getCertificates(id) : of([]),
        educations: this.getEducations(id),
      }),
  });
  protected readonly load = loadOf(this.skills);
  /** What stands below it can come now, and stays where it is. */
  readonly isLoaded = computed(() => this.skills.hasValue());
  protected readonly cateringEducation = computed(() =>
    [this.educationname(), this.educationdetail()].filter(Boolean).join(', '),
  );
  protected readonly isEmpty = computed(
    () =>
      this.skills.hasValue() &&
      !this.hashorecaeducation() &&
      Object.values(this.skills.value()).every((list) => !list.length),
  );

  protected goToEducationsList(educations: readonly CandidateEducation[]): void {
    void this.navigationManager.customer.goToCandidateEducationsList({ educations });
  }

  protected goToCertificate(): void {
    const { certificates } = this.skills.value()!;
    void this.navigationManager.customer.goToCandidateCertificatesList({ certificates });
  }

  /** What friends praise first; what somebody says of themselves fills the rest. */
  private getTopTraits(id: number): Observable<readonly NamedTrait[]> {
    const top = (kind: CandidateQualityTypeCode) =>
      this.endorsements
        .getPublicEndorsements(id, kind)
        .pipe(switchMap((qualities) => this.endorsements.getTopTraitsWithName(qualities, mostTraits)));
    return combineLatest([top(CandidateEndorsements), top(CandidateTraits)]).pipe(
      map(([endorsed, own]) => {
        const isNew = ({ id }: NamedTrait) => !endorsed.some((one) => one.id === id);
        return [...endorsed, ...own.filter(isNew)].slice(0, mostTraits);
      }),
    );
  }

  private getLicences(id: number) {
    return combineLatest([this.details.getCandidateDriversLicense(id), this.references.getDriverLicences()]).pipe(
      map(([ids, all]) => ids.flatMap((licence) => all.find((one) => one.id === licence)?.name || [])),
    );
  }

  private getCertificates(id: number) {
    return combineLatest([
      this.certificatesService.getCandidateCertificates(id),
      this.references.getCertificates(),
    ]).pipe(
      map(([certificates, kinds]) =>
        certificates.map((one) => ({
          ...one,
          name: kinds.find((kind) => kind.id === one.certificateId)?.shortname ?? '',
        })),
      ),
    );
  }

  /** The highest first. */
  private getEducations(candidateId: number) {
    return combineLatest([
      this.educationsService.getCandidateEducations({ candidateId }),
      this.educationsService.educationOptions$,
    ]).pipe(
      map(([{ educations }, options]) => {
        const levelOf = ({ degreeId }: CandidateEducation) => options.find(({ id }) => id === degreeId)?.level ?? 0;
        return [...educations].sort((one, other) => levelOf(other) - levelOf(one));
      }),
    );
  }
}
