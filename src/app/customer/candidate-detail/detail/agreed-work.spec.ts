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

const day = { at: '2026-03-11', parts: [], chosen: true, gross: 90 };
const past = { ...day, expiry: 0, canedit: false };
const left = { ...day, expiry: 9, canedit: true };

function lookAt(status: string, shifts: (typeof past)[]) {
  const seen = {
    candidate: signal(new Candidate({ status, shifts })),
    chosenShifts: signal(shifts.filter(({ expiry }) => expiry)),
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
  const { showOfferButton, canReject, gross } = TestBed.inject(PossibleActions);
  return { canEdit: canEdit(), showOfferButton: showOfferButton(), canReject: canReject(), gross: gross() };
}

it.each([
  ['A', 'canEdit'],
  ['I', 'showOfferButton'],
  ['T', 'showOfferButton'],
  ['I', 'canReject'],
] as const)('lets a company act on somebody (%s) while one of their days is left: %s', (status, what) => {
  expect([lookAt(status, [past, left])[what], lookAt(status, [past])[what]]).toEqual([true, false]);
});

it('names the price of all days that were agreed, and of an offer only that of the days it takes', () => {
  expect(['A', 'I'].map((status) => lookAt(status, [past, left]).gross)).toEqual([180, 90]);
});
