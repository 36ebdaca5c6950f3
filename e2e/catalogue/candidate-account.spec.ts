import { catalogue } from './catalogue';

const emma = 'Emma Peeters';
const at = (page: string) => `candidate/account/${page}`;

catalogue('Candidate account', [
  { name: 'menu', as: emma, at: at('main'), shows: 'Emma Peeters' },
  { name: 'menu of a freelancer', as: 'Louise Garnier', at: at('main'), shows: 'Rechnungen' },
  { name: 'menu with missing papers', as: 'Lotte Janssens', at: at('main'), shows: 'Hier fehlt etwas' },
  { name: 'logging out', as: emma, at: at('main'), tap: ['Abmelden'], shows: 'Jetzt abmelden?' },
  { name: 'profile picture', as: emma, at: at('profile-picture'), shows: 'Mach einen guten ersten Eindruck' },
  { name: 'support', as: emma, at: at('support'), shows: 'Eine Frage?' },
  { name: 'no reviews', as: 'Lotte Janssens', at: at('reviews'), shows: 'Noch keine Bewertungen' },
  {
    name: 'reviews',
    as: emma,
    at: at('reviews'),
    given: ({ world }) => {
      const nego = world.jobs.ofCandidate(world.candidate(1001)).find(({ hire }) => hire)!;
      const stars = { score1: 5, score2: 4, score3: 5, score4: 4, score5: 5, score: 4.6 };
      nego.hire!.byCustomer = { ...stars, feedback: 'Immer pünktlich, immer freundlich.' };
    },
    shows: 'Immer pünktlich',
  },
]);

catalogue('Candidate referral', [
  {
    name: 'invited friends',
    as: emma,
    at: 'candidate/referral',
    given: ({ world }) => {
      Object.assign(world.candidate(1002), { invitation: { code: 'EMM1001', at: '2026-02-01' } });
      Object.assign(world.customer(2001), { invitation: { code: 'EMM1001', at: '2026-02-02' } });
    },
    shows: 'Karim Benali',
  },
  { name: 'endorsement', as: emma, at: 'candidate/referral/1002/endorse', shows: 'Karim Benali' },
  {
    name: 'thanks',
    as: emma,
    at: 'candidate/referral/success',
    input: () => ({ candidate: { id: 1002, name: 'Karim Benali', pictureUrl: null } }),
    shows: 'Karim wird sich freuen',
  },
]);
