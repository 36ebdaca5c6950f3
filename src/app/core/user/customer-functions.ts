import type { CustomerFunction, CustomerSubfunction } from '../models/customer-record';

/** What a customer hires for, as the extended list tells it: a sub-function with the function it belongs to. */
export interface ExtendedSubfunction {
  readonly id: number;
  readonly function: { readonly id: number; readonly name: string };
  readonly subfunction: { readonly id: number; readonly name: string };
  readonly pc?: string;
  readonly sectorId?: number;
  readonly sectorName: string;
  readonly workplace?: { readonly id: number } | null;
  readonly [field: string]: unknown;
}

export interface FunctionsAndSubfunctions {
  readonly functions: CustomerFunction[];
  readonly subfunctions: CustomerSubfunction[];
}

const copiedFields = [
  'pc',
  'wt',
  'state',
  'type',
  'enabled',
  'signedOn',
  'wtCategoryDescription',
  'allowStudent',
  'allowSundayWork',
  'canFlex',
  'category',
  'default',
  'defaultPc',
  'riskLevelId',
  'minBreak',
  'maxHoursAllowed',
  'maxNormalHours',
  'maxShift',
  'minCombinedShift',
  'minShift',
] as const;

/** The first entry of a function decides what is told of it. */
export function splitFunctions(entries: readonly ExtendedSubfunction[]): FunctionsAndSubfunctions {
  const functions = new Map<number, CustomerFunction>();
  for (const { function: of, pc, sectorId, sectorName } of entries) {
    if (!functions.has(of.id)) functions.set(of.id, { ...pick(of), pc, selected: true, sectorId, sectorName });
  }
  return { functions: [...functions.values()], subfunctions: entries.map(toSubfunction) };
}

function toSubfunction(entry: ExtendedSubfunction): CustomerSubfunction {
  return {
    ...Object.fromEntries(copiedFields.map((field) => [field, entry[field]])),
    ...pick(entry.subfunction),
    customerSubfunctionId: entry.id,
    functionId: entry.function.id,
    workplaceId: entry.workplace?.id,
    certificates: [],
  };
}

const pick = ({ id, name }: { readonly id: number; readonly name: string }) => ({ id, name });
