import { Candidate } from '#core/models/candidate';
import { toSections } from './candidate-sections';

const person = (id: number, status: string, fields = {}) => new Candidate({ id, status, ...fields });

it('puts people into sections in a fixed order, the best match first', () => {
  const people = [
    person(1, 'A'),
    person(2, 'I', { mscore: 150 }),
    person(3, 'I', { mscore: 90, highlight: 'TopMatch' }),
    person(4, 'I', { mscore: 10, highlight: 'Elite' }),
    person(5, 'V'),
    person(6, 'N'),
    person(7, 'I', { mscore: 150 }),
  ];
  const sections = toSections(people, false).map(({ status, candidates }) => [status, candidates.map(({ id }) => id)]);
  expect(sections).toEqual([
    ['I', [4, 3, 2, 7]],
    ['A', [1]],
    ['V', [5]],
  ]);
});

it('calls the offers of a job day invitations', () => {
  const labels = (isJobDay: boolean) =>
    toSections([person(1, 'O'), person(2, 'D'), person(3, 'A')], isJobDay).map(({ label }) => label);
  expect(labels(true)).toEqual(['JobManage.pending.jobday', 'tk.accepted', 'JobManage.declined.jobday']);
  expect(labels(false)).toEqual(['JobManage.pending', 'tk.accepted', 'JobManage.declined']);
});
