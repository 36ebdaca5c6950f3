/*
 * Draws the part that the licence screens have in common: a row for each section of licences, the
 * uploads for the card, and the signed declaration. It holds no state. All it shows comes from the
 * page it is given, and taps go back to methods of that page, which then updates its signals. The
 * uploads appear only while a licence is selected, and the declaration only once there is a date.
 */
import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { DriversLicenceSection } from '#core/common/identity/driver-licences';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { summarize } from '#domain/profile/licence-entries';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { PaperSideUpload } from '#candidate/account/papers/paper-side-upload';
import type { LicencesBasePage } from './licences-base-page';

/**
 * The order here is the order on the screen. Each id serves as the id of the element and as the
 * key by which the loop tracks rows, so it must be unique.
 */
const sections = [
  { section: DriversLicenceSection.noncode95, id: 'btnLicenceAbg', name: 'settings.abg' },
  { section: DriversLicenceSection.code95, id: 'btnLicenceCd', name: 'settings.cd' },
];

/** The driving licences of a candidate, the card with them, and what the candidate has declared. */
@Component({
  selector: 'brx-licence-papers',
  imports: [DateFormatPipe, Label, PaperSideUpload, Row, TranslatePipe],
  template: `
    <h2>{{ 'account.driverlicense.choose.title' | translate }}</h2>
    <div class="rows">
      @for (row of rows(); track row.id) {
        <bxs-row [id]="row.id" [name]="row.name | translate" (open)="page().toggleModal(row.section)">
          {{ row.names || ('settings.licence.none' | translate) }}
          @if (row.hasExpired) {
            <bxs-label icon="triangle-exclamation" status="warning">
              {{ 'settings.licence.expired' | translate }}
            </bxs-label>
          }
        </bxs-row>
      }
    </div>
    @if (page().hasSelectedLicences()) {
      <h2>{{ 'account.driverlicense.upload.title' | translate }}</h2>
      <section class="card fields">
        <brx-paper-side-upload label="account.uploadfile.frontside" [side]="page().front" />
        <brx-paper-side-upload label="account.uploadfile.backside" [side]="page().back" />
      </section>
    }
    @if (page().signedDate(); as date) {
      <div class="rows">
        <bxs-row [name]="'settings.driverslicense.declaration' | translate" (open)="page().showSignature()">
          <bxs-label icon="circle-check" status="success">
            {{ 'settings.driverslicence.declaration.signedon' | translate }} {{ date | df: 'd MM yy' }}
          </bxs-label>
        </bxs-row>
      </div>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class LicencePapers {
  /**
   * Typed as the common base class, so any page that extends it can pass itself. The members used
   * here have to stay public there.
   */
  readonly page = input.required<LicencesBasePage>();

  /**
   * Runs again when the page's entries change. Each row joins the fixed texts with the summary of
   * its section, from which the template takes names and hasExpired. Empty names make it show the
   * text for no licence. Fields of the summary would win over those of the row if they had the
   * same name.
   */
  protected readonly rows = computed(() =>
    sections.map((row) => ({ ...row, ...summarize(this.page().entries(), row.section) })),
  );
}
