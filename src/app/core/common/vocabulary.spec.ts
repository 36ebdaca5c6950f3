/*
 * Holds the shared vocabularies to three rules. Request words must equal their lower-cased names
 * except for a fixed list, notification types must not repeat within either list, and the two
 * contract groups must together cover the negotiation statuses exactly. A word added or renamed in
 * the request sets imported here is therefore checked without touching the spec, unless it breaks
 * the naming rule.
 */
import { CanLeadToContract, CanNotLeadToContract, NegoStatus } from './work/nego-status';
import { NotificationTypes } from './wire/notification-types';
import * as backOffice from './wire/requests/back-office-requests';
import * as candidate from './wire/requests/candidate-requests';
import * as customer from './wire/requests/customer-requests';
import * as general from './wire/requests/general-requests';
import { ApiNotificationType } from './wire/rest-models/api-notification-type';

describe('request words', () => {
  it('are the lower-case names, with eleven exceptions', () => {
    // The spread merges the modules by export name, so two modules exporting the same name would
    // leave only the later one to be checked.
    const sets = Object.entries({ ...backOffice, ...candidate, ...customer, ...general });
    // Exports that are plain strings, such as CandJobURL, are skipped; Object.entries would split
    // them into characters.
    const exceptions = sets.flatMap(([set, words]) =>
      typeof words === 'string'
        ? []
        : Object.entries(words)
            .filter(([name, word]) => word !== name.toLowerCase())
            .map(([name, word]) => `${set}.${name} ${word}`),
    );
    // The default sort compares character codes, so CandJobRequests comes before CandidateRequests
    // ("J" is below "i"). A new exception has to be inserted in that order.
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

it.each([
  ['on the older road', NotificationTypes],
  ['on the REST road', ApiNotificationType],
])('each notification has a type of its own %s', (_, types) => {
  // The wider element type lets both lists run through the same check. A value is a repeat when
  // indexOf finds it at an earlier position than its own.
  const values: readonly unknown[] = Object.values(types);
  expect(values.filter((value, index) => values.indexOf(value) !== index)).toEqual([]);
});

describe('negotiation statuses', () => {
  it('lead to a contract or do not', () => {
    // Comparing sorted lists catches both mistakes: a status in neither group is missing on the
    // left, and one in both groups appears there twice.
    expect([...CanLeadToContract, ...CanNotLeadToContract].sort()).toEqual(Object.values(NegoStatus).sort());
  });
});
