import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline, createOutline, trashOutline } from 'ionicons/icons';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { levelTextOf, type ItemToRate } from './item-to-rate';
import { JobCreateCandidateRequirementAddLevelComponent } from './job-create-candidate-requirement-add-level-component';
import { JobCreateCandidateRequirementLevelModalComponent } from './job-create-candidate-requirement-level-modal-component';
import { RequirementModal } from './requirement-modal';

/** What candidates have to know, and how well. Closes with the chosen items, the new ones last. */
@Component({
  selector: 'brx-job-create-candidate-requirement-with-level-rating',
  imports: [Button, Icon, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="head() | translate">
      <h2>{{ title() | translate }}</h2>
      <p class="soft">{{ description() | translate }}</p>
      @if (selectedItems().length) {
        <div class="rows">
          @for (item of selectedItems(); track item.id) {
            <bxs-row [name]="item.name" (open)="toggleItem(item)">{{ levelTextOf(item.level) | translate }}</bxs-row>
          }
        </div>
      }
      <bxs-button class="add" (click)="addRequirementModal()">
        <bxs-icon name="plus" />
        {{ addTitle() | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class JobCreateCandidateRequirementWithLevelRatingComponent extends RequirementModal<readonly ItemToRate[]> {
  override readonly screenName = 'Job-rated-requirements';
  private readonly actionSheets = inject(ActionSheetService);

  readonly allItemsToRate = input.required<readonly ItemToRate[]>();
  // Keys of texts.
  readonly head = input.required<string>();
  readonly title = input.required<string>();
  readonly addTitle = input.required<string>();
  readonly description = input.required<string>();

  protected readonly levelTextOf = levelTextOf;
  protected readonly selectedItems = linkedSignal(() => this.allItemsToRate().filter(({ level }) => level !== null));
  private readonly others = computed(() => {
    const chosen = new Set(this.selectedItems().map(({ id }) => id));
    return this.allItemsToRate().filter(({ id }) => !chosen.has(id));
  });

  protected async toggleItem(item: ItemToRate): Promise<void> {
    const { role } = await this.actionSheets.openActionSheet({
      header: item.name,
      buttons: [
        { role: 'edit', text: this._('settings.edit'), icon: createOutline },
        { role: 'destructive', text: this._('tk.delete'), icon: trashOutline },
        { role: 'cancel', text: this._('tk.cancel'), icon: closeOutline },
      ],
    });
    if (role === 'edit') await this.editLevel(item);
    else if (role === 'destructive') this.selectedItems.update((items) => items.filter((one) => one !== item));
  }

  private async editLevel(item: ItemToRate): Promise<void> {
    const level = await this.modals.openBottomModal<string>(
      JobCreateCandidateRequirementLevelModalComponent,
      { skillToRate: item.name, skillLevel: item.level },
      { backdropDismiss: true },
    );
    if (level) this.selectedItems.update((items) => items.map((one) => (one === item ? { ...item, level } : one)));
  }

  protected async addRequirementModal(): Promise<void> {
    const list = this.others().map((item) => ({ ...item, level: null }));
    const given = { list, head: this.addTitle() };
    const added = await this.modals.openModal<ItemToRate>(JobCreateCandidateRequirementAddLevelComponent, given);
    if (added) this.selectedItems.update((items) => [...items, added]);
  }

  protected override result(): readonly ItemToRate[] {
    return this.selectedItems();
  }
}
