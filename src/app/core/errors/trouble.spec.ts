import { TestBed } from '@angular/core/testing';
import { BrxAlertService } from '../navigation/brx-alert-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { RequestFailure } from '../transport/request-failure';
import { ErrorService } from './error-service';
import { Trouble } from './trouble';

it('lets the next page come first where only the browser’s own alert is left', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockReturnValue();
  const alert = vi.spyOn(window, 'alert').mockReturnValue();
  TestBed.configureTestingModule({
    providers: [
      {
        provide: BrxAlertService,
        useValue: { alertP: () => Promise.reject(new TypeError('Importing a module failed')) },
      },
      { provide: AppTranslateService, useValue: { translate: (key: string) => key } },
      { provide: ErrorService, useValue: { getErrorMessage: () => 'No connection' } },
    ],
  });
  void TestBed.inject(Trouble).tell(new RequestFailure('unreachable', 'lost'));
  await vi.advanceTimersByTimeAsync(2500);
  expect(alert).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(alert).toHaveBeenCalledWith('trouble.noAnswer\nNo connection');
  vi.useRealTimers();
  vi.restoreAllMocks();
});
