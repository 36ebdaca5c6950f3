import { FormControl, FormGroup } from '@angular/forms';
import { CandidateType } from '#core/common/work/candidate-type';
import { yesToBoolean } from '#core/common/wire/wire-flags';
import type { Candidate } from '#core/models/candidate';
import type { Formats } from '#shared/formats/formats';

/** The minimum wage or another one; the usual travel allowance or a fixed one. */
export type WageOption = 'B' | 'O';
export type TransportFeeOption = 'U' | 'F';

const lowestFee = 0.5;
const control = <Value>(value: Value) => new FormControl(value, { nonNullable: true });

/** What was agreed with somebody, as the customer changes it. */
export function buildPreferencesForm(
  { rgph = 0, extratransportfee = 0, ...candidate }: Candidate,
  formats: Pick<Formats, 'number'>,
) {
  const toText = (amount: number) => (amount ? formats.number(amount, 4) : '');
  return new FormGroup({
    wageOption: control<WageOption>(rgph > 0 ? 'O' : 'B'),
    wage: control(toText(rgph)),
    transportFeeOption: control<TransportFeeOption>(extratransportfee > 0 ? 'F' : 'U'),
    transportFee: control(toText(extratransportfee)),
    sendinstantcontract: control(yesToBoolean(candidate.sendinstantcontract)),
    istopper: control(yesToBoolean(candidate.istopper)),
    isEmployee: control(candidate.type === CandidateType.Employee),
    meexception: control(yesToBoolean(candidate.meexception)),
    payholidaysdouble: control(yesToBoolean(candidate.payholidaysdouble)),
    subfunction: control(candidate.subfunction),
    team: control(candidate.team),
    labels: control(candidate.labels),
  });
}
type PreferencesForm = ReturnType<typeof buildPreferencesForm>;
export type Preferences = ReturnType<PreferencesForm['getRawValue']>;

/** Two digits at most, and four behind the comma. */
const readAmount = (text: string): number | undefined =>
  /^\d{1,2}([.,]\d{0,4})?$/.test(text.trim()) ? Number(text.trim().replace(',', '.')) : undefined;

/** Euros; 0 stands for what is usual. */
export function amountsOf({ wageOption, wage, transportFeeOption, transportFee }: Preferences) {
  return {
    rgph: wageOption === 'O' ? (readAmount(wage) ?? 0) : 0,
    extratransportfee: transportFeeOption === 'F' ? (readAmount(transportFee) ?? 0) : 0,
  };
}

/** The key of what is wrong with an amount. */
export function wageProblem({ wageOption, wage }: Preferences): string | undefined {
  if (wageOption === 'B') return undefined;
  const amount = readAmount(wage);
  return amount === undefined ? 'CreateJob.wrongFormatRgph' : amount > 0 ? undefined : 'CreateJob.validateRgph';
}

export function transportFeeProblem({ transportFeeOption, transportFee }: Preferences): string | undefined {
  if (transportFeeOption === 'U') return undefined;
  const amount = readAmount(transportFee);
  if (amount === undefined) return 'CreateJob.wrongFormatRgph';
  return amount >= lowestFee ? undefined : 'CreateJob.validateExtraTransportFee';
}

/** The text of an amount that isn't asked for doesn't count. */
export function hasChanged(before: Preferences, now: Preferences): boolean {
  const comparable = (given: Preferences) => ({ ...given, wage: '', transportFee: '', ...amountsOf(given) });
  const [old, current] = [comparable(before), comparable(now)];
  return Object.keys(old).some((name) => old[name as keyof typeof old] !== current[name as keyof typeof old]);
}
