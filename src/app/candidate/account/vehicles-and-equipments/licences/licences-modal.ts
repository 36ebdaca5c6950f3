/*
 * Lets somebody tick the licences of one section and fill in their dates, with a question about
 * their own car where that is asked. The inputs are copied into writable signals, and each edit
 * changes only those copies and marks the screen as changed. The confirm button then appears and
 * ends the flow with the selected licences. The caller must merge these into its full list, as
 * LicenceDialogs does.
 */
import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { addYears, endOfYear } from 'date-fns';
import { type DateValue, diffInDays, isPastDay, parseApiDate } from '#core/common/dates/dates';
import { DriversLicenceSection, hasIncompleteDriverLicence } from '#core/common/identity/driver-licences';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Toggle } from '#design-system/toggle/toggle';
import { type LicenceDate, licenceDates, type LicenceEntry, noLicenceDates } from '#domain/profile/licence-entries';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';

/**
 * Holds the ticked licences only. A licence that was offered but is absent here has been unticked
 * or was never ticked.
 */
export interface ChosenLicences {
  readonly selectedItems: readonly LicenceEntry[];
  readonly hasowncar: boolean;
}

/**
 * The Record type demands a label for every LicenceDate, so a new kind of date doesn't compile
 * until it has one.
 */
const labels: Readonly<Record<LicenceDate, string>> = {
  dateofissue: 'settings.driverslicense.issuedate',
  dateofexpiry: 'settings.driverslicense.expirydate',
  professionalproficiency: 'settings.license.professionalProficiency',
  medicalselectionexpiry: 'settings.license.medicalSelectionExpiry',
};

