import { inject, Injectable } from '@angular/core';
import type { DateValue } from '#core/common/dates/dates';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { brands } from '#core/settings/build-settings';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Formats } from '../formats/formats';
import { OpenUrlService } from '../phone/open-url-service';

interface NamedSubfunction {
  readonly id: number;
  readonly name: string;
}

/** Texts and messages that several features show. */
@Injectable({ providedIn: 'root' })
export class SharedLogic {
  private readonly alertService = inject(BrxAlertService);
  private readonly formats = inject(Formats);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);

  /** "Job day Barista 14/03/2026" */
  getEndJobdayLabel(subfunctions: readonly NamedSubfunction[], id: number, date: DateValue): string {
    const name = subfunctions.find((subfunction) => subfunction.id === id)?.name ?? '';
    return `${this.translateService.translate('tk.jobday')} ${name} ${this.formats.date(date, 'numeric')}`;
  }

  async showCallingNameInfoPopup(): Promise<void> {
    await this.alertService.alertOk({
      header: this.translateService.translate('settings.callingname.shareemployers'),
      message: this.translateService.translate('settings.callingname.information'),
    });
  }

  /** France has an app of its own. */
  async showGoToFerrowaAlert(): Promise<void> {
    await this.alertService.isSure({
      header: 'tk.registration.brellix.noFranceAllowed.title',
      message: 'tk.registration.brellix.noFranceAllowed.message',
      no: 'tk.registration.brellix.noFranceAllowed.button.changeCountry',
      yes: 'tk.registration.brellix.noFranceAllowed.button.goToFerrowa',
      onYes: () => this.openUrlService.openUrl(brands.ferrowa.storePage),
    });
  }
}
