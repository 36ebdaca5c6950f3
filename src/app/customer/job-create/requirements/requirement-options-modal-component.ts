import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { BaseModal } from '#shared/dialogs/base-modal';
import { ColonPipe } from '#shared/formats/colon-pipe';
import type { AccessoryTexts } from './accessory-texts';

/** Whether candidates must have a thing, or only better had. Closes with true, false, or nothing. */
@Component({
  selector: 'brx-requirement-options-modal',
  imports: [Button, ColonPipe, TranslatePipe],
  template: `
    <div class="inner-content">
      <h2>{{ texts().options | translate | colon: (name() | translate) }}</h2>
      <bxs-button class="outline" expand="block" (click)="dismiss(true)">
        <span [innerHTML]="texts().required | translate"></span>
      </bxs-button>
      <bxs-button class="outline" expand="block" (click)="dismiss(false)">
        <span [innerHTML]="texts().preferred | translate"></span>
      </bxs-button>
      <bxs-button class="text-only" expand="block" (click)="dismiss()">{{ 'tk.cancel' | translate }}</bxs-button>
    </div>
  `,
  styles: `
    .inner-content {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class RequirementOptionsModalComponent extends BaseModal {
  readonly texts = input.required<AccessoryTexts>();
  /** Key of what it is. */
  readonly name = input.required<string>();
}
