import type { Brand, Country, Language } from '../places';

export interface CrowdCompany {
  readonly name: string;
  readonly vatNumber: string;
  readonly enterpriseNumber: string;
  /** Whom one meets there. */
  readonly owner: string;
}

/** A town too far from the demo people's for them to hear of it. */
export interface CrowdTown {
  readonly country: Country;
  readonly city: string;
  readonly brand: Brand;
  readonly language: Language;
  readonly zipcode: string;
  readonly north: number;
  readonly east: number;
  readonly streets: readonly string[];
  /** The beginning of all phone numbers; the person's own number follows. */
  readonly phone: string;
  readonly firstNames: string;
  readonly lastNames: string;
  /** One can sign in as the owner of the first, and as the busy candidate. */
  readonly companies: readonly CrowdCompany[];
  readonly busyCandidate: string;
  /** What the companies hire for. */
  readonly subfunctions: readonly number[];
}

const company = (name: string, owner: string, vatNumber: string, enterpriseNumber: string): CrowdCompany => ({
  name,
  owner,
  vatNumber,
  enterpriseNumber,
});

export const crowdTowns: readonly CrowdTown[] = [
  {
    country: 'BE',
    city: 'Brugge',
    zipcode: '8000',
    north: 51.2093,
    east: 3.2247,
    streets: ['Steenstraat', 'Langestraat', 'Katelijnestraat'],
    brand: 'brellix',
    language: 'nl',
    phone: '47100',
    firstNames: 'Noah Olivia Arthur Mila Jules Anna Victor Nora Lucas Ella Finn Yasmina Ilias Juliette Mathis',
    lastNames: 'Maes Jacobs Mertens Willems Wouters Goossens Lambert Dupont Aerts Haddad',
    companies: [
      company('Grand Café De Halle', 'An Verhaeghe', 'BE0999010027', '0999010027'),
      company('Hotel Minnewater', 'Pieter Lust', 'BE0999010126', '0999010126'),
      company('Traiteur Zeebries', 'Greet Baert', 'BE0999010225', '0999010225'),
      company('Brood & Zonen', 'Stefaan Puype', 'BE0999010324', '0999010324'),
    ],
    busyCandidate: 'Wout Claeys',
    subfunctions: [111, 121, 122, 131],
  },
  {
    country: 'FR',
    city: 'Nantes',
    zipcode: '44000',
    north: 47.2146,
    east: -1.5571,
    streets: ['Rue Crébillon', 'Rue de Strasbourg'],
    brand: 'ferrowa',
    language: 'fr',
    phone: '63999',
    firstNames: 'Chloé Gabriel Manon Raphaël Jade Théo Zoé Nathan Sarah Maxime Aïcha Bastien Élise Samuel Clara',
    lastNames: 'Martin Bernard Petit Durand Leroy Simon Michel Lefebvre Rousseau Diallo',
    companies: [
      company('Les Halles de l’Île', 'Olivier Renard', 'FR66999010002', '99901000200015'),
      company('Loire Événements', 'Maud Guérin', 'FR90999010010', '99901001000018'),
      company('Biscuiterie du Port', 'Yann Le Goff', 'FR47999010028', '99901002800010'),
      company('Hôtel Graslin', 'Inès Barbier', 'FR71999010036', '99901003600013'),
    ],
    busyCandidate: 'Anaïs Gautier',
    subfunctions: [211, 221, 411, 412],
  },
  {
    country: 'NL',
    city: 'Eindhoven',
    zipcode: '5611 EM',
    north: 51.4381,
    east: 5.4752,
    streets: ['Stratumseind', 'Kleine Berg', 'Rechtestraat'],
    brand: 'brellix',
    language: 'nl',
    phone: '61200',
    firstNames: 'Sem Julia Levi Tess Bram Noor Thijs Fleur Jesse Saar Mees Roos Stijn Amira Koen',
    lastNames: 'Jansen Visser Smit Meijer Mulder Bos Vos Peters Hendriks Yilmaz',
    companies: [
      company('Lichtstad Logistiek', 'Femke Dekker', 'NL999010001B01', '99901000'),
      company('Strijp Distributie', 'Rik Verbeek', 'NL999010104B01', '99901001'),
      company('Dommel Webwinkels', 'Ilse Kuijpers', 'NL999010207B01', '99901002'),
      company('Brabant Retour', 'Twan Maas', 'NL999010311B01', '99901003'),
    ],
    busyCandidate: 'Niels Postma',
    subfunctions: [311, 312, 313],
  },
  {
    country: 'DE',
    city: 'Hamburg',
    zipcode: '20095',
    north: 53.5511,
    east: 10.0006,
    streets: ['Mönckebergstraße', 'Spitalerstraße', 'Steinstraße'],
    brand: 'brellix',
    language: 'de',
    phone: '17139',
    firstNames: 'Mia Paul Hannah Leon Marie Jonas Clara Felix Ida Max Greta Anton Elif Moritz Frieda',
    lastNames: 'Müller Schmidt Fischer Weber Wagner Schulz Koch Richter Wolf Demir',
    companies: [
      company('Hafenküche', 'Jörg Brandt', 'DE999001001', 'HRB 99901'),
      company('Hotel Alsterblick', 'Silke Petersen', 'DE999001010', 'HRB 99902'),
      company('Elbe Catering', 'Timo Hansen', 'DE999001028', 'HRB 99903'),
      company('Speicher Events', 'Wiebke Lorenz', 'DE999001036', 'HRB 99904'),
    ],
    busyCandidate: 'Sina Vogel',
    subfunctions: [111, 112, 121, 411],
  },
];

/** In the first town, somebody who has just opened, and a house where nobody is paid. */
export const newcomer = company('Atelier Reien', 'Bart Segers', 'BE0999010423', '0999010423');
export const neighbourhoodHouse = company('Buurthuis De Lange Tafel', 'Lies Verbeke', 'BE0999010522', '0999010522');
