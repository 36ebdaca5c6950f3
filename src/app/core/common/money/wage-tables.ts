import { Country } from '../places/country';
import { pcNL } from './joint-committees';

export const WagesTableBE = [
  'flex',
  '000',
  '100',
  '118.03B',
  '118.03M',
  '118.03S',
  '118.09',
  '119',
  '119.03',
  '121',
  '140.035D',
  '140.035N',
  '200',
  '201',
  '202.001S',
  '202.001A',
  '202.010',
  '220',
  '302',
  '304.01',
  '304.02',
  '304.03',
  '306',
  '311',
  '314H',
  '314B',
  '314F',
  '314A',
  '333',
  '337.00',
  '999',
  '226.00',
  '145.04',
  '112',
  '207.00',
  '207.05',
  '116.00',
  '116.03',
  '116.05',
  '149.01',
] as const;

export const WagesTableNL = pcNL;

export const WagesTableFR = ['702', '601', '602', '840.00', '703.01', '703.02', '703.03'] as const;

export const WagesTableDE = ['004G', '004H', '004R', '004L', '004M'] as const;

export const WageTableCodes = [...WagesTableBE, ...WagesTableNL, ...WagesTableFR, ...WagesTableDE] as const;

/** "*" stands for any wage table. */
export const WagesTables = ['*', ...WageTableCodes] as const;

const wageTables: [Country, readonly string[]][] = [
  [Country.Belgium, WagesTableBE],
  [Country.France, WagesTableFR],
  [Country.Netherlands, WagesTableNL],
  [Country.Germany, WagesTableDE],
];

export function getCountryFromWt(code: string): Country {
  const table = wageTables.find(([, codes]) => codes.includes(code));
  if (!table) throw new Error(`unknown wt ${code}`);
  return table[0];
}
