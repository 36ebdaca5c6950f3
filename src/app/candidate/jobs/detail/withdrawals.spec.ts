import { TestBed } from '@angular/core/testing';
import { BrxApp } from '#core/app-context/brx-app';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { Doors } from '#core/navigation/doors';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { Formats } from '#shared/formats/formats';
import { CallNumberService } from '#shared/phone/call-number-service';
import { Questions } from '../questions';
import { JobDetailController } from './job-detail-controller';
import type { OpenedJob } from './opened-job';
import { emptyJob, shiftOf } from './strategies/empty-job';
import { Withdrawals } from './withdrawals';

it('"Not interested" is for all days of a job that are still open, ticked or not', async () => {
  const others = [
    BrxApp,
    BrxRouter,
    CallNumberService,
    JobDetailController,
    Doors,
    Formats,
    Questions,
    BrxModalService,
  ];
  TestBed.configureTestingModule({
    providers: [
      ...others.map((provide) => ({ provide, useValue: {} })),
      { provide: AppTranslateService, useValue: { translate: (key: string) => key } },
      { provide: BrxAlertService, useValue: { alertYesNo: async () => true } },
    ],
  });
  const shifts = (['I', undefined, undefined] as const).map((status, index) => ({
    ...shiftOf({ id: index + 1, at: `2026-03-${11 + index}`, slots: [], nett: 0, job: 1, expiry: 0 }),
    status,
  }));
  const handleNotInterested = vi.fn();
  const strategy = {
    jobDetails: () => ({ ...emptyJob, shifts }),
    getSelectedShifts: () => [shifts[1]],
    handleNotInterested,
  };
  await TestBed.inject(Withdrawals).handleNotInterestedNew({ strategy, id: 2 } as unknown as OpenedJob);
  expect(handleNotInterested).toHaveBeenCalledWith([2, 3]);
});
