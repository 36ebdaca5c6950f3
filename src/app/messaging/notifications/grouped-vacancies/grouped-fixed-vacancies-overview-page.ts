import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { CandJobService, type InvitedVacancy } from '#domain/jobs/cand-job-service';
import { groupedVacancies } from '#shared/doors/messaging';
import { firstRows, ListEnd } from '#shared/frame/list-end';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { VacancyItem } from './vacancy-item';

/** Several jobs of which one notification tells. */
@Component({
  selector: 'brx-grouped-fixed-vacancies-overview',
  imports: [Button, ListEnd, ScreenFrame, TranslatePipe, VacancyItem],
  template: `
    <brx-screen [page]="this" [heading]="'noti.newvacancies.title' | translate">
      @if (vacancies().length) {
        <div class="rows">
          @for (vacancy of vacancies().slice(0, shownRows()); track vacancy.id) {
            <brx-vacancy-item [vacancy]="vacancy" (open)="openVacancyDetail(vacancy.id)" />
          }
        </div>
        <brx-list-end [(shown)]="shownRows" [of]="vacancies().length" />
      } @else {
        <section class="card message">
          <p>{{ 'noti.newvacancies.gone' | translate }}</p>
        </section>
      }
      <bxs-button footer expand="block" [class.outline]="vacancies().length" (click)="goToVacanciesView()">
        {{ 'noti.newvacancies.discovermore' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class GroupedFixedVacanciesOverviewPage extends BasePage {
  override readonly screenName = 'GroupedFixedVacanciesOverviewNotification';
  override readonly ctrl = inject(AppController);
  private readonly jobService = inject(CandJobService);

  private readonly inviteIds = inputOf(groupedVacancies)?.inviteIds;
  readonly vacancies = signal<readonly InvitedVacancy[]>([]);
  protected readonly shownRows = signal(firstRows);

  protected override async brxGetData(): Promise<void> {
    if (!this.inviteIds) return this.backToOpener();
    const { results } = succeed(await this.jobService.getVacanciesByIds(this.inviteIds));
    this.vacancies.set(results.filter(({ isExpired }) => !isExpired));
  }

  protected openVacancyDetail(inviteId: number): void {
    void this.ctrl.navManager.candidate.goToJobDetail({ type: 'fixedVacancy', inviteId, originView: 'notification' });
  }

  protected goToVacanciesView(): void {
    void this.ctrl.navManager.candidate.goToVacancies();
  }
}
