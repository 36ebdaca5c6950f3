import * as common from './common-steps';
import type { RegistrationStep, RegistrationStepInput } from './registration-step';
import { blockNoGermanStudent, FrenchStepKind, RegistrationStepKind } from './registration-step';

const candidateStepDefinitions = {
  appTrackingTransparencyStep: common.appTrackingTransparencyStep,
  email: {
    type: RegistrationStepKind.email,
    title: 'register.email.title.candidate',
    inputs: [
      { type: 'email', field: 'email', label: 'register.email.label', preventPaste: true },
      { type: 'email', field: 'emailcheck', label: 'register.email.check.label', preventPaste: true },
    ],
  },
  password: { ...common.password('candidate'), type: RegistrationStepKind.password },
  phone: { ...common.phone('candidate'), type: RegistrationStepKind.phone },
  phoneVerify: {
    type: RegistrationStepKind.phoneVerify,
    title: 'register.phone.verify.title.candidate',
    description: 'register.phone.verify.description',
    hidenext: true,
    inputs: [
      { type: 'phone-verify-code', field: 'phoneverificationcode' },
      {
        type: 'button',
        field: 'candidatesmscodeok',
        label: 'register.phone.verify.label',
        function: 'verifyCandidateSmsCode',
      },
      {
        type: 'button',
        field: 'candidatesmscodeok',
        label: 'register.phone.sendnewcode',
        function: 'sendNewCandidateSmsCode',
        secondary: true,
      },
    ],
  },
  dateOfBirth: {
    type: RegistrationStepKind.dateOfBirth,
    title: 'register.dateofbirth.title',
    extra: { type: 'image', source: 'dateofbirthimage' },
    inputs: [{ type: 'date', field: 'dateofbirth', label: 'register.dateofbirth.label', max: -15 }],
  },
  officialLocation: {
    type: RegistrationStepKind.officialLocation,
    title: 'register.officiallocation.title',
    object: 'officiallocation',
    hidenext: true,
    inputs: [{ type: 'location', field: 'location', label: 'register.location.label' }],
  },
  inviteCode: { ...common.inviteCode('candidate'), description: 'register.candidate.invitetext' },
  terms: (country: string) => ({ ...common.terms(country), type: RegistrationStepKind.terms }),
} as const satisfies Record<string, RegistrationStep | ((country: string) => RegistrationStep)>;

const define = candidateStepDefinitions;

const callingName: RegistrationStepInput = {
  type: 'text',
  field: 'callingname',
  label: 'register.calling.label',
  information: { icon: 'information-circle-outline', text: 'register.callingname.shareemployers' },
};

const name = (...further: readonly RegistrationStepInput[]): RegistrationStep => ({
  type: RegistrationStepKind.name,
  title: 'register.name.title.candidate',
  inputs: [common.firstName, ...further, common.lastName],
});

const student: RegistrationStep = {
  title: 'register.student.title',
  description: 'register.student.description',
  inputs: [{ type: 'radio', field: 'isStudent', options: common.yesOrNo() }],
};
const { description: _, ...studentFR } = student;

/** Belgians who have a main job can add a flexi-job. The screen describes it by the quarter of the year. */
const flex: RegistrationStep = {
  title: 'register.flex.title',
  info: 'register.flex.info',
  skipStep: { field: 'isStudent', value: [true] },
  inputs: [
    {
      type: 'radio',
      field: 'flex',
      options: common.yesOrNo({
        type: 'toggle',
        field: 'agreetermsflex',
        label: 'register.flex.agree.label',
        title: 'register.flex.agree.title',
        description: 'register.flex.agree.description',
        linkurl: 'register.flex.linkurl',
        linktext: 'register.flex.linktexturl',
      }),
    },
  ],
};

const withAccount = [define.email, define.password, define.phone, define.phoneVerify, define.dateOfBirth];

/** How each list begins, up to the address. */
const opening = (country: string, nameStep: RegistrationStep): readonly RegistrationStep[] => [
  define.terms(country),
  common.privacy(country, 'candidate'),
  define.appTrackingTransparencyStep,
  nameStep,
  ...withAccount,
  define.officialLocation,
];

export const candidateStepsBE: readonly RegistrationStep[] = [
  ...opening('BE', name({ ...callingName, optional: true })),
  student,
  flex,
  define.inviteCode,
];

export const candidateStepsNL: readonly RegistrationStep[] = [
  ...opening('NL', name(callingName)),
  define.inviteCode,
  {
    title: 'register.workhistory.title',
    description: 'register.worked.label',
    // Only an employer who is ready to hire can have had somebody at work.
    skipStep: [
      { field: 'code', value: [false] },
      { field: 'cusprofilecomplete', value: [false] },
      { field: 'referralcodedomain', value: ['candidate'] },
    ],
    inputs: [{ type: 'workhistory', field: 'workhistory' }],
  },
];

const openingFR = [...opening('FR', name({ ...callingName, optional: true })), studentFR];

export const candidateStepsFR: readonly RegistrationStep[] = [...openingFR, define.inviteCode];

export const candidateStepsFRFreelance: readonly RegistrationStep[] = [
  ...openingFR,
  {
    type: FrenchStepKind.freelance,
    title: 'tk.register.freelance.title',
    inputs: [
      { type: 'radio', field: 'isFreelance', options: common.yesOrNo() },
      {
        type: 'textcondition',
        field: 'siretNumber',
        label: 'tk.register.input.siret.label',
        optional: true,
        information: { icon: 'information-circle-outline', text: 'tk.register.siret.information' },
        show: { field: 'isFreelance', condition: true },
      },
    ],
  },
  {
    type: FrenchStepKind.freelanceIntention,
    title: 'tk.register.freelance.intention.title',
    skipStep: { field: 'isFreelance', value: [true] },
    inputs: [
      { type: 'radio', field: 'hasFreelanceIntention', options: common.yesOrNo() },
      {
        type: 'buttoncondition',
        label: 'tk.register.freelance.intention.button.label',
        icon: 'fa-regular fa-rocket-launch',
        function: 'requestSiretNumber',
        show: { field: 'hasFreelanceIntention', condition: true },
      },
    ],
  },
  define.inviteCode,
];

export const candidateStepsDE: readonly RegistrationStep[] = [
  { ...student, type: blockNoGermanStudent },
  define.terms('DE'),
  common.privacy('DE', 'candidate'),
  define.appTrackingTransparencyStep,
  {
    title: 'register.idrequired.title',
    description: 'register.idrequired.description',
    linkurl: 'register.idrequiredtermurl',
    linktext: 'register.idrequiredtermtexturl',
    image: 'ach-lock.svg',
    inputs: [{ type: 'checkbox', field: 'idrequired', label: 'register.idrequiredterms.label' }],
  },
  name(),
  ...withAccount,
  {
    title: 'register.officiallocation.title',
    description: 'register.AddressPage.subtitle',
    object: 'officiallocation',
    hidenext: true,
    inputs: define.officialLocation.inputs,
  },
  {
    title: 'register.candidateworklog.title',
    description: 'register.candidateworklog.description',
    hidenext: true,
    inputs: [{ type: 'candidateworklog', field: 'candidateworklog' }],
  },
  define.inviteCode,
];
