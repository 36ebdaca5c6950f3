import type { Country } from './places';
import { one, type Reference } from './references';

export const companyTypes: Readonly<Record<Country, readonly string[]>> = {
  BE: ['BV', 'NV', 'CV', 'VOF', 'VZW', 'Eenmanszaak'],
  FR: ['SAS', 'SARL', 'SA', 'EURL', 'Association', 'Auto-entrepreneur'],
  NL: ['B.V.', 'N.V.', 'V.O.F.', 'Stichting', 'Eenmanszaak'],
  DE: ['GmbH', 'UG', 'AG', 'GbR', 'e. K.', 'e. V.'],
};

export const workplaces: readonly Reference[] = [
  one(1, 'Dining room', 'Zaal', 'Salle', 'Gastraum'),
  one(2, 'Kitchen', 'Keuken', 'Cuisine', 'Küche'),
  one(3, 'Shop', 'Winkel', 'Magasin', 'Laden'),
  one(4, 'Warehouse', 'Magazijn', 'Entrepôt', 'Lager'),
  one(5, 'Outdoors', 'Buiten', 'En plein air', 'Im Freien'),
];

/** Companies that look after the safety of others’ staff. */
export const externalServices: readonly Reference[] = [one(1, 'Veilig & Wel'), one(2, 'Prévention Plus')];

export const schoolDayWorkReasons: readonly Reference[] = [
  one(1, 'No classes that day', 'Geen les die dag', 'Pas de cours ce jour-là', 'An dem Tag kein Unterricht'),
  one(2, 'School holiday', 'Schoolvakantie', 'Vacances scolaires', 'Schulferien'),
  one(3, 'I study part-time', 'Ik studeer deeltijds', 'J’étudie à temps partiel', 'Ich lerne in Teilzeit'),
];

/** In chats they hint at payment outside the app. */
export const disallowedWords = ['cash in hand', 'zwartwerk', 'au noir', 'schwarz bezahlt'];

export interface MotiveReference extends Reference {
  readonly needsReason?: boolean;
  readonly replacesSomebody?: boolean;
  readonly reasons: readonly Reference[];
}

export const motives: readonly MotiveReference[] = [
  { ...one(1, 'Busy period', 'Drukke periode', 'Surcroît d’activité', 'Hochbetrieb'), reasons: [] },
  {
    ...one(2, 'Somebody is away', 'Vervanging', 'Remplacement', 'Vertretung'),
    needsReason: true,
    replacesSomebody: true,
    reasons: [
      one(21, 'Illness', 'Ziekte', 'Maladie', 'Krankheit'),
      one(22, 'Holidays', 'Vakantie', 'Congés', 'Urlaub'),
    ],
  },
  { ...one(3, 'Event', 'Evenement', 'Événement', 'Veranstaltung'), reasons: [] },
];

export interface IdCardTypeReference extends Reference {
  readonly type: 'idcard' | 'residencecard' | 'passport';
  readonly sides: number;
}

export const idCardTypes: readonly IdCardTypeReference[] = [
  { ...one(1, 'Identity card', 'Identiteitskaart', 'Carte d’identité', 'Personalausweis'), type: 'idcard', sides: 2 },
  {
    ...one(2, 'Residence card', 'Verblijfskaart', 'Titre de séjour', 'Aufenthaltstitel'),
    type: 'residencecard',
    sides: 2,
  },
  { ...one(3, 'Passport', 'Paspoort', 'Passeport', 'Reisepass'), type: 'passport', sides: 1 },
];
