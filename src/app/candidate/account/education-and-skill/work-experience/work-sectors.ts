import type { ApiFunction } from '#api/core/models/references';
import type { ApiFunctionRating } from '#api/core/models/skills';

export interface FunctionRatingViewItem {
  readonly id: number;
  readonly name: string;
  /** 0 for what isn't rated. */
  readonly score: number;
  readonly description: string;
  /** Nothing is offered that has no kinds of work. */
  readonly hasSubfunctions: boolean;
}

export interface SectorViewItem {
  readonly id: number;
  readonly label: string;
  readonly rated: readonly FunctionRatingViewItem[];
  /** What can still be added. */
  readonly others: readonly FunctionRatingViewItem[];
}

/** All functions by their sector, each with its rating, in the order of the list. */
export function splitFunctionIntoSectors(
  functions: readonly ApiFunction[],
  subfunctions: readonly { readonly functionId: number }[],
  ratings: readonly Pick<ApiFunctionRating, 'functionId' | 'score' | 'description'>[],
): SectorViewItem[] {
  const sectors = new Map(functions.map(({ sector }) => [sector.id, sector]));
  const offered = new Set(subfunctions.map(({ functionId }) => functionId));
  return [...sectors.values()].map(({ id, name: label }) => {
    const items = functions
      .filter(({ sector }) => sector.id === id)
      .map((work) => {
        const rating = ratings.find(({ functionId }) => functionId === work.id);
        return {
          id: work.id,
          name: work.name,
          score: rating?.score ?? 0,
          description: rating?.description ?? '',
          hasSubfunctions: offered.has(work.id),
        };
      });
    return {
      id,
      label,
      rated: items.filter(({ score }) => score > 0),
      others: items.filter(({ score, hasSubfunctions }) => !score && hasSubfunctions),
    };
  });
}
