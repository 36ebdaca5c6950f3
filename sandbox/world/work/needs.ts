import { addDays, format } from 'date-fns';
import { parseApiDate } from '../../../src/app/core/common/dates';
import { toApiEquipmentType, toApiVehicleType } from '../../../src/app/domain/jobs/requirement-codes';
import { isAccepted, overlap, termsOf, type Hours, type Job, type Negotiation, type Prospect } from '../jobs';
import type { Candidate } from '../people';
import type { Words } from '../places';
import { profileStatus } from '../profile-status';
import type { World } from '../world';

const messages = {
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

type Need = keyof typeof messages;

/** What a job asks for and the candidate's profile lacks: the answer to every question about missing requirements. */
export function missingFor({ id, language }: Candidate, { wishes }: Job, world: World) {
  const dossier = world.dossiers.candidate(id);
  const has: Record<Need, boolean> = {
    Vehicles: wishes.vehicles.every(
      ({ vehicle, required }) => !required || dossier.vehicles.includes(toApiVehicleType(vehicle)),
    ),
    Equipment: wishes.equipment.every(
      ({ equipment, required }) => !required || dossier.equipment.includes(toApiEquipmentType(equipment)),
    ),
    Language: wishes.languages.every((wish) => dossier.languages.some(({ languageId }) => languageId === wish.id)),
    Software: wishes.software.every((wish) => dossier.software.some(({ softwareId }) => softwareId === wish.id)),
    ProgrammingLanguage: wishes.programmingLanguages.every((wish) =>
      dossier.programmingLanguages.some(({ programmingLanguageId }) => programmingLanguageId === wish.id),
    ),
  };
  return (Object.keys(messages) as Need[])
    .filter((code) => !has[code])
    .map((code) => ({ code, message: messages[code][language] }));
}

/** Whether the profile holds all that a contract for this kind of work needs. */
export function isContractReady({ candidate, job }: Prospect, world: World): boolean {
  const { interim, freelance } = profileStatus(candidate, world);
  return Boolean(job.contract === 'Freelance' ? freelance?.contractReady : interim.contractReady);
}

export function overlaps(prospect: Prospect, world: World): boolean {
  return isBusy(prospect.candidate, termsOf(prospect), world, prospect);
}

/** Whether somebody has other work at that time. */
export function isBusy(candidate: Candidate, hours: Hours, { jobs }: World, except?: Prospect): boolean {
  return jobs
    .ofCandidate(candidate)
    .filter((nego) => nego !== except && isAccepted(nego))
    .some((nego) => overlap(termsOf(nego), hours));
}

/** Whether these days and those already agreed on would leave somebody no day off in a week. */
export function fillWholeWeek(negotiations: readonly Negotiation[], { jobs }: World): boolean {
  const agreed = negotiations.flatMap(({ candidate }) => jobs.ofCandidate(candidate).filter(isAccepted));
  const days = new Set([...agreed, ...negotiations].map((nego) => termsOf(nego).at));
  const week = [0, 1, 2, 3, 4, 5, 6];
  return [...days].some((first) =>
    week.every((distance) => days.has(format(addDays(parseApiDate(first), distance), 'yyyy-MM-dd'))),
  );
}
