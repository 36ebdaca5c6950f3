import { inject, Injectable } from '@angular/core';
import { ErrorService } from '#core/errors/error-service';
import { escapeMarkup } from '#core/errors/escape-markup';
import { Refusal } from '#core/transport/refusal';
import { ColonPipe } from '#shared/formats/colon-pipe';

interface Failure {
  readonly name: string;
  readonly reason: unknown;
}

/** Those of the people for whom it didn't work, with the reason. */
export const findFailures = <Person extends object>(
  people: readonly Person[],
  results: readonly PromiseSettledResult<unknown>[],
): (Person & { readonly reason: Error })[] =>
  people.flatMap((person, index) => {
    const result = results[index];
    return result.status === 'rejected' ? { ...person, reason: result.reason as Error } : [];
  });

/** Why something didn't work for some of several people: a line for each. */
@Injectable({ providedIn: 'root' })
export class ReasonsByPerson {
  private readonly colon = inject(ColonPipe);
  private readonly errors = inject(ErrorService);

  explain(people: readonly Failure[]): string {
    const lines = people.map(({ name, reason }) =>
      this.colon.transform(`<strong>${escapeMarkup(name)}</strong>`, this.errors.getErrorMessage(reason)),
    );
    return this.errors.getFormattedTextForAlert(lines);
  }

  /** A lost line is the same for all of them, a "no" is about one. */
  toError(failures: readonly (Failure & { readonly reason: Error })[], isAboutOne: boolean): Error {
    const isLost = !failures.some(({ reason }) => reason instanceof Refusal);
    return isAboutOne || isLost ? failures[0].reason : new Refusal([{ message: this.explain(failures) }]);
  }
}
