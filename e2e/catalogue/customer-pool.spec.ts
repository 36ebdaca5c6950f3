import { catalogue } from './catalogue';

const an = { as: 'An Verhaeghe' };
const sofie = { as: 'Sofie Claes' };
const potential = ['Mögliche', /^Arthur/];

catalogue('Customer pool', [
  { name: 'pool', ...an, at: 'customer/pool', shows: 'Startklar' },
  { name: 'potential members', ...an, at: 'customer/pool', tap: ['Mögliche'], shows: 'Können Favoriten werden' },
  {
    name: 'empty pool',
    ...sofie,
    at: 'customer/pool',
    given: ({ world }) => (world.dossiers.customer(2001).pool = []),
    shows: 'Ihr Pool ist noch leer',
  },
  { name: 'invite', ...an, at: 'customer/pool/invite', shows: /^POOL\d/ },
  {
    name: 'advice by phone',
    ...sofie,
    at: 'customer/pool',
    given: ({ world }) => {
      const everybody = world.candidates.map(
        ({ id }) => ({ candidateId: id, type: 'Favorite', labelIds: [] }) as const,
      );
      world.dossiers.customer(2001).pool = everybody;
    },
    tap: ['Rückruf'],
    shows: 'Sollen wir Sie anrufen?',
  },
  { name: 'promise of the builder', ...sofie, at: 'customer/pool', tap: ['Ansehen'], shows: /von selbst wächst/ },
  { name: 'builder', ...sofie, at: 'customer/pool', tap: ['Ansehen', 'Leute ansehen'], shows: 'Wer passt dazu?' },
  {
    name: 'suggested person',
    ...sofie,
    at: 'customer/pool',
    tap: ['Ansehen', 'Leute ansehen', 'Karim Benali'],
    shows: 'Auswählen',
  },
  { name: 'potential member', ...an, at: 'customer/pool', tap: potential, shows: 'Zu neuem Job einladen' },
  {
    name: 'reviews of a member',
    ...an,
    at: 'customer/pool',
    tap: [...potential, 'Erfahrung'],
    shows: /Noch keine Bewertungen|Barista/,
  },
  { name: 'skills of a member', ...an, at: 'customer/pool', tap: [...potential, 'Fähigkeiten'], shows: 'Sprachen' },
  {
    name: 'question before somebody goes',
    ...an,
    at: 'customer/pool',
    tap: [...potential, 'Aus dem Pool entfernen'],
    shows: 'Aus Ihrem Pool entfernen?',
  },
]);
