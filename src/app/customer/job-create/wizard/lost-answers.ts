import { Refusal } from '../../../core/transport/refusal';

/** A job whose answer got lost may have arrived: before the same one goes out again, we look for it. */
export class LostAnswers<Sent> {
  private unanswered?: string;

  async send(content: string, send: () => Promise<Sent>, find: () => Promise<Sent | undefined>): Promise<Sent> {
    const found = this.unanswered === content ? await find() : undefined;
    try {
      const sent = found ?? (await send());
      this.unanswered = undefined;
      return sent;
    } catch (error) {
      this.unanswered = error instanceof Refusal ? undefined : content;
      throw error;
    }
  }
}
