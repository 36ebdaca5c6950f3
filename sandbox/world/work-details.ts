import { one, type Reference } from './references';

/** What a job sheet says of a kind of work. Those that go with a function are chosen already. */
export interface WorkDetail extends Reference {
  /** Ids of functions. */
  readonly of: readonly number[];
  readonly isRisky?: boolean;
}

export const workingTasks: readonly WorkDetail[] = [
  { ...one(1, 'Serving guests', 'Gasten bedienen', 'Servir les clients', 'Gäste bedienen'), of: [11, 13] },
  { ...one(2, 'Preparing food', 'Eten bereiden', 'Préparer les repas', 'Speisen zubereiten'), of: [12] },
  { ...one(3, 'Filling shelves', 'Rekken vullen', 'Remplir les rayons', 'Regale auffüllen'), of: [21, 22] },
  { ...one(4, 'Packing orders', 'Bestellingen inpakken', 'Emballer les commandes', 'Pakete packen'), of: [31] },
  { ...one(5, 'Building stages', 'Podia opbouwen', 'Monter des scènes', 'Bühnen aufbauen'), of: [41], isRisky: true },
];

export const workingResources: readonly WorkDetail[] = [
  { ...one(1, 'Tray', 'Dienblad', 'Plateau', 'Tablett'), of: [11, 13] },
  { ...one(2, 'Knives', 'Messen', 'Couteaux', 'Messer'), of: [12], isRisky: true },
  { ...one(3, 'Till', 'Kassa', 'Caisse', 'Kasse'), of: [21] },
  { ...one(4, 'Pallet truck', 'Transpallet', 'Transpalette', 'Hubwagen'), of: [22, 31], isRisky: true },
  { ...one(5, 'Ladder', 'Ladder', 'Échelle', 'Leiter'), of: [41], isRisky: true },
];

export const workingRisks: readonly WorkDetail[] = [
  { ...one(1, 'Slippery floor', 'Gladde vloer', 'Sol glissant', 'Rutschiger Boden'), of: [11, 12, 13] },
  { ...one(2, 'Heat', 'Hitte', 'Chaleur', 'Hitze'), of: [12] },
  { ...one(3, 'Heavy loads', 'Zware lasten', 'Charges lourdes', 'Schwere Lasten'), of: [22, 31, 41] },
];
