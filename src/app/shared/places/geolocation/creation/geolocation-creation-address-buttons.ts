import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { LocationCreationService } from './location-creation-service';

/** The row of buttons under each step of the address widget. */
@Component({
  selector: 'brx-geolocation-creation-address-buttons',
  imports: [Button, TranslatePipe],
  template: `
    @if (!hideCancelButton) {
      <bxs-button id="button-cancel" class="outline" (click)="cancel.emit()">{{ 'tk.cancel' | translate }}</bxs-button>
    }
    @if (isFinalStep()) {
      <bxs-button
        id="button-confirm"
        [class]="confirmStyle"
        [disabled]="disabled()"
        [loading]="loading()"
        (click)="lockedAddress ? cancel.emit() : confirm.emit()"
        >{{ (editFlow ? 'tk.ok' : 'tk.geolocationWidget.confirm') | translate }}</bxs-button
      >
    } @else if (!hideNextButton()) {
      <bxs-button id="button-next" [disabled]="disabled()" [loading]="loading()" (click)="next.emit()">{{
        'tk.geolocationWidget.next' | translate
      }}</bxs-button>
    }
  `,
  styleUrl: './geolocation-creation-address-buttons.scss',
  host: { '[class.mobile]': 'isMobileView' },
})
export class GeolocationCreationAddressButtons {
  private readonly service = inject(LocationCreationService);
  private readonly config = this.service.widgetConfig;

  readonly isFinalStep = input(false, { transform: booleanAttribute });
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly hideNextButton = input(false, { transform: booleanAttribute });
  readonly loading = input(false, { transform: booleanAttribute });

  readonly cancel = output();
  readonly next = output();
  readonly confirm = output();

  readonly isMobileView = !!this.config.mobileView;
  readonly lockedAddress = !!this.config.lockedAddress;
  readonly hideCancelButton = !!this.config.hideCancelButton;
  /** A stored location is changed. */
  readonly editFlow = !!this.service.initialId;
  readonly confirmStyle = !this.isMobileView
    ? 'secondary'
    : this.config.treatConfirmAsNonFinalStep
      ? 'primary'
      : 'success';
}
