import { copyWith } from './values';

type Names = readonly string[];

/**
 * What to save where all of a record goes out: one's own changes, and else what stands by now, for a colleague may
 * have changed it since it was read. Fields that are one choice go together. What a form looks up is no change.
 */
export function mergeEdits<Edited extends object>(
  before: object,
  now: object,
  edited: Edited,
  choices: readonly Names[] = [],
  lookedUp: Names = [],
): Edited {
  const valueOf = (record: object, name: string) => (record as Record<string, unknown>)[name];
  // What was never told is as good as empty.
  const textOf = (record: object, name: string) => JSON.stringify(valueOf(record, name) || null);
  const isAsRead = (record: object, names: Names) =>
    names.every((name) => lookedUp.includes(name) || textOf(record, name) === textOf(before, name));
  const theirs = Object.keys({ ...edited, ...now }).filter((name) => {
    const names = choices.find((choice) => choice.includes(name)) ?? [name];
    return isAsRead(edited, names) && !isAsRead(now, names);
  });
  return copyWith(edited, Object.fromEntries(theirs.map((name) => [name, valueOf(now, name)])) as Partial<Edited>);
}
