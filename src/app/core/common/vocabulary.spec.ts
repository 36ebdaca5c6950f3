import { CanLeadToContract, CanNotLeadToContract, NegoStatus } from './nego-status';
import { HttpStatus, isErrorResponse, isFailure, isListResponse, isServerResponse, isSuccess } from './http-status';
import { NotificationTypes, notificationTypeName } from './notification-types';
import * as backOffice from './requests/back-office-requests';
import * as candidate from './requests/candidate-requests';
import * as customer from './requests/customer-requests';
import * as general from './requests/general-requests';

describe('request words', () => {
  it('are the lower-case names, with eleven exceptions', () => {
    const sets = Object.entries({ ...backOffice, ...candidate, ...customer, ...general });
    const exceptions = sets.flatMap(([set, words]) =>
      typeof words === 'string'
        ? []
        : Object.entries(words)
            .filter(([name, word]) => word !== name.toLowerCase())
            .map(([name, word]) => `${set}.${name} ${word}`),
    );
    expect(exceptions.sort()).toEqual([
      'CandJobRequests.GetMessages messages',
      'CandJobRequests.VacanciesOverview getvacanciesoverview',
      'CandidateRequests.CustomersDetails customersdetail',
      'CustHireRequests.Update savehire',
      'CustJobRequests.FrCancellationDetails cancellationdetails',
      'CustJobRequests.FrGetEmploymentShiftsToCancel getemploymentshiftstocancel',
      'CustShiftRequests.GetCandidate candidate',
      'MeetingRequests.CandidateMeetingDetails candmeetingdetails',
      'MeetingRequests.CandidateMeetingsByDate candmeetingsbydate',
      'MeetingRequests.MeetingDetailFromId meetingdetailfromdtlid',
      'MeetingRequests.ToDoDateMeetingDeclined tododatameetingdeclined',
    ]);
  });
});

describe('notification types', () => {
  it('number 212 kinds, each once', () => {
    expect(new Set(Object.values(NotificationTypes)).size).toBe(212);
    expect(notificationTypeName(1044)).toBe('CandidateRegisterdByCustomerReferrral');
    expect(notificationTypeName(1146)).toBeUndefined();
  });
});

describe('negotiation statuses', () => {
  it('lead to a contract or do not', () => {
    expect([...CanLeadToContract, ...CanNotLeadToContract].sort()).toEqual(Object.values(NegoStatus).sort());
  });
});

describe('answers on the legacy road', () => {
  it('are told apart by their status', () => {
    expect(Object.values(HttpStatus).map((status) => [isSuccess({ status }), isFailure({ status })])).toEqual([
      [true, false],
      [false, true],
      [false, false],
      [false, false],
    ]);
    expect([null, 'OK', 1, {}, { status: 'ok' }].some(isServerResponse)).toBe(false);
  });

  it('carry a list of results or of errors', () => {
    expect(isListResponse({ status: 'OK', results: [] })).toBe(true);
    expect(isListResponse({ status: 'OK', results: {} })).toBe(false);
    const errors = (...list: unknown[]) => isErrorResponse({ status: 'NOK', errors: list });
    expect(errors()).toBe(true);
    expect(errors({ code: 'a', message: null }, { code: 'b' })).toBe(true);
    expect(errors({ code: 'a' }, { code: 1 })).toBe(false);
  });
});
