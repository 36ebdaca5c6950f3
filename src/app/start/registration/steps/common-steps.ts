import type { RegistrationStep, RegistrationStepInput, SelectedInput, StepOption } from './registration-step';
import { RegistrationStepKind } from './registration-step';

/** Whom a question speaks to: German and French address people who look for work less formally than companies. */
type Role = 'candidate' | 'customer';

/** Each answer can bring a further question. */
export const yesOrNo = (ifYes?: SelectedInput, ifNo?: SelectedInput): readonly StepOption[] => [
  { value: true, label: 'tk.yes', selected: ifYes },
  { value: false, label: 'tk.no', selected: ifNo },
];

export const appTrackingTransparencyStep: RegistrationStep = {
  type: RegistrationStepKind.appTracking,
  title: 'tk.app-tracking-transparency.title',
  description: 'tk.app-tracking-transparency.message',
  image: 'app-tracking-transparency.svg',
  inputs: [],
};

export const terms = (country: string): RegistrationStep => ({
  title: 'register.terms.title',
  description: 'register.termsV9-6.description',
  linkurl: 'register.termsurl',
  linktext: 'tk.readHere',
  image: 'icon-notodos.svg',
  inputs: [{ type: 'checkbox', field: `terms${country}`, label: 'register.terms.label' }],
});

/** German law asks for a consent of its own. */
export const privacy = (country: string, role: Role): RegistrationStep => ({
  title: 'register.privacy.title',
  description: 'register.privacyV9-6.description',
  linkurl: 'register.privacyurl',
  linktext: 'tk.readHere',
  image: 'ach-lock.svg',
  inputs: [
    { type: 'checkbox', field: `privacy${country}`, label: 'register.privacyV9-6.label' },
    ...(country === 'DE' ? [{ type: 'checkbox', field: 'gdprDE', label: 'register.gdpr.label' } as const] : []),
    {
      type: 'checkbox',
      field: 'directMarketing',
      optional: true,
      label: `register.privacyV9-6.${role}.direct-marketing`,
    },
  ],
});

export const firstName: RegistrationStepInput = {
  type: 'text',
  field: 'firstname',
  label: 'register.firstname.label',
};
export const lastName: RegistrationStepInput = { type: 'text', field: 'lastname', label: 'register.lastname.label' };

export const password = (role: Role): RegistrationStep => ({
  title: `register.password.title.${role}`,
  inputs: [{ type: 'password', field: 'password', label: 'register.password.label' }],
});

export const phone = (role: Role): RegistrationStep => ({
  title: `register.phone.title.${role}`,
  description: `register.phone.description.${role}`,
  object: 'phone',
  inputs: [
    { type: 'select', field: 'countryphone', label: 'register.phone.country.label', function: 'countries' },
    { type: 'tel', field: 'phonenumber', label: 'register.phone.label' },
    { type: 'recaptcha' },
  ],
});

export const inviteCode = (role: Role): RegistrationStep => ({
  type: RegistrationStepKind.inviteCode,
  title: `register.code.title.${role}`,
  description: 'register.code.description',
  inputs: [
    {
      type: 'radio',
      field: 'code',
      options: yesOrNo({ type: 'text', field: 'inviteCode', label: 'register.code.label' }),
    },
    {
      type: 'buttoncondition',
      field: 'invitecodeok',
      label: 'register.checkinvitecode.label',
      function: 'checkinvitecode',
      show: { field: 'code', condition: true },
    },
  ],
});
