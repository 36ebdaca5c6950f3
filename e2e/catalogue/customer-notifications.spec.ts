import { catalogue } from './catalogue';

catalogue('Customer notifications', [
  { name: 'notifications', as: 'Katrin Becker', at: 'customer/notifications', shows: 'Stunden zu bestätigen' },
]);
