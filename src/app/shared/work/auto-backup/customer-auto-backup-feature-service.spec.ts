import { TestBed } from '@angular/core/testing';
import { lastValueFrom, NEVER, of, throwError, toArray } from 'rxjs';
import { ErrorService } from '#core/errors/error-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CustomerContractSettingsService } from '#domain/settings/customer-contract-settings-service';
import { SharedFeatureService } from '#domain/settings/shared-feature-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CustomerAutoBackupFeatureService } from './customer-auto-backup-feature-service';

const settings = (isEnabled: boolean) => of({ autoBackup: { isEnabled } });

it.each([
  { when: 'the feature is off', flag: false, shown: false, goesOn: true },
  { when: 'it is on already', settings: settings(true), shown: false, goesOn: true },
  { when: 'the settings cannot be read', settings: throwError(() => 'down'), shown: false, goesOn: true },
  { when: 'the customer goes back', outcome: 'dismiss', shown: true, goesOn: false },
  { when: 'the customer declines', outcome: 'deactivate', shown: true, goesOn: true },
  { when: 'the customer agrees', outcome: 'activate', shown: true, goesOn: true, saved: true },
])('when $when', async ({ flag = true, settings: read = settings(false), outcome, shown, goesOn, saved = false }) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const openModalObservable = vi.fn(() => of(outcome));
  const setAutoBackup = vi.fn(() => NEVER);
  TestBed.configureTestingModule({
    providers: [
      { provide: AppTranslateService, useValue: {} },
      { provide: BrxAlertService, useValue: {} },
      { provide: BrxModalService, useValue: { openModalObservable } },
      {
        provide: CustomerContractSettingsService,
        useValue: { getCustomerContractSettings: () => read, setAutoBackup },
      },
      { provide: ErrorService, useValue: {} },
      { provide: SharedFeatureService, useValue: { isFeatureEnabledSnapshot: () => flag } },
    ],
  });
  const next$ = TestBed.inject(CustomerAutoBackupFeatureService).handleAutoBackupFeatureModal();
  expect((await lastValueFrom(next$.pipe(toArray()))).length === 1).toBe(goesOn);
  expect([openModalObservable.mock.calls.length === 1, setAutoBackup.mock.calls.length === 1]).toEqual([shown, saved]);
});
