import type { Sandbox } from '#sandbox/sandbox';
import { catalogue } from './catalogue';

const emma = { as: 'Emma Peeters' };
const firstInterview = ({ world }: Sandbox) => ({ interview: world.interviewSlots[0] });

catalogue('Candidate interviews', [
  {
    name: 'interview times',
    ...emma,
    at: 'candidate/interviews/calendar?jobId',
    input: ({ world }) => ({ jobId: world.interviewSlots[0].job }),
    shows: '10:05',
  },
  {
    name: 'interview booked',
    ...emma,
    at: 'candidate/interviews/confirmation',
    input: firstInterview,
    shows: 'Dein Gespräch steht fest',
  },
  { name: 'interview', ...emma, at: 'candidate/interviews/detail', input: firstInterview, shows: 'Gespräch absagen' },
]);
