import type { Country, Words } from './places';

interface Sector {
  readonly id: number;
  readonly name: Words;
  /** Joint committee under which the sector's people are paid, by country. */
  readonly jointCommittee: Readonly<Record<Country, string>>;
}

interface JobFunction {
  readonly id: number;
  readonly name: Words;
  readonly sector: Sector;
}

export interface Subfunction {
  readonly id: number;
  readonly name: Words;
  readonly function: JobFunction;
  /** Kinds that customers look at before an offer. */
  readonly certificates?: readonly number[];
  readonly demands?: Demands;
  /** Whether hours in the cold are paid better. */
  readonly isCold?: boolean;
  /** Whether people are paid for the kilometres from one place to the next. */
  readonly isOnTheRoad?: boolean;
}

/** What nobody may do the work without, by the numbers of the references. */
export interface Demands {
  readonly certificates?: readonly number[];
  readonly licences?: readonly number[];
  readonly goodConduct?: boolean;
  readonly safetyShoes?: boolean;
}

/** All kinds that a customer has to look at, whether or not the law demands them. */
export function certificatesFor({ certificates = [], demands }: Subfunction, more?: Demands): number[] {
  return [...new Set([...certificates, ...(demands?.certificates ?? []), ...(more?.certificates ?? [])])];
}

const hospitality: Sector = {
  id: 1,
  name: { en: 'Hospitality', nl: 'Horeca', fr: 'Hôtellerie et restauration', de: 'Gastronomie' },
  jointCommittee: { BE: '302', FR: '601', NL: '303', DE: '004' },
};
const retail: Sector = {
  id: 2,
  name: { en: 'Sales', nl: 'Winkel', fr: 'Commerce', de: 'Einzelhandel' },
  jointCommittee: { BE: '201', FR: '702', NL: '201.01', DE: '004' },
};
const logistics: Sector = {
  id: 3,
  name: { en: 'Logistics', nl: 'Logistiek', fr: 'Logistique', de: 'Logistik' },
  jointCommittee: { BE: '226.00', FR: '840.00', NL: '401', DE: '004' },
};
const events: Sector = {
  id: 4,
  name: { en: 'Events', nl: 'Evenementen', fr: 'Événementiel', de: 'Events' },
  jointCommittee: { BE: '304', FR: '703', NL: '312', DE: '004' },
};
/** Work that nobody is paid for goes by this number in every country. */
const volunteering: Sector = {
  id: 5,
  name: { en: 'Volunteering', nl: 'Vrijwilligerswerk', fr: 'Bénévolat', de: 'Ehrenamt' },
  jointCommittee: { BE: '000', FR: '000', NL: '000', DE: '000' },
};

const service: JobFunction = {
  id: 11,
  sector: hospitality,
  name: { en: 'Service', nl: 'Bediening', fr: 'Service en salle', de: 'Service' },
};
const kitchen: JobFunction = {
  id: 12,
  sector: hospitality,
  name: { en: 'Kitchen', nl: 'Keuken', fr: 'Cuisine', de: 'Küche' },
};
const bar: JobFunction = { id: 13, sector: hospitality, name: { en: 'Bar', nl: 'Bar', fr: 'Bar', de: 'Bar' } };
const shop: JobFunction = {
  id: 21,
  sector: retail,
  name: { en: 'Shop', nl: 'Winkelvloer', fr: 'Vente', de: 'Verkauf' },
};
const stock: JobFunction = {
  id: 22,
  sector: retail,
  name: { en: 'Stock', nl: 'Voorraad', fr: 'Réassort', de: 'Warenverräumung' },
};
const warehouse: JobFunction = {
  id: 31,
  sector: logistics,
  name: { en: 'Warehouse', nl: 'Magazijn', fr: 'Entrepôt', de: 'Lager' },
};
const crew: JobFunction = {
  id: 41,
  sector: events,
  name: { en: 'Event crew', nl: 'Eventcrew', fr: 'Équipe événement', de: 'Eventcrew' },
};
const neighbourhood: JobFunction = {
  id: 36,
  sector: volunteering,
  name: { en: 'Neighbourhood help', nl: 'Buurthulp', fr: 'Aide de quartier', de: 'Nachbarschaftshilfe' },
};

/** What people can work as. Every country has them all; pay and rules follow the joint committee. */
export const subfunctions: readonly Subfunction[] = [
  { id: 111, function: service, name: { en: 'Waiter', nl: 'Kelner', fr: 'Serveur', de: 'Kellner' } },
  {
    id: 112,
    function: service,
    name: { en: 'Breakfast service', nl: 'Ontbijtservice', fr: 'Service petit-déjeuner', de: 'Frühstücksservice' },
  },
  {
    id: 121,
    function: kitchen,
    name: { en: 'Kitchen help', nl: 'Keukenhulp', fr: 'Aide-cuisinier', de: 'Küchenhilfe' },
    certificates: [1],
  },
  { id: 122, function: kitchen, name: { en: 'Dishwasher', nl: 'Afwasser', fr: 'Plongeur', de: 'Spülkraft' } },
  { id: 131, function: bar, name: { en: 'Barista', nl: 'Barista', fr: 'Barista', de: 'Barista' } },
  { id: 132, function: bar, name: { en: 'Bartender', nl: 'Barman', fr: 'Barman', de: 'Barkeeper' } },
  {
    id: 211,
    function: shop,
    name: { en: 'Shop assistant', nl: 'Winkelmedewerker', fr: 'Conseiller de vente', de: 'Verkäufer' },
  },
  { id: 212, function: shop, name: { en: 'Cashier', nl: 'Kassamedewerker', fr: 'Caissier', de: 'Kassierer' } },
  {
    id: 221,
    function: stock,
    name: { en: 'Shelf stacker', nl: 'Rekkenvuller', fr: 'Employé de rayon', de: 'Regalauffüller' },
  },
  {
    id: 311,
    function: warehouse,
    name: { en: 'Order picker', nl: 'Orderpicker', fr: 'Préparateur de commandes', de: 'Kommissionierer' },
  },
  { id: 312, function: warehouse, name: { en: 'Packer', nl: 'Inpakker', fr: 'Emballeur', de: 'Verpacker' } },
  {
    id: 313,
    function: warehouse,
    name: { en: 'Forklift driver', nl: 'Heftruckchauffeur', fr: 'Cariste', de: 'Staplerfahrer' },
    demands: { certificates: [3], licences: [3], safetyShoes: true },
    isCold: true,
  },
  { id: 411, function: crew, name: { en: 'Host', nl: 'Gastvrouw of gastheer', fr: 'Hôte d’accueil', de: 'Host' } },
  {
    id: 412,
    function: crew,
    name: { en: 'Set-up crew', nl: 'Opbouwploeg', fr: 'Monteur', de: 'Aufbauhelfer' },
    isOnTheRoad: true,
  },
  {
    id: 361,
    function: neighbourhood,
    name: { en: 'Meal helper', nl: 'Maaltijdhulp', fr: 'Aide aux repas', de: 'Essenshilfe' },
  },
];
