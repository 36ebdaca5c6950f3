import { booleanAttribute, Component, input, output } from '@angular/core';
import { type FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { Row } from '#design-system/row/row';
import { Textarea } from '#design-system/textarea/textarea';

/** Why somebody cancels: one of the known reasons, what there is to add, and what follows from it. */
@Component({
  selector: 'brx-cancellation-reason',
  imports: [Alert, ReactiveFormsModule, Row, Textarea, TranslatePipe],
  template: `
    <div class="rows">
      <bxs-row required [missing]="!reason()" [name]="'jobdetail.reason' | translate" (open)="choose.emit()">
        {{ reason() || ('cancelcontract.chooseReason' | translate) }}
      </bxs-row>
    </div>
    <bxs-textarea [label]="'jobdetail.remarks' | translate" [required]="needsRemarks()" [formControl]="remarks()" />
    @if (warning(); as text) {
      <bxs-alert type="warning" role="status">{{ text | translate: { mail: 'supportMail' | translate } }}</bxs-alert>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class CancellationReason {
  /** The chosen one, already translated. */
  readonly reason = input<string | null>();
  readonly remarks = input.required<FormControl<string>>();
  readonly needsRemarks = input(false, { transform: booleanAttribute });
  /** The key of a text. */
  readonly warning = input<string | undefined>();
  readonly choose = output();
}
