import { address, type Address, type Country } from './places';

type Town = [zipcode: string, name: string, north: number, east: number, streets: string];

/** What the sandbox's map knows besides the homes and companies of its people. Streets are parted by "|". */
const towns: Readonly<Record<Country | 'ES', readonly Town[]>> = {
  BE: [
    ['1000', 'Brussel', 50.8466, 4.3528, 'Anspachlaan|Dansaertstraat|Wetstraat|Rue Neuve'],
    ['2000', 'Antwerpen', 51.2194, 4.4025, 'Meir|Nationalestraat|Groenplaats|Kloosterstraat'],
    ['3000', 'Leuven', 50.8796, 4.7009, 'Bondgenotenlaan|Tiensestraat|Brusselsestraat|Diestsestraat'],
    ['4000', 'Liège', 50.6402, 5.5719, 'Rue Léopold|Boulevard d’Avroy|Rue Saint-Gilles'],
    ['8000', 'Brugge', 51.2093, 3.2247, 'Steenstraat|Langestraat|Katelijnestraat'],
    ['9000', 'Gent', 51.0543, 3.7174, 'Veldstraat|Kouter|Overpoortstraat|Sleepstraat'],
  ],
  NL: [
    ['1012 JS', 'Amsterdam', 52.3731, 4.8926, 'Damrak|Nieuwendijk|Kalverstraat'],
    ['2511 CW', 'Den Haag', 52.0786, 4.3119, 'Spuistraat|Grote Marktstraat|Prinsegracht'],
    ['3012 KA', 'Rotterdam', 51.9205, 4.4777, 'Coolsingel|Lijnbaan|Witte de Withstraat'],
    ['3511 LX', 'Utrecht', 52.0921, 5.1186, 'Steenweg|Voorstraat|Zadelstraat'],
    ['5611 EM', 'Eindhoven', 51.4381, 5.4752, 'Stratumseind|Kleine Berg|Rechtestraat'],
  ],
  FR: [
    ['75002', 'Paris', 48.8683, 2.3431, 'Rue Montorgueil|Rue de Richelieu|Rue Réaumur'],
    ['69002', 'Lyon', 45.7575, 4.8324, 'Rue Mercière|Rue Victor Hugo|Place Bellecour'],
    ['59000', 'Lille', 50.6366, 3.0635, 'Rue de Béthune|Rue Nationale|Rue Esquermoise'],
    ['33000', 'Bordeaux', 44.8404, -0.5759, 'Rue Sainte-Catherine|Cours Victor Hugo'],
    ['44000', 'Nantes', 47.2146, -1.5571, 'Rue Crébillon|Rue de Strasbourg'],
  ],
  DE: [
    ['10117', 'Berlin', 52.5163, 13.3889, 'Friedrichstraße|Unter den Linden|Chausseestraße'],
    ['20095', 'Hamburg', 53.5511, 10.0006, 'Mönckebergstraße|Spitalerstraße|Steinstraße'],
    ['50667', 'Köln', 50.9384, 6.9569, 'Hohe Straße|Schildergasse|Breite Straße'],
    ['80331', 'München', 48.1364, 11.5734, 'Sendlinger Straße|Kaufingerstraße|Tal'],
    ['53111', 'Bonn', 50.7357, 7.1013, 'Sternstraße|Bornheimer Straße|Kölnstraße'],
  ],
  ES: [['28014', 'Madrid', 40.4189, -3.6959, 'Calle de Alcalá']],
};

/** So new that the map has no place for it: its coordinates are missing. */
export const streetWithoutPosition = 'Nieuwe Dokkaai';
/** Long gone: an address there is refused. */
export const streetThatIsRefused = 'Verdwenen Straat';

const oddStreets: Address[] = [
  address(69_001, 'BE', [streetWithoutPosition, '', '9000', 'Gent', 0, 0]),
  address(69_002, 'BE', [streetThatIsRefused, '', '3000', 'Leuven', 50.8781, 4.6994]),
];

/** Every street has a place of its own, a few hundred metres from the middle of its town. */
export const streets: readonly Address[] = Object.entries(towns)
  .flatMap(([country, list], block) =>
    list.flatMap(([zipcode, town, north, east, names], row) =>
      names.split('|').map((street, index) => {
        const [aside, ahead] = [(index % 2) * 0.006 - 0.003, index * 0.002 - 0.002];
        const id = 60_000 + block * 1000 + row * 20 + index;
        return address(id, country as Country, [street, '', zipcode, town, north + ahead, east + aside]);
      }),
    ),
  )
  .concat(oddStreets);
