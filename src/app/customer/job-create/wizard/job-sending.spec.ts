import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { AppController } from '#core/pages/app-controller';
import { Refusal } from '#core/transport/refusal';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { JobSending } from './job-sending';

it('makes a job once, however often it is sent', async () => {
  const create = vi.fn().mockResolvedValue({ status: 'OK', job: { id: 12 }, invited: 1 });
  const trackEvent = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: BX_ACTIVE_USER, useValue: { id: 1 } },
      { provide: AppController, useValue: { _: String, trackEvent } },
      {
        provide: CustJobService,
        useValue: { createJobAndInviteFavoritesV2: create, findSameJobs: vi.fn().mockResolvedValue([]) },
      },
    ],
  });
  const sending = TestBed.inject(JobSending);
  expect(await sending.inviteFavorites([1001])).toEqual({ invited: 1 });
  await expect(sending.inviteFavorites([1001])).rejects.toThrow();
  expect(create).toHaveBeenCalledTimes(1);
  expect(trackEvent.mock.calls).toMatchObject([['job_posted', { job_id: 12, sent_to_favorites: 'true' }]]);
});

it('says that a job whose answer got lost went to others than those chosen now', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const create = vi
    .fn()
    .mockRejectedValueOnce(new Error('lost'))
    .mockResolvedValue({ status: 'OK', job: { id: 13 } });
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: BX_ACTIVE_USER, useValue: { id: 1 } },
      { provide: AppController, useValue: { _: String, trackEvent: vi.fn() } },
      {
        provide: CustJobService,
        useValue: {
          createJobAndInviteFavoritesV2: create,
          findSameJobs: vi
            .fn()
            .mockResolvedValueOnce([])
            .mockRejectedValueOnce(new Error('lost'))
            .mockResolvedValue([{ id: 12 }]),
        },
      },
    ],
  });
  const sending = TestBed.inject(JobSending);
  await expect(sending.inviteFavorites([1001])).rejects.toThrow('lost');
  await expect(sending.inviteFavorites([1001, 1002])).rejects.toBeInstanceOf(Refusal);
  expect(create).toHaveBeenCalledTimes(1);
  await sending.inviteFavorites([1001, 1002]);
  expect(create).toHaveBeenCalledTimes(2);
});
