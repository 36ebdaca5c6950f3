import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { lookFor } from '#core/common/values/find-text';
import { firstValueFrom } from 'rxjs';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { TextInput } from '#design-system/text-input/text-input';
import { SharedCustomerRelatedCandidatesService } from '#domain/candidates/shared-customer-related-candidates-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { firstRows, ListEnd } from '#shared/frame/list-end';
import { ScreenFrame } from '#shared/frame/screen-frame';

export type CandidateChoice =
  | {
      readonly type: 'success';
      readonly selectedCandidateIds: readonly number[];
      readonly allCandidateIds: readonly number[];
    }
  | { readonly type: 'cancel' };

interface CandidateRow {
  readonly id: number;
  readonly name: string;
  readonly picture?: string | null;
}

/** Lets a customer choose who of these people gets a broadcast. */
@Component({
  selector: 'brx-customer-candidate-list-modal',
  imports: [Avatar, Button, Checkbox, ListEnd, ScreenFrame, TextInput, TranslatePipe],
  templateUrl: './customer-candidate-list-modal.html',
  styleUrl: './customer-candidate-list-modal.scss',
})
export class CustomerCandidateListModal extends BasePage {
  override readonly screenName = 'Candidate list';
  private readonly candidatesService = inject(SharedCustomerRelatedCandidatesService);
  private readonly modalService = inject(BrxModalService);
  private readonly params = inject(ModalParams).data;

  private readonly allCandidateIds = this.params['allCandidateIds'] as readonly number[];
  private readonly checked = signal<ReadonlySet<number>>(
    new Set((this.params['selectedCandidateIds'] as readonly number[] | undefined) ?? []),
  );
  private readonly candidates = signal<readonly CandidateRow[]>([]);
  protected readonly search = signal('');
  protected readonly shown = signal(firstRows);

  protected readonly candidatesShown = computed(() => {
    const isFound = lookFor(this.search());
    return this.candidates()
      .filter(({ name }) => isFound(name))
      .map((row) => ({ ...row, checked: this.checked().has(row.id) }));
  });
  /** Those too that the search hides. */
  protected readonly selectedCandidateIds = computed(() =>
    this.candidates().flatMap(({ id }) => (this.checked().has(id) ? id : [])),
  );
  protected readonly areAllChecked = computed(() => this.candidatesShown().every(({ checked }) => checked));

  protected override async brxGetData(): Promise<void> {
    const found = await firstValueFrom(this.candidatesService.getCandidatesBasicInformation(this.allCandidateIds));
    this.candidates.set(
      found.filter(({ allowed }) => allowed).map(({ id, name, pictureUrl: picture }) => ({ id, name, picture })),
    );
  }

  protected onModelChange(isChecked: boolean, ids: readonly number[]): void {
    this.checked.update((before) => {
      const checked = new Set(before);
      for (const id of ids)
        if (isChecked) checked.add(id);
        else checked.delete(id);
      return checked;
    });
  }

  protected onSelectAll(): void {
    const ids = this.candidatesShown().map(({ id }) => id);
    this.onModelChange(!this.areAllChecked(), ids);
  }

  protected onSubmit(): void {
    this.close({
      type: 'success',
      selectedCandidateIds: this.selectedCandidateIds(),
      allCandidateIds: this.allCandidateIds,
    });
  }

  override goBack(): void {
    this.close({ type: 'cancel' });
  }

  private close(choice: CandidateChoice): void {
    void this.modalService.dismiss(choice);
  }
}
