/*
 * Shows the declaration on driving licences in one of two ways, depending on the signedDate input.
 * Without a date, the candidate must tick a checkbox before the button ends the flow with the
 * moment of acceptance. With a date, the screen only shows when it was signed, and has neither
 * checkbox nor button. Nothing is sent to the server from here: whoever started the flow decides
 * what happens to the result.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import { BasePage } from '#core/pages/base-page';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { Flow } from '#shared/flows/flow';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** What drivers declare before they name their licences. With a date it shows what was signed. */
@Component({
  selector: 'brx-account-driverslicence-signing',
  imports: [Alert, Button, Checkbox, DateFormatPipe, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.driverslicense.declaration' | translate">
      <section class="card fields">
        <p>
          {{
            (viewOnly()
              ? 'settings.driverslicense.declaration.alreadyaccepted'
              : 'settings.driverslicense.declaration.pleaseaccept'
            ) | translate
          }}
        </p>
        <p>{{ 'settings.driverslicense.dateofsigningtermsandconditions' | translate }}</p>
        @if (isBelgian && !viewOnly()) {
          <bxs-alert type="warning">{{ 'settings.driverslicense.provisionaldriverslicense' | translate }}</bxs-alert>
        }
        @if (viewOnly()) {
          <strong>
            {{ 'settings.driverslicence.declaration.signedon' | translate }} {{ signedDate() | df: 'd MM yy' }}
          </strong>
        } @else {
          <bxs-checkbox
            [text]="'settings.driverslicence.acceptterms' | translate"
            [value]="termsAccepted()"
            (valueChanged)="termsAccepted.set(!!$event)"
          />
        }
      </section>
      @if (!viewOnly()) {
        <bxs-button footer expand="block" [disabled]="!termsAccepted()" (click)="continue()">
          {{ 'tk.next' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
})
export class DriversLicenceSigningModal extends BasePage {
  readonly screenName = 'Drivers-licence-signing';
  override readonly ctrl = inject(AccountCandidateController);
  /**
   * LicenceDialogs reads this same field from the result of the flow, so the two types must change
   * together.
   */
  readonly flow = inject<Flow<{ readonly termsAcceptedDate: string }>>(Flow);
  readonly signedDate = input<string>();

  /**
   * An empty string counts as no date, just like undefined, and leads to the form that can be
   * signed.
   */
  protected readonly viewOnly = computed(() => !!this.signedDate());
  /**
   * Taken from the candidate's own country, and used only for the warning about provisional
   * licences, which is left out once the declaration is signed.
   */
  protected readonly isBelgian = this.ctrl.candidate.country === Country.Belgium;
  protected readonly termsAccepted = signal(false);

  protected continue(): Promise<void> {
    // The text is the long form that a Date gives as a string, in the time zone of the device, not
    // the ISO form. LicencesBasePage keeps it as the signed date and shows it until the page is
    // loaded again.
    return this.flow.complete({ termsAcceptedDate: String(new Date()) });
  }
}
