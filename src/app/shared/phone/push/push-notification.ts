import { listOf } from '#core/common/values/values';

/** What tells somebody of something, whether it came by push or stands in the list. */
export interface PushNotification {
  readonly id?: unknown;
  /** The key of the screen that a tap opens. */
  readonly screen?: unknown;
  /** What that screen has to know. */
  readonly extradata?: unknown;
  readonly data?: unknown;
  /** Whether the person has answered what it asks. */
  readonly responded?: unknown;
}

/** The notification doesn't say which record its screen shall show. */
export class MissingFact extends Error {}

/**
 * Named values from outside. By push all of them are text, also numbers, flags and whole objects. What can't be read
 * counts as absent.
 */
export class Facts {
  private readonly values: ReadonlyMap<string, unknown>;

  constructor(given: unknown) {
    const read = readText(given);
    const isRecord = typeof read === 'object' && read !== null && !Array.isArray(read);
    this.values = new Map(isRecord ? Object.entries(read) : []);
  }

  has(name: string): boolean {
    return (this.values.get(name) ?? '') !== '';
  }

  text(name: string): string {
    const value = this.values.get(name);
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  }

  flag(name: string): boolean {
    return [true, 'true', 'Y'].includes(this.values.get(name) as string);
  }

  facts(name: string): Facts {
    return new Facts(this.values.get(name));
  }

  list(name: string): readonly unknown[] {
    return listOf(readText(this.values.get(name)));
  }

  findId(name: string): number | undefined {
    return toId(this.values.get(name));
  }

  id(name: string): number {
    const id = this.findId(name);
    if (id === undefined) throw new MissingFact(name);
    return id;
  }

  /** Also one by itself. */
  ids(name: string): readonly number[] {
    return this.list(name).flatMap((one) => toId(one) ?? []);
  }
}

function toId(value: unknown): number | undefined {
  return /^\d+$/.test(String(value)) ? Number(value) : undefined;
}

/** A text that holds a record gives the record. */
export function readText(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
