import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiInvitedBlanketVacancy } from '#api/fr/models/blanket-invites';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { defaultCustomerPicture } from '#core/common/app/default-pictures';
import { inputOf } from '#core/navigation/door';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { CandidateCustomerSubfunctionService } from '#domain/customers/candidate-customer-subfunction-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { type BlanketRoster, hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import { CandidateBlanketVacancyService } from '#domain/vacancies/candidate-blanket-vacancy-service';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobCard, type JobCardFacts } from '#shared/work/job-card/job-card';

/** Regular work of which one notification tells. */
@Component({
  selector: 'brx-grouped-blanket-vacancies-overview',
  imports: [JobCard, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'noti.newvacancies.title' | translate">
      @if (vacancies().length) {
        <div class="rows">
          @for (vacancy of vacancies(); track vacancy.inviteId) {
            <brx-job-card [job]="vacancy.facts" (open)="openVacancyDetail(vacancy.inviteId)" />
          }
        </div>
      } @else {
        <section class="card message">
          <p>{{ 'noti.newvacancies.gone' | translate }}</p>
        </section>
      }
    </brx-screen>
  `,
})
export class GroupedBlanketVacanciesOverviewPage extends BasePage {
  override readonly screenName = 'GroupedBlanketVacanciesOverviewNotification';
  override readonly route = CandidateRoutes.groupedBlanketVacanciesOverview;
  override readonly ctrl = inject(AppController);
  private readonly customerService = inject(SharedCustomerService);
  private readonly formats = inject(Formats);
  private readonly subfunctionService = inject(CandidateCustomerSubfunctionService);
  private readonly vacancyService = inject(CandidateBlanketVacancyService);

  private readonly inviteIds = inputOf(CandidateRoutes.groupedBlanketVacanciesOverview)?.inviteIds;
  readonly vacancies = signal<readonly { readonly inviteId: number; readonly facts: JobCardFacts }[]>([]);

  protected override async brxGetData(): Promise<void> {
    if (!this.inviteIds) return this.backToOpener();
    const vacancies = await firstValueFrom(this.vacancyService.getByInvites(this.inviteIds));
    const [customers, sheets] = await Promise.all([
      firstValueFrom(this.customerService.getList(vacancies.map(({ customerId }) => customerId))),
      firstValueFrom(
        this.subfunctionService.getCustomerSubfunctions(
          vacancies.map(({ customerSubfunctionId }) => customerSubfunctionId),
        ),
      ),
    ]);
    this.vacancies.set(
      vacancies.map((vacancy) => {
        const customer = customers.find(({ id }) => id === vacancy.customerId);
        const sheet = sheets.find(({ id }) => id === vacancy.customerSubfunctionId);
        return {
          inviteId: vacancy.inviteId,
          facts: {
            ...this.describe(vacancy),
            name: sheet?.subfunction.name || vacancy.title,
            company: customer?.commercialName ?? customer?.cieName,
            picture: customer?.logoUrl || defaultCustomerPicture,
          },
        };
      }),
    );
  }

  private describe({ from, to, roster, address, distance, grossPerHour }: ApiInvitedBlanketVacancy) {
    const { translateService } = this.ctrl;
    return {
      day: this.formats.period(from, to, 'd Mx yy'),
      hours: translateService.translate('tk.createVacaLTCOverview.scheduleHPerWeek', {
        count: this.formats.number(hoursPerWeekOf(roster as BlanketRoster), 2),
      }),
      place: this.formats.place(address.city, distance),
      pay: { amount: grossPerHour, perHour: true, what: this._('hourlywage.gross') },
    };
  }

  protected openVacancyDetail(inviteId: number): void {
    void this.ctrl.navManager.candidate.goToJobDetail({
      type: 'blanketVacancyViaInvite',
      inviteId,
      originView: 'notification',
    });
  }
}
