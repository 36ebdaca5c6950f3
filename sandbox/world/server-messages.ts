import type { MessageKind, MessageTarget } from '#core/common/wire/server-messages';

/** What the platform tells its users when they come home. */
export interface ServerMessage {
  readonly id: number;
  readonly kind: MessageKind;
  readonly target: MessageTarget;
  readonly title?: string;
  readonly text: string;
}

/** None at the start: a journey, or a feature that needs one, adds it. */
export const serverMessages = (): ServerMessage[] => [];
