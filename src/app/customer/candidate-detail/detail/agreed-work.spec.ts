import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { InterviewMeetingService } from '#domain/meetings/interview-meeting-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { Formats } from '#shared/formats/formats';
import { AgreedWork } from './agreed-work';
import { PossibleActions } from './possible-actions';
import { SeenCandidate } from './seen-candidate';

const others = [
  ActionSheetService,
  BrxAlertService,
  BrxModalService,
  BrxSelectorService,
  Doors,
  Formats,
  InterviewMeetingService,
];

it.each([
  ['A', 'canEdit'],
  ['I', 'showOfferButton'],
  ['T', 'showOfferButton'],
  ['I', 'canReject'],
] as const)('lets a company act on somebody (%s) while one of their days is left: %s', (status, what) => {
  const day = { at: '2026-03-11', parts: [], chosen: true };
  const [past, left] = [
    { ...day, expiry: 0, canedit: false },
    { ...day, expiry: 9, canedit: true },
  ];
  const canDo = (shifts: (typeof past)[]) => {
    const seen = {
      candidate: signal(new Candidate({ status, shifts })),
      chosenShifts: signal(shifts),
      wantsSameWork: signal(true),
      job: {},
    };
    TestBed.resetTestingModule().configureTestingModule({
      providers: [
        AgreedWork,
        PossibleActions,
        ...others.map((provide) => ({ provide, useValue: {} })),
        { provide: AppController, useValue: { features: { revokeoffer: true, edithire: true } } },
        { provide: SeenCandidate, useValue: seen },
      ],
    });
    const { canEdit } = TestBed.inject(AgreedWork);
    const { showOfferButton, canReject } = TestBed.inject(PossibleActions);
    return { canEdit, showOfferButton, canReject }[what]();
  };
  expect([canDo([past, left]), canDo([past])]).toEqual([true, false]);
});

it('lets a freelancer be called off until the day begins, and takes none for called off that isn’t', async () => {
  vi.useFakeTimers({ now: new Date('2026-03-11T09:00+01:00') });
  onTestFinished(() => void vi.useRealTimers());
  const today = { id: 1, at: new Date(2026, 2, 11), slots: [{ from: 600, to: 960 }], status: 'Planned', wage: 168 };
  const component = signal({ contractDays: [today] });
  const daysAskedOff = signal<readonly number[]>([]);
  const seen = {
    candidate: signal(new Candidate({ status: 'A', subfunctionname: 'Barista' })),
    component,
    contractDays: () => component().contractDays,
    daysAskedOff,
    isFreelance: true,
    job: {},
    name: () => 'Louise',
    readWork: () => Promise.resolve(),
  };
  const openModal = vi.fn().mockResolvedValueOnce([today.id]).mockResolvedValueOnce(undefined);
  TestBed.configureTestingModule({
    providers: [
      AgreedWork,
      ...others.map((provide) => ({ provide, useValue: {} })),
      { provide: ActionSheetService, useValue: { openActionSheet: () => Promise.resolve({ role: 'destructive' }) } },
      { provide: AppController, useValue: { _: (key: string) => key, customer: { subfunctions: [] } } },
      { provide: BrxModalService, useValue: { openModal } },
      { provide: Formats, useValue: { days: () => '11 March' } },
      { provide: SeenCandidate, useValue: seen },
    ],
  });
  await TestBed.inject(AgreedWork).openMenu();
  const [[, choice], [, request]] = openModal.mock.calls;
  expect(choice).toMatchObject({ days: [{ id: today.id }], chosen: [today.id] });

  vi.setSystemTime(new Date('2026-03-11T10:01+01:00'));
  expect(await request.areCancelled()).toBe(false);
  daysAskedOff.set([today.id]);
  expect(await request.areCancelled()).toBe(true);
  daysAskedOff.set([]);
  component.set({ contractDays: [{ ...today, status: 'NotWorked' }] });
  expect(await request.areCancelled()).toBe(true);
});
