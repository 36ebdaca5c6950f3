import type { CandidateTodoDoors } from '../shared/todo-list/candidate-todo-doors';
import { candidateTodoRows } from '../shared/todo-list/candidate-todo-rows';
import { countTodos } from '../shared/todo-list/count-todos';
import { workedSeconds } from './worked-time';

describe('the candidate’s home', () => {
  const day = '2026-03-05';
  /** Has what the rows of all kinds read. */
  const todo = {
    at: day,
    date: day,
    fromDate: day,
    toDate: day,
    startDate: day,
    endDate: day,
    allowedOptions: {},
    hire: { checkins: [] },
    autoBackupContract: { day: { at: new Date(day) } },
  };
  const kinds = [
    'clockinToDo',
    'clockinoutToDo',
    'openTimeRegistrationDisputeToDo',
    'confirmContractDayToDo',
    'nonDirectOffersToDo',
    'directOfferToDo',
    'directBlanketOffersToDo',
    'nonDirectBlanketOffersToDo',
    'nonDirectJobdayOffersToDo',
    'feedbackToDo',
    'editshiftToDo',
    'availabilityToDo',
    'meetingsToDo',
    'permitToDo',
    'appearanceToDo',
    'cancelshiftsToDo',
    'fixedFreelanceContractDayEditRequestToDo',
    'contractProposalToDo',
    'noReviewsYetTypeCountToDo',
    'availabilityRequestsToDo',
    'fixedFreelanceOfferToDo',
    'autobackupTodo',
  ];
  const todos = Object.fromEntries(kinds.map((kind) => [kind, [todo, todo]]));

  it.each([
    [42, false, false],
    [42, false, true],
    [39, true, true],
  ])('counts the %s rows of its list', (count, combine, hasTags) => {
    const doors = {} as CandidateTodoDoors;
    const formats = { date: () => '', eachDay: () => '', period: () => '' };
    const features = { clockinout: hasTags };
    const rows = candidateTodoRows(todos, { combine, features, formats, doors, translate: (key) => key });
    expect(rows).toHaveLength(count);
    expect(countTodos(todos, combine, hasTags)).toBe(count);
  });

  it.each([
    ['on the same day', new Date(2026, 2, 31, 10, 30, 15), 2.5 * 3600 + 15],
    ['after midnight and the end of the month', new Date(2026, 3, 1, 0, 30, 0), 16.5 * 3600],
  ])('tells how long somebody has worked %s', (_, now, seconds) => {
    expect(workedSeconds({ at: '2026-03-31', newparts: [{ start: 480 }] }, now)).toBe(seconds);
  });
});
