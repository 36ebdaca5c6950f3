import { Component, computed, input, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { lookFor } from '#core/common/values/find-text';
import { debounceTime } from 'rxjs';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { ItemToRate } from './item-to-rate';
import { JobCreateCandidateRequirementLevelModalComponent } from './job-create-candidate-requirement-level-modal-component';
import { RequirementModal } from './requirement-modal';

/** What can still be asked for. Closes with the one that was given a level. */
@Component({
  selector: 'brx-job-create-candidate-requirement-add-level',
  imports: [Row, ScreenFrame, TextInput, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="head() | translate">
      <bxs-text-input
        type="search"
        iconLeft="fa-regular fa-magnifying-glass"
        [aria-label]="'selector.search' | translate"
        [placeholder]="'selector.search' | translate"
        (valueChange)="search($event)"
      />
      @if (notSelectedItemList().length) {
        <div class="rows">
          @for (item of notSelectedItemList(); track item.id) {
            <bxs-row [name]="item.name" (open)="choose(item)" />
          }
        </div>
      } @else {
        <p class="soft" role="status">{{ 'selector.nothingFound' | translate }}</p>
      }
    </brx-screen>
  `,
})
export class JobCreateCandidateRequirementAddLevelComponent extends RequirementModal<ItemToRate> {
  override readonly screenName = 'Job-add-requirement';
  readonly list = input.required<readonly ItemToRate[]>();
  /** Key of the title. */
  readonly head = input.required<string>();

  private readonly searchQuery = signal('');
  private readonly settledQuery = toSignal(toObservable(this.searchQuery).pipe(debounceTime(250)), {
    initialValue: '',
  });
  protected readonly notSelectedItemList = computed(() =>
    this.list().filter(({ name }) => lookFor(this.settledQuery())(name)),
  );
  private chosen?: ItemToRate;

  protected search(text: string | null): void {
    this.searchQuery.set(text ?? '');
  }

  protected async choose(item: ItemToRate): Promise<void> {
    const level = await this.modals.openBottomModal<string>(
      JobCreateCandidateRequirementLevelModalComponent,
      { skillToRate: item.name },
      { backdropDismiss: true },
    );
    if (!level) return;
    this.chosen = { ...item, level };
    await this.goBack();
  }

  protected override result(): ItemToRate | undefined {
    return this.chosen;
  }
}
