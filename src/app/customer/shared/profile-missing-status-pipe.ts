import { Injectable, Pipe, type PipeTransform } from '@angular/core';
import { ApiProfileRequirementKey } from '#core/common/wire/rest-models/candidate-models';

const known: ReadonlySet<string> = new Set(Object.values(ApiProfileRequirementKey));

/** These have a label elsewhere, or none: the platform settles them itself. */
const others: Readonly<Partial<Record<string, string>>> = {
  IbanNumber: 'tk.iban',
  ValidStatute: 'tk.statute',
  ManuallyIdCardValidatedIfRequired: '',
  FfaReady: '',
};

/** The text key that names what a candidate's profile lacks. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'profile-missing-status' })
export class ProfileMissingStatusPipe implements PipeTransform {
  transform(key: string): string {
    if (!known.has(key)) return '';
    return others[key] ?? `tk.customerpool.missinginfo.label.${key.toLowerCase()}`;
  }
}
