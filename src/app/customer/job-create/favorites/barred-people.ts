import { inject, Injectable } from '@angular/core';
import type { ApiValidation, ApiValidationMessage } from '#api/core/models/shared';
import { escapeMarkup } from '#core/errors/escape-markup';
import { ErrorService } from '#core/errors/error-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Refusal } from '#core/transport/refusal';
import { JobDraft } from '#domain/jobs/job-draft';
import { CanNameFormatPipe } from '#shared/formats/can-name-format';
import { ColonPipe } from '#shared/formats/colon-pipe';

export interface BarredPerson {
  readonly id: number;
  readonly why: readonly ApiValidationMessage[];
}

const names = new CanNameFormatPipe();

/** Those of the chosen people who can't have the offer. They don't keep it from the others. */
@Injectable({ providedIn: 'root' })
export class BarredPeople {
  private readonly alerts = inject(BrxAlertService);
  private readonly colon = inject(ColonPipe);
  private readonly draft = inject(JobDraft);
  private readonly errors = inject(ErrorService);

  /** Answers about all chosen people, in their order. */
  find(answers: readonly ApiValidation[]): readonly BarredPerson[] {
    return this.draft.selectedFavorites().flatMap(({ id }, index) => {
      const { isValid, validationMessages: why } = answers[index];
      return isValid ? [] : { id, why };
    });
  }

  /** True when the offer can go on, perhaps to fewer people. If nobody is left, the reasons are thrown. */
  async mayGoOnWithout(barred: readonly BarredPerson[]): Promise<boolean> {
    if (!barred.length) return true;
    const people = this.draft.selectedFavorites();
    const lines = barred.map(({ id, why }) => {
      const name = names.transform(
        people.find((one) => one.id === id)!,
        'fullNameIfAvailable',
      );
      return this.colon.transform(`<strong>${escapeMarkup(name)}</strong>`, this.errors.getErrorMessage(why));
    });
    const message = this.errors.getFormattedTextForAlert(lines);
    const others = people.filter((one) => !barred.some(({ id }) => id === one.id));
    if (!others.length) throw new Refusal([{ message }]);
    const question = { header: 'CreateJob.favnotavailabletitle', message, no: 'tk.back' };
    if (!(await this.alerts.isSure({ ...question, yes: 'tk.certificates.removecandidate.confirm' }))) return false;
    this.draft.choosePeople(others);
    return true;
  }
}
