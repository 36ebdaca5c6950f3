import { inject, Injectable } from '@angular/core';
import { ErrorService } from '#core/errors/error-service';
import { escapeMarkup } from '#core/errors/escape-markup';
import { ColonPipe } from '#shared/formats/colon-pipe';

/** Why something didn't work for some of several people: a line for each. */
@Injectable({ providedIn: 'root' })
export class ReasonsByPerson {
  private readonly colon = inject(ColonPipe);
  private readonly errors = inject(ErrorService);

  explain(people: readonly { readonly name: string; readonly reason: unknown }[]): string {
    const lines = people.map(({ name, reason }) =>
      this.colon.transform(`<strong>${escapeMarkup(name)}</strong>`, this.errors.getErrorMessage(reason)),
    );
    return this.errors.getFormattedTextForAlert(lines);
  }
}
