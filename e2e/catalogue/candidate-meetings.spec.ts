import type { Meeting } from '#sandbox/world/meetings';
import type { Sandbox } from '#sandbox/sandbox';
import { emma, planInterview } from '../working-day';
import { catalogue } from './catalogue';

const interview = (name: string, given: (sandbox: Sandbox) => Partial<Meeting>, shows: string) => ({
  name,
  as: emma,
  at: 'candidate/meetings/detail?meeting',
  input: (sandbox: Sandbox) => ({ meeting: planInterview(sandbox, given(sandbox)).id }),
  shows,
});

catalogue('Candidate meetings', [
  interview('invitation to an interview', () => ({}), 'möchte dich kennenlernen'),
  interview('accepted interview', () => ({ status: 'A' }), 'Gespräch absagen'),
  interview('cancelled interview', () => ({ status: 'K' }), 'hat dieses Gespräch abgesagt'),
  interview('missed invitation', ({ clock }) => ({ at: clock.day(-1) }), 'gilt nicht mehr'),
  {
    name: 'why not',
    as: emma,
    at: 'candidate/meetings/cancel?meetingId',
    input: (sandbox) => ({ meetingId: planInterview(sandbox).id }),
    shows: 'Ik heb ander werk',
  },
  {
    ...interview(
      'how the interview went',
      ({ clock }) => ({
        at: clock.day(-1),
        status: 'S',
        ratings: { rating2: 5, rating3: 4, rating4: 0, rating5: 5 },
        feedback: 'Freundlich und gut vorbereitet.',
      }),
      'Freundlich und gut vorbereitet',
    ),
    tap: ['Feedback ansehen'],
  },
]);
