/*
 * Shows the head of one candidate and, below it, one of three tabs. The head is fed by signals
 * made from streams of the data service and the KPI facade, while each tab loads its own content.
 * Only the chosen tab exists, so its reads begin when it is first opened and its local state is
 * lost when it is left. The data service isn't provided here: it has to come from the dialog,
 * whose instance keeps the reads across tabs. Content that the dialog projects is handed on to the
 * head in the same slots.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, of } from 'rxjs';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Segments } from '#design-system/segments/segments';
import { CandidateSocialsService } from '#shared/people/candidate-socials-service';
import { CandidateDetailBio } from './candidate-detail-bio';
import { CandidateDetailDataService } from './candidate-detail-data-service';
import { CandidateDetailKpiFacade } from './candidate-detail-kpi-facade';
import { CandidateDetailReviews } from './candidate-detail-reviews';
import { CandidateDetailSkills } from './candidate-detail-skills';
import { CandidateHead } from './candidate-head';

const tabs = [
  { id: 'Bio', text: 'JobManage.information' },
  { id: 'Reviews', text: 'peopledetail.experience' },
  { id: 'Skills', text: 'peopledetail.skills' },
];

/**
 * One candidate in a dialog. The dialog provides whom it shows and the data service, waits for `candidate$`, and brings
 * what can be done, as `brx-candidate-head` takes it.
 */
@Component({
  selector: 'brx-candidate-detail-panel',
  imports: [
    Button,
    CandidateDetailBio,
    CandidateDetailReviews,
    CandidateDetailSkills,
    CandidateHead,
    Icon,
    Segments,
    TranslatePipe,
  ],
  providers: [CandidateDetailKpiFacade],
  template: `
    <brx-candidate-head
      [name]="candidate()?.name ?? ''"
      [picture]="candidate()?.pictureUrl ?? undefined"
      [score]="candidate()?.score ?? 0"
      [kinds]="kpi()?.pills ?? []"
      [experience]="kpi()?.workedHoursLabel"
      [badges]="hasWorkedHere() ? [workedHere] : []"
    >
      <ng-content select="[before]" ngProjectAs="[before]" />
      <ng-content select="[after]" ngProjectAs="[after]" />
      <ng-content />
      @for (link of links(); track link.url) {
        <bxs-button class="text-only" (click)="socials.socialLink(link)">
          <bxs-icon name="arrow-up-right-from-square" /> LinkedIn
        </bxs-button>
      }
    </brx-candidate-head>
    <bxs-segments [label]="'JobManage.candidateinfo' | translate" [segments]="tabs" [(chosen)]="currentTab" />
    @switch (currentTab()) {
      @case ('Bio') {
        <brx-candidate-detail-bio />
      }
      @case ('Reviews') {
        <brx-candidate-detail-reviews />
      }
      @case ('Skills') {
        <brx-candidate-detail-skills />
      }
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }
  `,
})
export class CandidateDetailPanel {
  private readonly candidateDetailService = inject(CandidateDetailDataService);
  private readonly texts = inject(AppTranslateService);
  protected readonly socials = inject(CandidateSocialsService);

  /**
   * Translated when the panel is created, as plain text for the segments.
   */
  protected readonly tabs = tabs.map(({ id, text }) => ({ id, text: this.texts.translate(text) }));
  /**
   * Has to be one of the ids in `tabs`. The segments write to it through the two-way binding.
   */
  protected readonly currentTab = signal('Bio');
  protected readonly workedHere = this.texts.translate('tk.candidate-detail.workedHere');

  /**
   * Has no `catchError`, unlike those below: `toSignal` throws an error again whenever the signal
   * is read. As the dialog has waited for `candidate$`, the replayed value is there at once.
   */
  protected readonly candidate = toSignal(this.candidateDetailService.candidate$);
  // The panel can do without these.
  protected readonly kpi = toSignal(
    inject(CandidateDetailKpiFacade).candidateDetailKpi$.pipe(catchError(() => of(undefined))),
  );
  /**
   * Undefined while loading and false after a failure: either way the head gets no badge.
   */
  protected readonly hasWorkedHere = toSignal(
    this.candidateDetailService.hasWorkedForCustomer$.pipe(catchError(() => of(false))),
  );
  /**
   * A failure becomes an empty list, so the links are simply left out.
   */
  private readonly accounts = toSignal(this.candidateDetailService.candidateSocials$.pipe(catchError(() => of([]))));
  /**
   * Compared in lower case, so 'LinkedIn' and 'linkedin' both count. Accounts without a url are
   * dropped, since the url is both the target and the key that the template tracks.
   */
  protected readonly links = computed(() =>
    (this.accounts() ?? []).filter(({ social, url }) => social.toLowerCase() === 'linkedin' && url),
  );
}
