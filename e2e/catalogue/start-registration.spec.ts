import {
  candidateStepsBE,
  candidateStepsDE,
  candidateStepsFRFreelance,
  candidateStepsNL,
} from '#start/registration/steps/candidate-steps';
import { customerStepsBE, customerStepsDE } from '#start/registration/steps/customer-steps';
import { type Answers, hasField, type RegistrationStep } from '#start/registration/steps/registration-step';
import { catalogue } from './catalogue';
import type { Screen } from './screen';

const candidate = { type: 'candreg', country: 'de', steps: candidateStepsDE };
const customer = { type: 'custreg', country: 'de', steps: customerStepsDE };

/** The morning of the Monday on which all screens are seen. */
const savedAt = Date.parse('2026-03-09');

interface Newcomer {
  readonly type: string;
  readonly country: string;
  readonly steps: readonly RegistrationStep[];
}

/** The question with this field, as it opens for somebody who has answered those before. */
function question({ type, country, steps }: Newcomer, field: string, shows: string, answers: Answers = {}): Screen {
  const answered = steps
    .slice(
      0,
      steps.findIndex((step) => hasField(step, field)),
    )
    .map(({ title }) => title);
  const registerItem = { phone: { phonenumber: '+49 171 3920999', countryphone: 'DE' }, ...answers };
  const registration = { type, country, answered, registerItem, registerStepsServerId: 1, version: 3, savedAt };
  return {
    name: `${type === 'candreg' ? 'candidate' : 'customer'}, ${field}`,
    at: 'registerstep',
    // Somebody else may have left it on the device.
    tap: ['Ja, weitermachen'],
    given: ({ world }) => world.registrations.push({ id: 1, country: 'DE', answers: {} }),
    stored: {
      REGISTRATION_progress: JSON.stringify(registration),
      // What a newcomer is asked follows from what the country offers.
      ...(country === 'fr' && { language: 'fr_FR' }),
    },
    ...(country === 'fr' && { brand: 'ferrowa' as const }),
    shows,
  };
}

catalogue('Registration', [
  question(candidate, 'isStudent', 'Studierst du?'),
  question(candidate, 'termsDE', 'Unsere AGB'),
  question(candidate, 'privacyDE', 'Daten in guten Händen'),
  question(candidate, 'idrequired', 'Halte deinen Ausweis bereit'),
  question(candidate, 'firstname', 'Wie heißt du?'),
  question(candidate, 'email', 'Welche E-Mail-Adresse hast du?'),
  question(candidate, 'password', 'Wähle ein Passwort'),
  question(candidate, 'phonenumber', 'Wie lautet deine Handynummer?'),
  question(candidate, 'phoneverificationcode', 'Welchen Code hast du bekommen?'),
  question(candidate, 'dateofbirth', 'Wann bist du geboren?'),
  question(candidate, 'location', 'Wo wohnst du?'),
  question(candidate, 'candidateworklog', 'Welche Staatsangehörigkeit hast du?'),
  question(candidate, 'code', 'Hast du einen Einladungscode?', { inviteCode: 'RUB2002', code: true }),
  question({ ...candidate, country: 'be', steps: candidateStepsBE }, 'flex', 'Flexi-Jobber', { flex: true }),
  question({ ...candidate, country: 'nl', steps: candidateStepsNL }, 'workhistory', 'Hast du hier schon gearbeitet?', {
    code: true,
    isworkhistory: true,
    subFunctions: [{ subfunctionid: 311, subfunctionname: 'Zimmerreinigung', functionname: 'Reinigung' }],
  }),
  question({ ...candidate, country: 'fr', steps: candidateStepsFRFreelance }, 'isFreelance', 'als Freelancer?', {
    isFreelance: true,
  }),
  question(
    { ...candidate, country: 'fr', steps: candidateStepsFRFreelance },
    'hasFreelanceIntention',
    'als Freelancer arbeiten?',
    {
      hasFreelanceIntention: true,
    },
  ),
  question(customer, 'verificationcode', 'Welchen Code haben Sie bekommen?'),
  question(customer, 'title', 'Wie heißen Sie?'),
  question(customer, 'enterprisenumber', 'Wie lautet die Steuernummer?'),
  question({ ...customer, country: 'be', steps: customerStepsBE }, 'vatno', 'Wie lautet die Steuernummer?'),
  question(customer, 'ciename', 'Wie heißt das Unternehmen?', { sameasciename: false }),
  question(customer, 'cietypename', 'Welche Rechtsform?'),
]);