/** Which licences somebody has, and until when. Nothing is stored before the screen below is saved. */
@Component({
  selector: 'brx-licences',
  imports: [Button, Checkbox, DatePicker, FormErrors, FormsModule, ScreenFrame, Toggle, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.driverslicensetitle' | translate">
      @if (showHasOwnCar()) {
        <section class="card fields">
          <bxs-toggle
            labelLeft
            spaceBetween
            [label]="'settings.hasowncartext' | translate"
            [value]="ownsCar()"
            (change)="ownsCar.set(!ownsCar()); changed()"
          />
        </section>
      }
      <h2>{{ 'settings.selectlicense' | translate }}</h2>
      @for (licence of listLicences(); track licence.id) {
        <section class="card fields">
          <bxs-checkbox
            [text]="licence.name"
            [value]="licence.selected"
            (valueChanged)="onChangeSelection(licence, !!$event)"
          />
          @if (licence.selected) {
            @for (date of datesOf(licence); track date.field) {
              <div>
                <bxs-date-picker
                  popupDisplay="bottom"
                  [required]="date.isRequired"
                  [label]="date.label | translate"
                  [placeholder]="'settings.availability.selectdates' | translate"
                  [max]="date.max"
                  [setText]="'datetime.done' | translate"
                  [ngModel]="date.value"
                  (ngModelChange)="changeDate(licence, date.field, $event)"
                />
                @if (date.fault) {
                  <tbx-form-errors [errors]="[date.fault | translate]" />
                }
              </div>
            }
          }
        </section>
      }
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="hasLicenseWithoutRequiredDate()"
        (click)="save()"
      >
        {{ 'tk.confirm' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class LicencesModal extends BasePage {
  readonly screenName = 'Licences';
  readonly flow = inject<Flow<ChosenLicences>>(Flow);
  readonly list = input.required<readonly LicenceEntry[]>();
  readonly showHasOwnCar = input<boolean>();
  readonly hasowncar = input<boolean>();

  /**
   * A copy that can be written to, and that starts afresh if the input changes. The caller's list
   * stays untouched, so leaving without confirming changes nothing there.
   */
  readonly listLicences = linkedSignal(() => this.list());
  /**
   * Undefined becomes false here. For the caller that difference matters, so it has to remember
   * itself whether the question was asked.
   */
  protected readonly ownsCar = linkedSignal(() => !!this.hasowncar());
  protected readonly hasChanged = signal(false);
  protected readonly hasLicenseWithoutRequiredDate = computed(() => hasIncompleteDriverLicence(this.listLicences()));
  /**
   * The last moment of the year twenty years ahead: a screen opened in 2030 allows dates up to the
   * end of 2050.
   */
  private readonly latest = endOfYear(addYears(new Date(), 20));

  protected datesOf(licence: LicenceEntry) {
    const isProfessional = licence.section === DriversLicenceSection.code95;
    const required: Readonly<Record<LicenceDate, boolean | undefined>> = {
      dateofissue: licence.dateofissuerequired,
      dateofexpiry: licence.dateofexpiryrequired,
      professionalproficiency: isProfessional,
      medicalselectionexpiry: isProfessional,
    };
    // Relies on the order of licenceDates: the first two are for every licence, the next two only
    // for the code95 section. Changing that order would change which dates are asked for.
    return licenceDates.slice(0, isProfessional ? 4 : 2).map((field) => ({
      field,
      label: labels[field],
      isRequired: !!required[field],
      value: licence[field] ?? null,
      max: field === 'dateofissue' ? null : this.latest,
      fault: faultOf(licence, field),
    }));
  }

  protected onChangeSelection(licence: LicenceEntry, selected: boolean): void {
    // Unticking also clears the dates, so ticking again starts with empty ones. When selected is
    // true the spread gets false, which adds nothing, and the dates stay.
    this.change(licence, { ...(!selected && noLicenceDates), selected });
  }

  protected changeDate(licence: LicenceEntry, field: LicenceDate, date: DateValue | null): void {
    this.change(licence, { [field]: date });
  }

  /**
   * Builds a new list and a new entry instead of changing the old ones, because a signal takes the
   * same object for no change. The others keep their identity, and the licence is found by id,
   * since the object from the template may be older than the list.
   */
  private change({ id }: LicenceEntry, change: Partial<LicenceEntry>): void {
    this.listLicences.update((list) => list.map((one) => (one.id === id ? { ...one, ...change } : one)));
    this.changed();
  }

  /**
   * Also called by the car toggle, which doesn't go through change. The mark is never taken back,
   * so the button stays even after somebody undoes an edit.
   */
  protected changed(): void {
    this.hasChanged.set(true);
    this.flow.holdInput();
  }

  /**
   * The car answer is a boolean even where the toggle was not shown. LicenceDialogs ignores it in
   * that case and keeps its own value.
   */
  protected save(): Promise<void> {
    return this.flow.complete({
      selectedItems: this.listLicences().filter(({ selected }) => selected),
      hasowncar: this.ownsCar(),
    });
  }
}

/**
 * Gives the key of the text to show below a date, or undefined if there is none to show. A missing
 * date gives no text here; required dates are dealt with by the check that disables the button.
 */
function faultOf(licence: LicenceEntry, field: LicenceDate): string | undefined {
  const date: DateValue | null | undefined = licence[field];
  if (!date || field === 'dateofissue') return undefined;
  // Comes before the comparison with the date of issue, so a date that fails both shows as
  // expired. This check also covers the two professional dates, which are never compared with the
  // date of issue.
  if (isPastDay(date)) return 'settings.driverslicense.expired';
  const { dateofissue } = licence;
  // Only the expiry date is compared, and only if there is a date of issue. A difference of 0 is
  // below 1, so the same day for both is a fault too. Both dates are parsed first, so that the
  // comparison gets the same kind of value twice.
  const isReversed =
    field === 'dateofexpiry' && !!dateofissue && diffInDays(parseApiDate(dateofissue), parseApiDate(date)) < 1;
  return isReversed ? 'settings.driverslicense.expiresBeforeIssue' : undefined;
}
