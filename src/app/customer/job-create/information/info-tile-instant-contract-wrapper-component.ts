import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { JobDraft } from '#domain/jobs/job-draft';
import { instantContractTile } from '#shared/work/promotions/contract-tiles';
import { InfoTileComponent, type InfoTileConfig } from '#shared/work/promotions/info-tile';

/** Whether people who accept the job have a contract at once. */
@Component({
  selector: 'brx-info-tile-instant-contract-wrapper',
  imports: [InfoTileComponent],
  template: `
    <brx-info-tile
      class="card"
      [config]="config()"
      [readonlyCard]="isReadOnly()"
      [toggleState]="!!draft.job().isInstantContract"
      (toggleStateChange)="switch($event)"
    />
  `,
})
export class InfoTileInstantContractWrapperComponent {
  protected readonly draft = inject(JobDraft);
  readonly isReadOnly = input(false, { transform: booleanAttribute });

  protected readonly config = computed<InfoTileConfig>(() => ({
    ...instantContractTile,
    ...(this.isReadOnly() && { title: this.stateText() }),
  }));
  private readonly stateText = computed(() =>
    this.draft.job().isInstantContract
      ? 'tk.newVacancy4.instantContractEnabled.toggle'
      : 'tk.newVacancy4.instantContractDisabled.toggle',
  );

  protected switch(isInstantContract: boolean): void {
    this.draft.change((job) => (job.isInstantContract = isInstantContract));
    this.draft.set({ instantContractIsOnAsSelectedByUser: isInstantContract });
  }
}
