import { catalogue } from './catalogue';

const emma = { as: 'Emma Peeters' };

catalogue('Candidate links', [
  {
    name: 'follow a company',
    ...emma,
    at: 'candidate/follow?inviteCode',
    input: () => ({ inviteCode: 'POOL2001' }),
    shows: 'Brasserie Zon folgen',
  },
  {
    name: 'join a pool',
    as: 'Karim Benali',
    at: 'candidate/invitepool',
    input: () => ({ inviteCode: 'POOL2001', customerName: 'Brasserie Zon', origin: 'Q' }),
    shows: 'Ja, ich bin dabei',
  },
]);
