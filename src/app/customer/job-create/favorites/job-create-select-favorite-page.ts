import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import {
  CandidatesForCustomerCacheType,
  CandidatesForCustomerRepository,
} from '#domain/pool/candidates-for-customer-repository';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobFlowService } from '../wizard/job-flow-service';
import { JobStepPage } from '../wizard/job-step-page';
import { FavoriteSelectListComponent } from './favorite-select-list-component';
import { mapPoolRowToSelectableFavorite, type SelectableFavorite, toCandidate } from './selectable-favorite';

/** The first step of an offer: for whom it is. */
@Component({
  selector: 'brx-jobcreate-select-favorite',
  imports: [Button, FavoriteSelectListComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.navigation.pool' | translate">
      <bxs-button end class="text-only" (click)="cancelAll(list.selected().length)">
        {{ 'tk.cancel' | translate }}
      </bxs-button>
      <brx-favorite-select-list
        #list
        [selectableFavorites]="favorites()"
        [vacancyFunctionType]="customerContractType()"
        [labels]="ctrl.customer.labels"
        [chosen]="chosenBefore"
      />
      <bxs-button
        footer
        expand="block"
        [disabled]="!list.selected().length"
        [loading]="choosing()"
        (click)="selectFavorites(list.selected())"
      >
        {{ 'CreateJob.sendContractTo' | translate }} {{ list.selected().length || '' }}
      </bxs-button>
    </brx-screen>
  `,
})
export class JobCreateSelectFavoritePage extends JobStepPage {
  override readonly screenName = 'Job-create-favorite';
  private readonly pool = inject(CandidatesForCustomerRepository);
  private readonly ways = inject(JobFlowService);

  protected readonly customerContractType = signal<CustomerContractType>(CustomerContractType.Interim);
  protected readonly favorites = signal<readonly SelectableFavorite[]>([]);
  /** To be ticked when the customer comes back from the job. */
  protected readonly chosenBefore = this.draft.selectedFavorites().map(({ id }) => id);
  protected readonly choosing = action();

  protected override async brxGetData(): Promise<void> {
    this.pool.invalidateCacheFor(CandidatesForCustomerCacheType.PoolInformation);
    const [rows, type] = await Promise.all([
      firstValueFrom(this.pool.getAllPoolMembers()),
      this.ctrl.customer.broadcastCustomerStatute(this.injector),
    ]);
    this.favorites.set(rows.map(mapPoolRowToSelectableFavorite));
    this.customerContractType.set(type);
  }

  protected selectFavorites(chosen: readonly SelectableFavorite[]): Promise<void> {
    return this.choosing.run(async () => {
      await this.ways.showNewJobExistingJobActionSheet(chosen.map(toCandidate));
    });
  }

  protected async cancelAll(chosen: number): Promise<void> {
    if (chosen) await this.ctrl.exitFlow();
    else await this.ctrl.goBack();
  }

  override goBack(): Promise<void> {
    return this.ctrl.goBack();
  }
}
