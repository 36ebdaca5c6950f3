import { firstValueFrom, type Observable } from 'rxjs';

/** What a request brings. Many changes end without a word. */
export function answerOf<Answer>(request: Observable<Answer>): Promise<Answer | undefined> {
  return firstValueFrom(request, { defaultValue: undefined });
}
