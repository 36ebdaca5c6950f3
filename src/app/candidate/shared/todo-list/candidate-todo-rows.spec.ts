import type { CandidateTodoDoors } from './candidate-todo-doors';
import { candidateTodoRows } from './candidate-todo-rows';

const doors = {
  openDispute: vi.fn(),
  openDisputes: vi.fn(),
  openTodoOverview: vi.fn(),
} as unknown as CandidateTodoDoors;
const dispute = (timeRegistrationId: number) => ({ timeRegistrationId, toDoType: 'openTimeRegistrationDispute' });
const backup = (id: number) => ({ autoBackupContract: { id, day: { at: new Date(2026, 2, 5) } } });

function rowsOf(todos: object, { combine = false, features = {} } = {}) {
  const formats = { date: () => 'a day', eachDay: () => 'some days', period: () => 'some days' };
  return candidateTodoRows(todos, { combine, features, formats, doors, translate: (key) => key });
}

describe('the rows of a candidate’s to-dos', () => {
  it('shows one way to clock out, by the flag', () => {
    const hire = { checkins: [], timeBeforeContractStart: 5, subfunctionname: '', commercialname: '' };
    const todos = {
      clockinToDo: [{ negotiation: 1, workedTime: '60' }],
      clockinoutToDo: [{ allowedOptions: { canStartJob: true }, hire }],
    };
    expect(rowsOf(todos).map(({ title }) => title)).toEqual(['clockinout.clockout']);
    expect(rowsOf(todos, { features: { clockinout: true } }).map(({ title }) => title)).toEqual([
      'home.todo.checkin.early',
    ]);
  });

  it('goes on counting from the minutes that were worked', () => {
    const hire = { checkins: [{ type: 'I', time: 540 }], lastCheckinType: 'I', workedTime: 207 };
    const [row] = rowsOf({ clockinoutToDo: [{ allowedOptions: {}, hire }] }, { features: { clockinout: true } });
    expect(row.timer).toEqual({ type: 'countup', initial: 12_420 });
  });

  it('puts several of a kind in one row only when asked to', () => {
    const todos = { openTimeRegistrationDisputeToDo: [dispute(7), dispute(8)], autobackupTodo: [backup(1), backup(2)] };
    expect(rowsOf(todos)).toHaveLength(4);
    const [disputes, backups] = rowsOf(todos, { combine: true });
    disputes.open();
    backups.open();
    expect(doors.openDisputes).toHaveBeenCalled();
    expect(backups.title).toContain('(2)');
    expect(doors.openTodoOverview).toHaveBeenCalledWith('tk.home.todos.autoBackup.title', {
      autobackupTodo: todos.autobackupTodo,
    });
  });

  it('leads a single dispute to its own hours, also where rows are combined', () => {
    rowsOf({ openTimeRegistrationDisputeToDo: [dispute(7)] }, { combine: true })[0].open();
    expect(doors.openDispute).toHaveBeenCalledWith(7);
  });

  it('names no company that sends a freelance offer before it is known', () => {
    const offer = { contractId: 1, functionId: 2, startDate: '2026-03-13', endDate: '2026-03-13' };
    const rows = rowsOf({ fixedFreelanceOfferToDo: [offer, { ...offer, commercialName: 'Zon' }] });
    expect(rows.map(({ title }) => title)).toEqual(['jobdetail.offerreceived', 'home.AcceptOfferOf']);
  });

  it('tells the day alone while function or customer of a backup can’t be read', () => {
    const rows = rowsOf({ autobackupTodo: [backup(1), { ...backup(2), jobTitle: 'Waiter', customerName: 'Zon' }] });
    expect(rows.map(({ text }) => text)).toEqual(['a day', 'tk.home.todos.autoBackup.description']);
  });
});
