import { catalogue } from './catalogue';

const emma = 'Emma Peeters';
const at = (page: string) => `candidate/account/${page}`;

catalogue('Candidate account', [
  { name: 'menu', as: emma, at: at('main'), shows: 'Emma Peeters' },
  { name: 'menu with missing papers', as: 'Lotte Janssens', at: at('main'), shows: 'Hier fehlt etwas' },
  { name: 'logging out', as: emma, at: at('main'), tap: ['Abmelden'], shows: 'Jetzt abmelden?' },
  { name: 'profile picture', as: emma, at: at('profile-picture'), shows: 'Mach einen guten ersten Eindruck' },
  { name: 'support', as: emma, at: at('support'), shows: 'Eine Frage?' },
  { name: 'reviews', as: emma, at: at('reviews'), shows: 'Noch keine Bewertungen' },
]);
