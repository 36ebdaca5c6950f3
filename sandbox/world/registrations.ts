import type { Country } from './places';

/** What somebody has told so far who is making an account. */
export interface Registration {
  readonly id: number;
  readonly country: Country;
  answers: Readonly<Record<string, unknown>>;
  /** The number that has proved to be theirs. */
  phone?: string;
}
