import { Component, computed, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { Observable } from 'rxjs';
import { action } from '../../../core/pages/action';
import { Button } from '../../../design-system/button/button';
import { Textarea } from '../../../design-system/textarea/textarea';
import { BaseModal } from '../../../shared/dialogs/base-modal';

export type EditedDescription =
  { readonly type: 'cancel' } | { readonly type: 'success'; readonly description: string };

const longestDescription = 1000;

/** Other words for a long job that is out. They stay here until they have arrived. */
@Component({
  selector: 'brx-edit-blanket-vacancy',
  imports: [Button, FormsModule, Textarea, TranslatePipe],
  template: `
    <h2>{{ 'tk.blanketvacancy.edit.title' | translate }}</h2>
    <bxs-textarea
      required
      [label]="'tk.description' | translate"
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
    <bxs-button expand="block" [disabled]="!canSave()" [loading]="saving()" (click)="save()">
      {{ 'tk.save' | translate }}
    </bxs-button>
    <bxs-button class="outline secondary" expand="block" (click)="doCancel()">{{ 'tk.cancel' | translate }}</bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    h2,
    p {
      margin: 0;
    }
  `,
})
export class EditBlanketVacancyModal extends BaseModal {
  protected readonly longestDescription = longestDescription;
  private readonly before = this.modalParams.get<string>('description');
  private readonly send = this.modalParams.get<(description: string) => Observable<unknown>>('send');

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
      () => this.dismiss({ type: 'success', description } satisfies EditedDescription),
    );
  }

  protected doCancel(): void {
    void this.dismiss({ type: 'cancel' } satisfies EditedDescription);
  }
}
