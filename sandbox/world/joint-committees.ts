import type { Country, Words } from './places';

interface JointCommittee {
  readonly code: string;
  readonly name: Words;
}

const committee = (code: string, en: string, nl: string, fr: string, de: string): JointCommittee => ({
  code,
  name: { en, nl, fr, de },
});

/** Those of trades for which nobody in the demo works yet, and the one that all German trades share. */
export const otherCommittees: Readonly<Record<Country, readonly JointCommittee[]>> = {
  BE: [
    committee('112', 'Garages', 'Garages', 'Garages', 'Werkstätten'),
    committee('118.03', 'Bakeries', 'Bakkerijen', 'Boulangeries', 'Bäckereien'),
    committee('145.04', 'Gardens and parks', 'Tuinen en parken', 'Parcs et jardins', 'Gärten und Parks'),
    committee('149.01', 'Electricians', 'Elektriciens', 'Électriciens', 'Elektriker'),
    committee('314', 'Hair and beauty', 'Kappers en schoonheid', 'Coiffure et beauté', 'Friseure und Kosmetik'),
  ],
  NL: [committee('000', 'No collective agreement', 'Zonder cao', 'Sans convention', 'Ohne Tarifvertrag')],
  FR: [
    committee(
      '1979',
      'Hotels and restaurants',
      'Hotels en restaurants',
      'Hôtels et restaurants',
      'Hotels und Gaststätten',
    ),
  ],
  DE: [
    committee('004', 'Temp work', 'Uitzendwerk', 'Intérim', 'Zeitarbeit'),
    committee('010', 'Cleaning', 'Schoonmaak', 'Nettoyage', 'Gebäudereinigung'),
  ],
};

/** What a committee has its customers say. */
export const committeeFlags: Readonly<Record<string, readonly string[] | undefined>> = {
  '000': ['nocaonl'],
  '112': ['carwash'],
  '118.03': ['scalebakeries', 'bakery'],
  '1979': ['wagetableconfiguration'],
  '201': ['retailscale', 'supermarket'],
  '226.00': ['transportcost'],
  '302': ['clothingcompensation'],
  '304': ['entertainmentsubjc', 'scaleentertainment'],
  '314': ['scalelife'],
  '601': ['mealvoucheramount', 'publictransportavailability'],
  '702': ['mealvoucheramount', 'publictransportavailability'],
};

/** Some committees pay differently in a house with rooms and in one without. */
export const wageTables = [
  { letter: 'G', name: { en: 'Restaurants', nl: 'Restaurants', fr: 'Restaurants', de: 'Gaststätten' } },
  { letter: 'H', name: { en: 'Hotels', nl: 'Hotels', fr: 'Hôtels', de: 'Hotels' } },
] as const;
