import { Component, signal } from '@angular/core';
import type { ApiNamed } from '#api/core/models/shared';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Names } from '../names/names';
import { NamesPage } from '../names/names-page';
import { editLabel } from './label-door';

/** The tags by which the company finds its people again. */
@Component({ selector: 'brx-settings-labels', imports: [Names], template: '<brx-names [page]="this" />' })
export class SettingsLabelsPage extends NamesPage {
  override readonly route = CustomerRoutes.labels;
  protected readonly form = editLabel;
  readonly texts = {
    title: 'settings.labels.title',
    add: 'labels.add',
    emptyTitle: 'NoLabels.title',
    emptyText: 'labels.nolabels.message',
    removed: 'label.removed',
  };
  readonly entries = signal<readonly ApiNamed[]>([]);

  protected override async brxGetData(): Promise<void> {
    const [labels] = await Promise.all([this.ctrl.doGetLabels(), super.brxGetData()]);
    this.entries.set(labels);
  }

  protected send(labelId: number) {
    return this.ctrl.doRemoveLabel(labelId);
  }
}
