import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { Observable } from 'rxjs';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Textarea } from '#design-system/textarea/textarea';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { FlowService } from '#shared/flows/flow-service';
import { ScreenFrame } from '#shared/frame/screen-frame';

export type EditedDescription =
  { readonly type: 'cancel' } | { readonly type: 'success'; readonly description: string };

const longestDescription = 1000;

/** Other words for a long job that is out. They stay here until they have arrived. */
@Component({
  selector: 'brx-edit-blanket-vacancy',
  imports: [Button, FormsModule, ScreenFrame, Textarea, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.blanketvacancy.edit.title' | translate">
      <div>
        <bxs-textarea
          required
          [label]="'tk.description' | translate"
          [rows]="10"
          [charLimit]="longestDescription"
          [isDanger]="isEmpty()"
          [ngModel]="text()"
          (ngModelChange)="text.set($event ?? '')"
        />
        <p class="error" role="status">
          @if (isEmpty()) {
            {{ 'CreateJob.validateDescription' | translate }}
          }
        </p>
      </div>
      <bxs-button
        footer
        expand="block"
        [hidden]="text() === before"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="save()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    div {
      min-width: 0;
    }
  `,
})
export class EditBlanketVacancyModal extends BasePage {
  override readonly screenName = 'edit-blanket-vacancy';
  private readonly flows = inject(FlowService);
  private readonly modals = inject(BrxModalService);
  private readonly given = inject(ModalParams);

  protected readonly longestDescription = longestDescription;
  private readonly before = this.given.get<string>('description');
  private readonly send = this.given.get<(description: string) => Observable<unknown>>('send');

  protected readonly text = signal(this.before);
  protected readonly isEmpty = computed(() => !this.text().trim());
  protected readonly canSave = computed(
    () => !this.isEmpty() && this.text() !== this.before && this.text().length <= longestDescription,
  );
  protected readonly saving = action();

  protected save(): Promise<void> {
    const description = this.text();
    return this.saving.run(
      () => this.send(description),
      () => this.modals.dismiss({ type: 'success', description } satisfies EditedDescription),
    );
  }

  protected async doCancel(): Promise<void> {
    if (this.text() !== this.before && !(await this.flows.mayLoseInput())) return;
    await this.modals.dismiss({ type: 'cancel' } satisfies EditedDescription);
  }

  override goBack(): Promise<void> {
    return this.doCancel();
  }
}
