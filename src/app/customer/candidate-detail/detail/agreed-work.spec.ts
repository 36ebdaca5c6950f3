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
