import type { Person } from './people';

/** Something that the platform has told one person. `tell` in work/notices.ts writes them. */
export interface Notification {
  readonly id: number;
  readonly person: Person;
  readonly type: string;
  readonly title: string;
  readonly message: string;
  /** What a tap opens, and what that screen has to know. */
  readonly screen: string;
  readonly extradata: object;
  readonly sent: Date;
  /** The record that it speaks of. */
  readonly about: object;
  /** Whether this person has answered what it asks. */
  readonly hasAnswer: () => boolean;
  seen: boolean;
}
