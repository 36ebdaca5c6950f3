import type { Language, Words } from '../places';

/** What candidates read when a job asks for something that their profile doesn’t show. */
export const messages = {
  DriverLicense: {
    en: 'This job needs a driving licence that your profile doesn’t show.',
    nl: 'Voor deze job heb je een rijbewijs nodig dat niet in je profiel staat.',
    fr: 'Ce job demande un permis de conduire qui manque dans ton profil.',
    de: 'Für diesen Job brauchst du einen Führerschein, der in deinem Profil fehlt.',
  },
  ProfessionalCertificates: {
    en: 'This job needs a certificate that your profile doesn’t show.',
    nl: 'Voor deze job heb je een certificaat nodig dat niet in je profiel staat.',
    fr: 'Ce job demande un certificat qui manque dans ton profil.',
    de: 'Für diesen Job brauchst du ein Zertifikat, das in deinem Profil fehlt.',
  },
  CertificateOfGoodConduct: {
    en: 'This job needs a certificate of good conduct.',
    nl: 'Voor deze job heb je een uittreksel uit het strafregister nodig.',
    fr: 'Ce job demande un extrait de casier judiciaire.',
    de: 'Für diesen Job brauchst du ein Führungszeugnis.',
  },
  Siret: {
    en: 'Freelance work needs a verified SIRET number.',
    nl: 'Voor freelance werk heb je een gecontroleerd SIRET-nummer nodig.',
    fr: 'Le travail en freelance demande un numéro SIRET vérifié.',
    de: 'Für Arbeit als Freelancer brauchst du eine geprüfte SIRET-Nummer.',
  },
  Vehicles: {
    en: 'This job needs a vehicle of your own.',
    nl: 'Voor deze job heb je een eigen voertuig nodig.',
    fr: 'Ce job demande un véhicule personnel.',
    de: 'Für diesen Job brauchst du ein eigenes Fahrzeug.',
  },
  Equipment: {
    en: 'This job needs equipment that your profile doesn’t show.',
    nl: 'Voor deze job heb je materiaal nodig dat niet in je profiel staat.',
    fr: 'Ce job demande du matériel qui manque dans ton profil.',
    de: 'Für diesen Job brauchst du Ausrüstung, die in deinem Profil fehlt.',
  },
  Language: {
    en: 'This job needs a language that your profile doesn’t show.',
    nl: 'Deze job vraagt een taal die niet in je profiel staat.',
    fr: 'Ce job demande une langue qui manque dans ton profil.',
    de: 'Dieser Job verlangt eine Sprache, die in deinem Profil fehlt.',
  },
  Software: {
    en: 'This job needs software that your profile doesn’t show.',
    nl: 'Deze job vraagt software die niet in je profiel staat.',
    fr: 'Ce job demande un logiciel qui manque dans ton profil.',
    de: 'Dieser Job verlangt Software, die in deinem Profil fehlt.',
  },
  ProgrammingLanguage: {
    en: 'This job needs a programming language that your profile doesn’t show.',
    nl: 'Deze job vraagt een programmeertaal die niet in je profiel staat.',
    fr: 'Ce job demande un langage de programmation qui manque dans ton profil.',
    de: 'Dieser Job verlangt eine Programmiersprache, die in deinem Profil fehlt.',
  },
} satisfies Record<string, Words>;

export type Need = keyof typeof messages;

/** As the profile shows how well somebody knows something. */
export const withStars = ({ en, nl, fr, de }: Words, stars: number): Words => ({
  en: `${en} (${stars} stars)`,
  nl: `${nl} (${stars} sterren)`,
  fr: `${fr} (${stars} étoiles)`,
  de: `${de} (${stars} Sterne)`,
});

/** Names what is missing, as far as it has names. Of licences and languages one is enough. */
export function sayMissing(need: Need, things: readonly (Words | undefined)[]): Words {
  const names = things.filter((one) => one !== undefined);
  if (!names.length) return messages[need];
  const type = need === 'DriverLicense' || need === 'Language' ? 'disjunction' : 'conjunction';
  const say = (language: Language) => {
    const list = new Intl.ListFormat(language, { type }).format(names.map((name) => name[language]));
    return `${messages[need][language].slice(0, -1)}${language === 'fr' ? '\u00a0:' : ':'} ${list}.`;
  };
  return { en: say('en'), nl: say('nl'), fr: say('fr'), de: say('de') };
}
