import type { Person } from './people';

/** Something that the platform has told one person. */
export interface Notification {
  readonly id: number;
  readonly person: Person;
  readonly type: string;
  readonly title: string;
  readonly message: string;
  readonly sent: Date;
  readonly extradata: object;
  seen: boolean;
}
