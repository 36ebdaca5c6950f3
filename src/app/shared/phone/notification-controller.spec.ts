import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { NEVER, of, throwError } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { Candidate } from '#core/models/candidate';
import { provideRequestRoads } from '#core/transport/provide-request-roads';
import { AutobackupContractService } from '#domain/contracts/autobackup-contract-service';
import { NotificationController } from './notification-controller';

describe('a notification of a replacement', () => {
  afterEach(() => vi.useRealTimers());

  it.each([
    ['is open', of({ status: 'Active' }), true],
    ['is taken by somebody else', of({ status: 'Filled', autoBackupDayInviteStatus: 'Rejected' }), false],
    ['is taken by this person', of({ status: 'Filled', autoBackupDayInviteStatus: 'Accepted' }), true],
    ['can’t be read', throwError(() => new Error('offline')), true],
    ['takes too long', NEVER, true],
  ])('opens a job that %s', async (_, invite$, canNavigate) => {
    vi.useFakeTimers();
    vi.spyOn(console, 'warn').mockReturnValue();
    TestBed.configureTestingModule({
      providers: [
        provideRequestRoads(),
        provideRouter([]),
        provideTranslateService(),
        { provide: AutobackupContractService, useValue: { getAutoBackupContractInvite: () => invite$ } },
      ],
    });
    TestBed.inject(BrxApp).candidate = new Candidate({ id: 12 });
    const controller = TestBed.inject(NotificationController);
    const answer = controller.canCandidateAutoBackupNavigateToDetail({ extradata: { autoBackupDayId: 3 } });
    await vi.advanceTimersByTimeAsync(3000);
    expect(await answer).toMatchObject({ canNavigate });
  });
});
