import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, map } from 'rxjs';
import type { ApiOpeningHours } from '#api/core/models/customers';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import { mergeEdits } from '#core/common/values/merge-edits';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { optionalReadResult } from '#core/transport/rest-results';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { SharedCustomerOpeningHoursService } from '#domain/settings/shared-customer-opening-hours-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { type LabelledHours, MultiTimeRangeComponent } from '#shared/forms/time-ranges/multi-time-range-component';
import { WeekDaySelectorComponent } from '#shared/forms/time-ranges/week-day-selector-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { keepHours, toWeek } from './opening-week';

/** On which days the place is open, and from when to when. */
@Component({
  selector: 'brx-opening-hours',
  imports: [
    Button,
    Label,
    MultiTimeRangeComponent,
    ReactiveFormsModule,
    ScreenFrame,
    TranslatePipe,
    WeekDaySelectorComponent,
  ],
  template: `
    <brx-screen [page]="this" [heading]="'tk.accountCompanyOpeningDaysAndHours.pageTitle' | translate">
      <h2>{{ 'tk.accountCompanyOpeningDaysAndHours.openingDaysTitle' | translate }}</h2>
      <brx-week-day-selector
        [attr.aria-label]="'tk.accountCompanyOpeningDaysAndHours.openingDaysTitle' | translate"
        [formControl]="days"
      />
      @if (loaded() && days.value.length) {
        <h2>{{ 'tk.accountCompanyOpeningDaysAndHours.openingHoursTitle' | translate }}</h2>
        <bxs-label icon="circle-info">
          {{ 'tk.accountCompanyOpeningDaysAndHours.openingHours.info' | translate }}
        </bxs-label>
        <brx-multi-time-range [config]="hoursConfig" [formControl]="openingHours" />
      }
      <bxs-button footer id="save" expand="block" [hidden]="!hasChanged()" [loading]="saving()" (click)="save()">
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class OpeningHoursPage extends BasePage {
  readonly screenName = 'account-customer-openinghours';
  override readonly route = CustomerRoutes.openinghours;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly sharedCustomerOpeningHoursService = inject(SharedCustomerOpeningHoursService);

  readonly saving = action();
  protected readonly hoursConfig = { maxAmount: 1 };
  readonly days = new FormControl<readonly WeekDay[]>([], { nonNullable: true });
  readonly openingHours = new FormControl<readonly LabelledHours[]>([], { nonNullable: true });
  private readonly week = toSignal(this.openingHours.valueChanges.pipe(map(toWeek)), { initialValue: toWeek([]) });
  private readonly stored = signal(toWeek([]));
  protected readonly hasChanged = computed(() => JSON.stringify(this.week()) !== JSON.stringify(this.stored()));

  constructor() {
    super();
    this.days.valueChanges
      .pipe(takeUntilDestroyed())
      .subscribe((days) => this.openingHours.setValue(keepHours(days, this.openingHours.value)));
  }

  /** What was chosen meanwhile stays. */
  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const week = await this.readWeek();
    if (week) this.settingForm(week);
  }

  private readWeek(): Promise<ApiOpeningHours | null> {
    return firstValueFrom(this.sharedCustomerOpeningHoursService.getCustomerOpeningHours().pipe(optionalReadResult()));
  }

  settingForm(week: ApiOpeningHours): void {
    const open = weekDaysFromMonday.filter((day) => week[day]);
    this.stored.set(toWeek(open.map((label) => ({ label, parts: [week[label]!] }))));
    this.openingHours.setValue(open.map((label) => ({ label, parts: [{ ...week[label]! }] })));
    this.days.setValue(open);
  }

  save(): Promise<void> {
    const [before, edited] = [this.stored(), toWeek(this.openingHours.value)];
    return this.saving.run(
      async () => {
        const week = mergeEdits(before, (await this.readWeek()) ?? before, edited);
        await answerOf(this.sharedCustomerOpeningHoursService.updateCustomerOpeningHours(week));
      },
      () => this.ctrl.saved(this),
    );
  }
}
