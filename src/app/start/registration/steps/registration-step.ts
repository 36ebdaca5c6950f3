import { listOf } from '#core/common/values/values';
import type { ValueOf } from '#core/common/values/value-of';

/** Steps that the registration has rules of its own for. */
export const RegistrationStepKind = {
  appTracking: 'appTracking',
  dateOfBirth: 'dateOfBirth',
  officialLocation: 'officialLocation',
  terms: 'terms',
  inviteCode: 'inviteCode',
  name: 'name',
  email: 'email-UT',
  password: 'password-UT',
  phone: 'phone-UT',
  phoneVerify: 'phoneVerify-UT',
} as const;
export type RegistrationStepKind = ValueOf<typeof RegistrationStepKind>;

export const CustomerStepKind = { inviteCode: 'inviteCode' } as const;
type CustomerStepKind = ValueOf<typeof CustomerStepKind>;

export const FrenchStepKind = { freelance: 'freelance', freelanceIntention: 'freelanceIntention' } as const;
export type FrenchStepKind = ValueOf<typeof FrenchStepKind>;

/** Only students can register there. */
export const blockNoGermanStudent = 'blockNoGermanStudent';

type StepKind = RegistrationStepKind | CustomerStepKind | FrenchStepKind | typeof blockNoGermanStudent;

/** Answers by the field that asked for them. */
export type Answers = Readonly<Record<string, unknown>>;

type InputKind =
  | 'text'
  | 'number'
  | 'email'
  | 'password'
  | 'tel'
  | 'search'
  | 'date'
  | 'select'
  | 'radio'
  | 'checkbox'
  | 'toggle'
  | 'code'
  | 'phone-verify-code'
  | 'button'
  | 'buttoncondition'
  | 'textcondition'
  | 'recaptcha'
  | 'location'
  | 'workhistory'
  | 'candidateworklog';

/** What an input can start. */
export type StepAction =
  | 'cities'
  | 'countries'
  | 'vatcountries'
  | 'verifysmscode'
  | 'verifyCandidateSmsCode'
  | 'checkinvitecode'
  | 'cietypes'
  | 'titles'
  | 'sendnewsmscode'
  | 'sendNewCandidateSmsCode'
  | 'earned'
  | 'requestSiretNumber';

/** A further question that one option of a choice brings along. */
export interface SelectedInput {
  readonly type: 'text' | 'toggle';
  readonly field: string;
  readonly label: string;
  readonly title?: string;
  readonly description?: string;
  readonly linkurl?: string;
  readonly linktext?: string;
}

/** Yes or no. */
export interface StepOption {
  readonly value: boolean;
  readonly label: string;
  readonly selected?: SelectedInput;
}

/** One control of a step. Texts are keys. */
export interface RegistrationStepInput {
  readonly type: InputKind;
  readonly field?: string;
  readonly label?: string;
  readonly function?: StepAction;
  readonly options?: readonly StepOption[];
  readonly optional?: boolean;
  /** Can stay empty as long as one of these is right. */
  readonly optionalWithRequiredFields?: readonly { readonly field: string }[];
  readonly preventPaste?: boolean;
  /** Of a date: the latest year, counted from this one. */
  readonly max?: number;
  /** Shown only while this answer is given. */
  readonly show?: { readonly field: string; readonly condition: boolean };
  readonly information?: { readonly icon: string; readonly text: string };
  readonly icon?: string;
  /** Of a button: the step waits for another one. */
  readonly secondary?: boolean;
  /** The answer is known already. */
  readonly disabled?: boolean;
}

interface SkipRule {
  readonly field: string;
  readonly value: readonly unknown[];
}

/** One screen of the registration. Texts are keys. */
export interface RegistrationStep {
  readonly type?: StepKind;
  readonly title: string;
  readonly description?: string;
  /** More about the question, behind an icon. */
  readonly info?: string;
  readonly inputs: readonly RegistrationStepInput[];
  /** The answers go into the record of this name. */
  readonly object?: string;
  /** Key of a text that holds an address. */
  readonly linkurl?: string;
  readonly linktext?: string;
  readonly image?: string;
  /** A picture below the inputs, named without its extension. */
  readonly extra?: { readonly type: 'image'; readonly source: string };
  /** A control of the step moves on by itself. */
  readonly hidenext?: boolean;
  /** Passed over when an answer has one of the values. */
  readonly skipStep?: SkipRule | readonly SkipRule[];
}

export const hasField = ({ inputs }: RegistrationStep, field: string): boolean =>
  inputs.some((input) => input.field === field);

export function isSkipped({ skipStep = [] }: RegistrationStep, answers: Answers): boolean {
  return listOf(skipStep).some(({ field, value }) => value.includes(answers[field]));
}
