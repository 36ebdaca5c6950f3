import { JobType } from '#core/common/work/job-kinds';
import type { CustomerTodoDoors } from './customer-todo-doors';
import { customerTodoRows } from './customer-todo-rows';

const ctrl = { goToConfirmHours: vi.fn() };
const doors = { ctrl, openTodosOverview: vi.fn() };

/** Texts are told by their keys. */
const rowsOf = (todos: object, combine = false) =>
  customerTodoRows(todos, {
    combine,
    features: { showcallingname: true },
    translate: (key) => key,
    formats: { date: String, eachDay: String, period: (...days) => days.filter(Boolean).join(' – ') },
    doors: doors as unknown as CustomerTodoDoors,
  });

const hours = (negotiation: number) => ({
  negotiation,
  candidatefirstname: 'Emma',
  candidatecallingname: '',
  function: 'Barista',
  date: '2026-03-05',
  todoType: 'feedback',
});
const applied = (interested: number, jobtype: JobType = JobType.Normal) => ({
  interested,
  jobtype,
  job: 4,
  function: 'Barista',
  startdate: '2026-03-05',
  enddate: '2026-03-07',
});
const cancelled = (...shifts: number[]) => ({ firstname: 'Emma', shifts, dates: ['2026-03-05'] });
const sheet = { subfunctionName: 'Barista', subfunctionId: 3 };

describe('the rows of what a customer has to do', () => {
  it.each([
    ['a kind with several items in one row', true, { signJobSheet: [sheet, sheet] }, 1],
    ['each item where there is room', false, { signJobSheet: [sheet, sheet] }, 2],
    ['a single item as itself', true, { signJobSheet: [sheet] }, 1],
    ['agreements one by one', true, { commercialagreement: [{}, {}] }, 2],
    ['timesheets together, always', false, { customerValidateTimesheets: [{}, {}] }, 1],
    ['the pool once', false, { customerPoolBuilding: [{}, {}] }, 1],
    ['nobody who called off no shift', false, { jobscanceled: [cancelled(), cancelled(8)] }, 1],
    ['only the cost centres when hours need them', false, { feedback: [{ todoType: 'feedbackCostCenter' }, {}] }, 1],
  ])('show %s', (_, combine, todos, count) => {
    expect(rowsOf(todos, combine)).toHaveLength(count);
  });

  it('count candidates and tell the days of the job', () => {
    const rows = rowsOf({ interested: [applied(1), applied(2, JobType.Jobday)] });
    expect(rows.map(({ title, text }) => [title, text])).toEqual([
      ['1 JobManage.newpersonapplied', 'Barista\u00a0· 2026-03-05 – 2026-03-07'],
      ['2 JobManage.newpeopleapplied.jobday', 'Barista\u00a0· 2026-03-05 – 2026-03-07'],
    ]);
  });

  it('count people, not jobs, where those of all jobs stand in one row', () => {
    const [{ title }] = rowsOf({ interested: [applied(1), applied(5)] }, true);
    expect(title).toBe('6 JobManage.newpeopleapplied');
  });

  it('take the reason of a declined interview up to its first colon', () => {
    const declined = { candidatename: 'Emma Peeters', functionname: 'Barista', at: '2026-03-05' };
    const meetingdeclined = ['Ill: flu', 'Busy'].map((reason) => ({ ...declined, reason }));
    const texts = rowsOf({ meetingdeclined }).map(({ text }) => text);
    expect(texts).toEqual(['Barista\u00a0· 2026-03-05\u00a0· Ill', 'Barista\u00a0· 2026-03-05\u00a0· Busy']);
  });

  it('open the item, or all items of the kind', () => {
    const feedback = [hours(1), hours(2)];
    rowsOf({ feedback })[1].open();
    expect(ctrl.goToConfirmHours).toHaveBeenCalledWith(2);
    rowsOf({ feedback }, true)[0].open();
    expect(doors.openTodosOverview).toHaveBeenCalledWith('home.todo.confirmhours.all', 'feedback', feedback);
  });
});
