import { catalogue } from './catalogue';

const sofie = 'Sofie Claes';
const at = (page: string) => `customer/account/${page}`;

catalogue('Customer account', [{ name: 'menu', as: sofie, at: at('main'), shows: 'Noch zu geben: ' }]);
