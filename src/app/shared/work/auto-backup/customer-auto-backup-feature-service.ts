import { inject, Injectable } from '@angular/core';
import { catchError, defaultIfEmpty, EMPTY, firstValueFrom, map, type Observable, of, switchMap, take } from 'rxjs';
import { ErrorService } from '#core/errors/error-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CustomerContractSettingsService } from '#domain/settings/customer-contract-settings-service';
import { SharedFeatureService } from '#domain/settings/shared-feature-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { type AutoBackupOutcome, CustomerAutoBackupInfoModal } from './customer-auto-backup-info-modal';

/** Stands between a cancelled job and what the customer does next. No value means that the customer went back. */
@Injectable({ providedIn: 'root' })
export class CustomerAutoBackupFeatureService {
  private readonly alertService = inject(BrxAlertService);
  private readonly errorService = inject(ErrorService);
  private readonly featureService = inject(SharedFeatureService);
  private readonly modalService = inject(BrxModalService);
  private readonly settingsService = inject(CustomerContractSettingsService);
  private readonly translateService = inject(AppTranslateService);

  handleAutoBackupFeatureModal(): Observable<void> {
    if (this.featureService.isFeatureEnabledSnapshot('autobackup') === false) return of(undefined);
    return this.settingsService.getCustomerContractSettings().pipe(
      take(1),
      map(({ autoBackup }) => !!autoBackup?.isEnabled),
      defaultIfEmpty(true),
      switchMap((isEnabled) => (isEnabled ? of(undefined) : this.handleAutoBackupInfoModal())),
      catchError((error) => {
        console.error('CustomerAutoBackupFeatureService', error);
        return of(undefined);
      }),
    );
  }

  /** Whether the customer went on. */
  goesOn(): Promise<boolean> {
    return firstValueFrom(this.handleAutoBackupFeatureModal().pipe(map(() => true)), { defaultValue: false });
  }

  handleAutoBackupInfoModal(): Observable<void> {
    return this.modalService.openModalObservable<AutoBackupOutcome>(CustomerAutoBackupInfoModal).pipe(
      switchMap((outcome) => {
        if (outcome === 'dismiss' || outcome === undefined) return EMPTY;
        if (outcome === 'activate') this.activate();
        return of(undefined);
      }),
    );
  }

  private activate(): void {
    const translate = (key: string) => this.translateService.translate(key);
    this.settingsService.setAutoBackup(true).subscribe({
      next: () =>
        void this.alertService.alertP({
          header: translate('tk.autoBackup.newfeature.activated.title'),
          message: translate('tk.autoBackup.newfeature.activated.message'),
          buttons: [{ text: translate('tk.autoBackup.newfeature.activated.okaybutton.label'), value: 'ok' }],
        }),
      error: (error) => void this.alertService.alertOk(this.errorService.getErrorMessage(error)),
    });
  }
}
