import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { TextInput } from '#design-system/text-input/text-input';
import { Toggle } from '#design-system/toggle/toggle';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** The wage that a customer asks for. Gives 0 for the minimum wage, which differs from person to person. */
@Component({
  selector: 'brx-edit-rgph',
  imports: [Button, FormsModule, Label, ScreenFrame, TextInput, Toggle, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.editrgph' | translate">
      <section class="card">
        @if (whose) {
          <p>{{ 'CreateJob.wageFor' | translate: { whose } }}</p>
        }
        <bxs-toggle
          labelLeft
          spaceBetween
          [label]="'CreateJob.minimumRGPH' | translate"
          [ngModel]="minimumWage()"
          (ngModelChange)="minimumWage.set($event)"
        />
        @if (!minimumWage()) {
          <bxs-text-input
            selectAllOnFocus
            [label]="'CreateJob.RequestedWage' | translate"
            [ngModel]="text()"
            (ngModelChange)="text.set($event)"
          />
          @if (text() && !validateRgph()) {
            <bxs-label status="danger" icon="circle-exclamation">{{
              'CreateJob.wrongFormatRgph' | translate
            }}</bxs-label>
          }
        }
        <p class="soft">{{ 'CreateJob.explainRGPH' | translate }}</p>
      </section>
      <bxs-button footer expand="block" [hidden]="!hasChanged()" [disabled]="!validateRgph()" (click)="doSave()">
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    section {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class EditRGPHComponent extends BasePage {
  override readonly screenName = 'edit-rgph';
  private readonly modals = inject(BrxModalService);
  private readonly given = inject(ModalParams);
  private readonly formats = inject(Formats);
  private readonly origValue = Number(this.given.get<number>('wage')) || 0;
  /** Where others have a wage of their own. */
  protected readonly whose = this.formats.names(this.given.get<readonly string[]>('whose').map((name) => this._(name)));

  protected readonly minimumWage = signal(this.origValue <= 0);
  protected readonly text = signal(this.origValue > 0 ? this.formats.number(this.origValue, 4) : '');
  private readonly value = computed(() => (this.minimumWage() ? 0 : Number(this.text().replace(',', '.'))));

  protected readonly validateRgph = computed(
    () => this.minimumWage() || (/^\d{1,2}([.,]\d{0,4})?$/.test(this.text()) && this.value() > 0),
  );
  protected readonly hasChanged = computed(() => this.value() !== this.origValue);

  protected doSave(): void {
    void this.modals.dismiss({ value: this.value() });
  }
}
