import * as common from './common-steps';
import type { RegistrationStep, RegistrationStepInput } from './registration-step';

const customerStepDefinitions = {
  appTrackingTransparencyStep: common.appTrackingTransparencyStep,
  email: {
    title: 'register.email.title.customer',
    inputs: [{ type: 'email', field: 'email', label: 'register.email.label' }],
  },
  password: common.password('customer'),
  phone: common.phone('customer'),
  phoneVerify: {
    title: 'register.phone.verify.title.customer',
    description: 'register.phone.verify.description',
    inputs: [
      { type: 'code', field: 'verificationcode' },
      { type: 'button', field: 'phoneok', label: 'register.phone.verify.label', function: 'verifysmscode' },
      {
        type: 'button',
        field: 'phoneok',
        label: 'register.phone.sendnewcode',
        function: 'sendnewsmscode',
        secondary: true,
      },
    ],
  },
  terms: common.terms,
  inviteCode: common.inviteCode('customer'),
  companyName: {
    title: 'register.officialname.title',
    inputs: [
      { type: 'text', field: 'ciename', label: 'register.officialname.label' },
      {
        type: 'radio',
        field: 'sameasciename',
        label: 'register.sameascommercial.label',
        options: common.yesOrNo(undefined, {
          type: 'text',
          field: 'commercialname',
          label: 'register.commercialname.label',
        }),
      },
    ],
  },
  companyType: {
    title: 'register.cietype.title',
    inputs: [{ type: 'select', field: 'cietypename', label: 'register.cietype.label', function: 'cietypes' }],
  },
} as const satisfies Record<string, RegistrationStep | ((country: string) => RegistrationStep)>;

const define = customerStepDefinitions;

const enterpriseNumber: RegistrationStepInput = {
  type: 'text',
  field: 'enterprisenumber',
  label: 'register.enterprisenumber.label',
};

/** Countries differ in the number by which a company is known. */
const customerSteps = (country: string, ...companyNumber: readonly RegistrationStepInput[]) => [
  define.terms(country),
  common.privacy(country, 'customer'),
  define.appTrackingTransparencyStep,
  define.email,
  define.phone,
  define.phoneVerify,
  define.inviteCode,
  {
    title: 'register.name.title.customer',
    inputs: [
      { type: 'select', field: 'title', label: 'register.title.label', function: 'titles' },
      common.firstName,
      common.lastName,
    ],
  } as const,
  { title: 'register.enterprisenumber.title', inputs: companyNumber },
  define.password,
  define.companyName,
  define.companyType,
];

export const customerStepsBE: readonly RegistrationStep[] = customerSteps(
  'BE',
  { type: 'select', field: 'vatcountry', label: 'register.vatcountry.label', function: 'vatcountries' },
  { type: 'text', field: 'vatno', label: 'register.vatnumber.label' },
);

export const customerStepsNL: readonly RegistrationStep[] = customerSteps('NL', enterpriseNumber);

export const customerStepsFR: readonly RegistrationStep[] = customerSteps('FR', enterpriseNumber);

export const customerStepsDE: readonly RegistrationStep[] = customerSteps('DE', enterpriseNumber, {
  type: 'text',
  field: 'vatnumber',
  label: 'register.vatnumber.label',
  optionalWithRequiredFields: [{ field: 'enterprisenumber' }],
});

/** The partner bank knows its customers: they add what the bank can't vouch for. */
export const ravolaSteps: readonly RegistrationStep[] = [
  { ...define.terms('BE'), inputs: [{ type: 'checkbox', field: 'terms', label: 'register.terms.label' }] },
  define.phone,
  define.phoneVerify,
  define.companyName,
];
