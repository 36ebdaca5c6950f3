import { inject, Injectable } from '@angular/core';
import type { ApiValidation, ApiValidationMessage } from '#api/core/models/shared';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Refusal } from '#core/transport/refusal';
import { JobDraft } from '#domain/jobs/job-draft';
import { CanNameFormatPipe } from '#shared/formats/can-name-format';
import { Formats } from '#shared/formats/formats';
import { ReasonsByPerson } from '#customer/shared/applicant/reasons-by-person';

export interface BarredPerson {
  readonly id: number;
  readonly why: readonly ApiValidationMessage[];
}

const names = new CanNameFormatPipe();

/** Those of the chosen people who can't have the offer. They don't keep it from the others. */
@Injectable({ providedIn: 'root' })
export class BarredPeople {
  private readonly alerts = inject(BrxAlertService);
  private readonly draft = inject(JobDraft);
  private readonly formats = inject(Formats);
  private readonly reasons = inject(ReasonsByPerson);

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
    const nameOf = (id: number) =>
      names.transform(
        people.find((one) => one.id === id),
        'fullNameIfAvailable',
      );
    const message = this.reasons.explain(barred.map(({ id, why: reason }) => ({ name: nameOf(id), reason })));
    const others = people.filter((one) => !barred.some(({ id }) => id === one.id));
    if (!others.length) throw new Refusal([{ message }]);
    const yes = this.formats.count('tk.certificates.removecandidate.confirm', barred.length);
    const isSure = await this.alerts.isSure({
      header: 'CreateJob.favnotavailabletitle',
      message,
      no: 'tk.back',
      yes,
    });
    if (!isSure) return false;
    this.draft.choosePeople(others);
    return true;
  }
}
