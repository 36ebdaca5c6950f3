import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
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
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly blanketSending = inject(BlanketSending);

  private readonly categories = inject(SharedCustomerRelatedCandidateEmploymentCategoriesService);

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
      () => this.ctrl.goThankYou(true),
    );
  }

  private async invite(ids: readonly number[]): Promise<void> {
    if (this.draft.jobType() === 'blanket') await this.blanketSending.invite(ids);
    else await this.ctrl.inviteFavorites(ids);
  }
}
