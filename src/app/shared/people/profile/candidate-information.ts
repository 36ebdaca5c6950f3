import {
  afterRenderEffect,
  Component,
  computed,
  type ElementRef,
  inject,
  input,
  signal,
  viewChild,
} from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, distinctUntilChanged, map, of, switchMap } from 'rxjs';
import type { ApiSocialAccount } from '#api/core/models/skills';
import { toPoolType } from '#core/common/work/pool-members';
import { escapeMarkup } from '#core/errors/escape-markup';
import type { Candidate } from '#core/models/candidate';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { Facts } from '#shared/formats/facts';
import { joinFacts } from '#shared/formats/join-facts';
import { CandidateDetailOptions } from '../candidate-detail-options';
import { CandidateSocialsService } from '../candidate-socials-service';
import { AboutModal } from './about-modal';

/** Who somebody is, in a few facts and in their own words. */
@Component({
  selector: 'brx-candidate-information',
  imports: [Button, Facts, Icon, TranslatePipe],
  template: `
    <section class="card">
      <header>
        <h2>{{ 'JobManage.information' | translate }}</h2>
        @for (link of links(); track link.url) {
          <bxs-button class="icon-only text-only" aria-label="LinkedIn" (click)="openSocialLink(link)">
            <bxs-icon name="linkedin" />
          </bxs-button>
        }
      </header>
      <p><brx-facts [text]="facts()" /></p>
      @if (education(); as educationname) {
        <p [innerHTML]="'JobManage.information.education' | translate: { educationname }"></p>
      }
      @if (candidate().interviewtext; as text) {
        <p class="own">{{ text }}</p>
      }
      @if (candidate().abouttext; as text) {
        <p #about class="own short">{{ text }}</p>
        @if (isLong()) {
          <bxs-button class="text-only no-padding" (click)="toggleModal()">
            {{ 'JobManage.readMore' | translate }}
          </bxs-button>
        }
      }
    </section>
  `,
  styleUrls: ['./profile-section.scss', './candidate-information.scss'],
})
export class CandidateInformation {
  private readonly detailOptions = inject(CandidateDetailOptions);
  private readonly modalService = inject(BrxModalService);
  private readonly socials = inject(CandidateSocialsService);
  private readonly texts = inject(AppTranslateService);

  readonly candidate = input.required<Candidate>();
  readonly candidateName = input('');

  private readonly about = viewChild<ElementRef<HTMLElement>>('about');
  protected readonly isLong = signal(false);

  protected readonly facts = computed(() => {
    const { statutename, city1 } = this.candidate();
    const age = this.candidate().getAge();
    const years = age && this.texts.translate('JobManage.information.info', { age });
    return joinFacts(this.candidateName(), years || undefined, statutename, city1);
  });
  protected readonly education = computed(() => {
    const { education = 0, educationname } = this.candidate();
    return education > 1 && educationname ? escapeMarkup(educationname) : undefined;
  });

  /** They stand beside the heading: whenever they come, nothing moves. */
  protected readonly links = toSignal(
    toObservable(this.candidate).pipe(
      distinctUntilChanged((one, other) => one.id === other.id && one.type === other.type),
      switchMap(({ id, type, allActivitiesDisallowed, hascontractwithcust }) =>
        this.detailOptions
          .getSocials(toPoolType(type), !!allActivitiesDisallowed, !!hascontractwithcust, id)
          .pipe(catchError(() => of([]))),
      ),
      map((accounts) => accounts.filter(({ social, url }) => social.toLowerCase() === 'linkedin' && url)),
    ),
  );

  constructor() {
    afterRenderEffect(() => {
      this.candidate();
      const text = this.about()?.nativeElement;
      this.isLong.set(!!text && text.scrollHeight > text.clientHeight);
    });
  }

  protected openSocialLink(link: ApiSocialAccount): Promise<void> {
    return this.socials.socialLink(link);
  }

  protected toggleModal(): Promise<unknown> {
    return this.modalService.openModal(AboutModal, { name: this.candidateName(), text: this.candidate().abouttext });
  }
}
