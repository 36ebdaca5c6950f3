import { FormControl, FormGroup, Validators } from '@angular/forms';
import { flagToBoolean } from '#core/common/wire/wire-flags';
import { sharedTextValidator } from '#domain/forms/form-validators';
import type { Replacement } from '#domain/jobs/job';
import type { Motive } from '#domain/master-data/master-data-lists';
import type { InterimJobState } from '#domain/vacancies/job-states/job-states';
import { FormValidators } from '#shared/forms/form-validators';

export const initialsMaxLength = 4;
export const longestDetail = 1000;

/** A motive that doesn't ask for a thing has that field switched off. */
export function createMotiveForm(today: Date) {
  const { required, minLength, maxLength } = Validators;
  return new FormGroup({
    motive: new FormControl<Motive | null>(null, required),
    reason: new FormControl<Motive['reasons'][number] | null>({ value: null, disabled: true }, required),
    reasonDetail: new FormControl<string | null>({ value: null, disabled: true }, [
      required,
      maxLength(longestDetail),
      FormValidators.noWhiteSpaceValidator(),
    ]),
    replacementInfoInitials: new FormControl<string | null>({ value: null, disabled: true }, [
      required,
      minLength(initialsMaxLength),
      maxLength(initialsMaxLength),
      sharedTextValidator,
    ]),
    replacementInfoFunction: new FormControl<string | null>({ value: null, disabled: true }, required),
    // Nothing can be sent without it.
    replacementInfoReturnDate: new FormControl<Replacement['expectedReturnDate']>({ value: null, disabled: true }, [
      required,
      FormValidators.dateLargerOrEqualThen(today),
    ]),
  });
}
export type MotiveForm = ReturnType<typeof createMotiveForm>;

/** Empties the form and asks for what goes with the motive; with a stored one, its answers come back. */
export function chooseMotive(form: MotiveForm, motive: Motive, stored: InterimJobState['motive'] = {}): void {
  const { reason, reasonDetail = null, replacement } = stored;
  form.reset(
    {
      motive,
      reason: motive.reasons?.find(({ id }) => id === reason?.id) ?? null,
      reasonDetail,
      replacementInfoInitials: replacement?.initials ?? null,
      replacementInfoFunction: replacement?.function ?? null,
      replacementInfoReturnDate: replacement?.expectedReturnDate ?? null,
    },
    { emitEvent: false },
  );
  const { controls } = form;
  const switches = [
    [motive.needsReason, controls.reason],
    [motive.needsReasonDetail, controls.reasonDetail],
    [motive.needsReasonReplacementInfo, controls.replacementInfoInitials],
    [motive.needsReasonReplacementInfo, controls.replacementInfoFunction],
    [motive.needsReasonReplacementInfo, controls.replacementInfoReturnDate],
  ] as const;
  for (const [isNeeded, control] of switches) {
    if (flagToBoolean(isNeeded)) control.enable({ emitEvent: false });
    else {
      control.reset(null, { emitEvent: false });
      control.disable({ emitEvent: false });
    }
  }
  form.updateValueAndValidity();
}
