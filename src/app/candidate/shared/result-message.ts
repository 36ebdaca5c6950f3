import type { Refusal } from '#core/transport/refusal';

/** What the backend says in a word. */
const messages: Readonly<Record<string, string>> = {
  invalidqrcode: 'feedback.invalidqrcode',
  feedbackalreadygiventocustomer: 'feedback.alreadygiventocustomer.text',
  alreadydone: 'clockinout.alreadydone',
};

/** The key of a text, or the backend's own sentence, for hours and ratings that were refused. */
export function getResultMessage({ message }: Pick<Refusal, 'message'>): string {
  return messages[message.toLowerCase()] ?? (message || 'jobdetail.somethingWentWrong');
}
