import { catalogue } from './catalogue';

const sofie = 'Sofie Claes';
const at = (page: string) => `customer/account/${page}`;

catalogue('Customer account', [
  { name: 'menu', as: sofie, at: at('main'), shows: 'Noch zu geben: ' },
  { name: 'reviews menu', as: sofie, at: at('reviews/main'), shows: 'Noch zu bewerten' },
  { name: 'no reviews', as: sofie, at: at('reviews/reviews'), shows: 'Job erstellen' },
  {
    name: 'reviews',
    as: sofie,
    at: at('reviews/reviews'),
    given: ({ world }) => {
      const nego = world.jobs.ofCustomer(world.customer(2001)).find(({ hire }) => hire)!;
      const stars = { score1: 5, score2: 4, score3: 5, score4: 4, score5: 5, score: 4.6 };
      nego.hire!.byCandidate = { ...stars, feedback: 'Nette Leute, gute Musik.' };
    },
    shows: 'Nette Leute, gute Musik.',
  },
  { name: 'pending reviews', as: sofie, at: at('reviews/pending-reviews'), shows: 'Emma Peeters' },
  {
    name: 'pending review',
    as: sofie,
    at: at('reviews/pending-reviews'),
    tap: ['Emma Peeters'],
    shows: 'Stärken auswählen',
  },
  { name: 'labels', as: sofie, at: at('labels/main'), shows: 'Regulars' },
  { name: 'new label', as: sofie, at: at('labels/add'), shows: 'Was das Gesetz sagt' },
  { name: 'no teams', as: sofie, at: at('teams/main'), shows: 'Noch keine Teams' },
  {
    name: 'new team of a company with several places',
    as: sofie,
    at: at('teams/add'),
    given: ({ world }) =>
      void (world.customer(2001).profile['companyunits'] = [
        { companyunit: 1, name: 'Gent' },
        { companyunit: 2, name: 'Brugge' },
      ]),
    shows: 'Standort',
  },
  {
    name: 'invited companies',
    as: sofie,
    at: 'customer/referral',
    given: ({ world }) =>
      void Object.assign(world.customer(2002), { invitation: { code: 'SOF2001', at: '2026-02-02' } }),
    shows: 'Registriert am',
  },
]);
