import { viewContract, viewVacancy } from './blanket-job-view-model';

const work = {
  id: 5,
  from: '2026-03-16',
  to: '2026-06-15',
  roster: { type: 'fixed', monday: { parts: [{ start: 360, stop: 660 }], hasBreak: false } },
  languages: [{ name: 'French' }, { name: 'Dutch' }],
  customerSubfunction: { subfunction: { name: 'Shelves' } },
  address: { street: 'Rue Solférino', number: '48', zipcode: '59000', city: 'Lille' },
} as const;
const words = { translate: (key: string) => key, isFrench: true };
const vacancy = (status: string, applications: readonly string[], contracts: readonly string[]) =>
  viewVacancy(
    {
      ...work,
      status,
      requiredPeople: 2,
      applications: applications.map((one) => ({ status: one })),
      contracts: contracts.map((one) => ({ status: one })),
    },
    words,
  );

it.each([
  [
    vacancy('Searching', ['Interested', 'unsupported'], ['Accepted', 'Offered', 'Declined']),
    { amountOfAccepted: 1, amountOfWanted: 2, amountOfInterested: 1, amountOfOffered: 1, canClose: true },
  ],
  [vacancy('Searching', [], []), { isCandidateButtonEnabled: false, showInviteAllButton: true }],
  [vacancy('Closed', ['unsupported'], ['Resent']), { isCandidateButtonEnabled: true, canClose: false }],
  [viewContract({ ...work, status: 'Accepted' }, words), { title: 'Shelves', amountOfAccepted: 1, canClose: false }],
  [viewContract({ ...work, status: 'Offered', title: 'Mornings' }, words), { title: 'Mornings', amountOfAccepted: 0 }],
])('case %#', (view, shown) => expect(view).toMatchObject(shown));

it('tells languages and the address, and leaves out what is empty', () => {
  expect(viewContract(work, words).info).toEqual([
    { title: 'JobManage.languages', content: 'French, Dutch' },
    { title: 'tk.address', content: '48 Rue Solférino, 59000 Lille' },
  ]);
});
