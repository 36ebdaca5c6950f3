import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Trouble } from '#core/errors/trouble';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { Doors } from '#core/navigation/doors';
import { Job } from '#domain/jobs/job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { Formats } from '#shared/formats/formats';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { PoolRemoval } from '#customer/shared/pool-removal';
import { JobManageController } from '../job-manage-controller';
import { OfferChecks } from './offer-checks';
import { ShiftCandComponent } from './shift-cand-component';

const day = { id: 5, at: '2099-03-14', expiry: 9, chosen: true, parts: [{ start: 540, stop: 1020 }] };

async function showFreelancer(fields: object) {
  const ctrl = {
    job: signal(new Job({ id: 1, shifts: [day] })),
    customer: { country: 'FR' },
    features: { revokeoffer: true, edithire: true },
    translateService: { translate: (key: string) => key },
    _: (key: string) => key,
    showReservePayment: vi.fn(),
    resendOffer: vi.fn(),
  };
  const formats = { date: String, amount: String, duration: String, count: String, period: String };
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: JobManageController, useValue: ctrl },
      { provide: BrxAlertService, useValue: {} },
      { provide: BrxModalService, useValue: {} },
      { provide: BrxRouter, useValue: { top: () => 1 } },
      { provide: Doors, useValue: {} },
      { provide: Formats, useValue: formats },
      { provide: OfferQuestions, useValue: {} },
      { provide: PoolRemoval, useValue: {} },
      { provide: OfferChecks, useValue: { mayOffer: () => Promise.resolve(true) } },
      { provide: Trouble, useValue: { tell: (error: unknown) => Promise.reject(error as Error) } },
    ],
  });
  const fixture = TestBed.createComponent(ShiftCandComponent);
  const negotiationInfo = { expiresAt: '2099-03-13', appliedAt: null };
  fixture.componentRef.setInput(
    'cand',
    new Candidate({ id: 7, firstname: 'Emma', negotiationInfo, shifts: [day], ...fields }),
  );
  fixture.componentRef.setInput('isFreelance', true);
  document.body.append(fixture.nativeElement as HTMLElement);
  await fixture.whenStable();
  const find = (selector: string) => (fixture.nativeElement as HTMLElement).querySelector<HTMLElement>(selector);
  return { ctrl, fixture, find };
}

it.each([
  ['a first offer to an applicant who came too late', {}, 'showReservePayment'],
  ['an expired offer once more', { componentId: 3, contractDays: [{ id: 8, vacancyDayId: 5 }] }, 'resendOffer'],
] as const)('makes %s', async (_, fields, way) => {
  const { ctrl, fixture, find } = await showFreelancer({ status: 'T', applicationId: 2, ...fields });
  find('#btnmakeoffer7')!.click();
  await fixture.whenStable();
  await vi.waitFor(() => expect(ctrl[way]).toHaveBeenCalledOnce());
});

it.each([
  ['once more while one of their own days is still open', 9, true],
  ['no more once all of them have begun', 0, false],
] as const)('offers the work %s', async (_, expiry, isOffered) => {
  const shifts = [
    { ...day, expiry: 0 },
    { ...day, id: 6, expiry },
  ];
  const { find } = await showFreelancer({ status: 'T', componentId: 3, shifts });
  expect(!!find('#btnmakeoffer7')).toBe(isOffered);
});

it('takes back an offer only where there is one', async () => {
  const { fixture, find } = await showFreelancer({ status: 'O', applicationId: 2 });
  expect(find('#btnrevokeoffer7')).toBeNull();
  fixture.componentRef.setInput('cand', new Candidate({ id: 7, status: 'O', componentId: 3, shifts: [day] }));
  await fixture.whenStable();
  expect(find('#btnrevokeoffer7')).not.toBeNull();
});

it('lets a day of a filled vacancy be left out of an offer', async () => {
  const { fixture, find } = await showFreelancer({ status: 'I', shifts: [{ ...day, saturated: true }] });
  find('input[type=checkbox]')!.click();
  await fixture.whenStable();
  expect(find('#btnmakeoffer7 button')!.matches(':disabled, [aria-disabled=true]')).toBe(true);
});

it('tells the price of all days on offer, though the job leaves the hours open', async () => {
  const shifts = [100, 120].map((gross, id) => ({ ...day, id, gross }));
  const { ctrl, fixture, find } = await showFreelancer({ status: 'O', componentId: 3, shifts });
  ctrl.job.set(new Job({ id: 1, type: 'A', shifts }));
  await fixture.whenStable();
  expect(find('brx-pay')!.textContent).toContain('220');
});
