import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { Refusal, succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import { SharedCustomerRelatedCandidateEmploymentCategoriesService } from '#domain/candidates/shared-customer-related-candidate-employment-categories-service';
import type { Job } from '#domain/jobs/job';
import { BlanketJobController } from '#domain/vacancies/blanket-job-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { BlanketSending } from '../roster/blanket-sending';
import { JobStepPage } from '../wizard/job-step-page';
import { FavoriteSelectListComponent } from './favorite-select-list-component';
import {
  mapBlanketMemberToSelectableFavorite,
  mapMatchToSelectableFavorite,
  type SelectableFavorite,
} from './selectable-favorite';

/** The last step of a job that only some people of the pool shall hear of. */
@Component({
  selector: 'brx-createvaca-select-favorite',
  imports: [Button, FavoriteSelectListComponent, ProgressBar, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.navigation.pool' | translate">
      <bxs-button end class="text-only" (click)="ctrl.exitFlow()">{{ 'tk.cancel' | translate }}</bxs-button>
      <bxs-progress-bar [progress]="progress()" />
      <brx-favorite-select-list #list [selectableFavorites]="favorites()" [labels]="ctrl.customer.labels" />
      <bxs-button
        footer
        expand="block"
        [disabled]="!list.selected().length"
        [loading]="sending()"
        (click)="doSend(list.selected())"
      >
        {{ 'tk.invite' | translate }} {{ list.selected().length || '' }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CreateVacaSelectFavoriteComponent extends JobStepPage {
  override readonly screenName = 'Job-create-vacation';
  private readonly alerts = inject(BrxAlertService);
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly blanketSending = inject(BlanketSending);
  private readonly categories = inject(SharedCustomerRelatedCandidateEmploymentCategoriesService);
  private readonly events = inject(EventService);

  protected readonly favorites = signal<readonly SelectableFavorite[]>([]);
  protected readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    const isBlanketJob = this.draft.jobType() === 'blanket';
    const people = await (isBlanketJob ? this.prepareFavoritesBlanketJobs() : this.prepareFavoritesFixedJobs());
    this.favorites.set(await this.withCategories(people));
  }

  /** Some only freelance, and others do both. */
  private async withCategories(people: readonly SelectableFavorite[]): Promise<SelectableFavorite[]> {
    const statuses = people.length
      ? await firstValueFrom(this.categories.getCandidatesStatutes(people.map(({ id }) => id)))
      : [];
    return people.map((person) => {
      const { interim, freelance } = statuses.find(({ id }) => id === person.id) ?? person;
      return { ...person, interim, freelance };
    });
  }

  private async prepareFavoritesFixedJobs(): Promise<SelectableFavorite[]> {
    const { favorites } = succeed(await this.ctrl.getSelectFavoritesData());
    return favorites.flatMap((match) => {
      const { hascontractwithcust, payroll, employee, firstname, callingname, lastname } = match;
      const name = this.ctrl.getCandidateDisplayName(
        hascontractwithcust,
        payroll,
        employee,
        firstname,
        callingname,
        lastname,
      );
      return mapMatchToSelectableFavorite(match, name) ?? [];
    });
  }

  private async prepareFavoritesBlanketJobs(): Promise<SelectableFavorite[]> {
    const info = this.blanketJobs.blanketJobInfo;
    const result = await this.blanketJobs.getPoolMembersForBlanketVaca(this.draft.job() as Job, info);
    if (result.type === 'job') throw new Refusal([...result.errors]);
    return result.candidates.map((member) =>
      mapBlanketMemberToSelectableFavorite(member, this.ctrl.getErrorMessage(member.validationMessages)),
    );
  }

  /** Whom the job is for is only known once it is out: a send that fails changes nothing. */
  protected doSend(chosen: readonly SelectableFavorite[]): Promise<void> {
    const ids = chosen.map(({ id }) => id);
    return this.sending.run(
      () => this.invite(ids),
      (invited) => (invited > 0 ? this.ctrl.goThankYou(true) : this.leaveWithoutGuests()),
    );
  }

  /** Gives the number of people who were invited. */
  private async invite(ids: readonly number[]): Promise<number> {
    if (this.draft.jobType() !== 'blanket') return (await this.ctrl.inviteFavorites(ids)).invited;
    await this.blanketSending.invite(ids);
    return ids.length;
  }

  /** The job is there all the same: a second press would only make another. */
  private async leaveWithoutGuests(): Promise<void> {
    this.events.publish(AppEvent.customerJobCreate);
    await this.alerts.alertOk(this._('CreateJob.nobodyInvited'));
    this.ctrl.brxModalService.dismissAllModals();
  }
}
