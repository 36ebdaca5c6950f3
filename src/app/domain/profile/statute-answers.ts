import { CandidateStatute } from '#core/common/work/candidate-kinds';

/** How people say as what they work. The backend keeps a single letter for it. */
export interface StatuteAnswers {
  readonly isStudent: boolean;
  /** The medical form of a student is in order. */
  readonly formOK: boolean;
  readonly flexCheck: boolean;
  readonly flexAgree: boolean;
}

const { Student, StudentHoursNoMed, StudentNoHours, StudentNoHoursNoMed, WorkStudent, Flex, FlexNoAgree, Normal } =
  CandidateStatute;
const students: readonly unknown[] = [Student, StudentHoursNoMed, StudentNoHours, StudentNoHoursNoMed];

/** Students whose hours of the year count, with or without some left. */
export const hasStudentHours = (statute: string | null | undefined): boolean => students.includes(statute);

export const studies = (statute: string | null | undefined): boolean =>
  hasStudentHours(statute) || statute === WorkStudent;

export const toStatuteAnswers = (statute: string | null | undefined): StatuteAnswers => ({
  isStudent: studies(statute),
  formOK: statute === Student || statute === StudentNoHours,
  flexCheck: statute === Flex || statute === FlexNoAgree,
  flexAgree: statute === Flex,
});

/** The letter of these answers. Without `hours` nobody counts them, and they decide nothing. */
export function toStatute(
  { isStudent, formOK, flexCheck, flexAgree }: StatuteAnswers,
  hours?: number,
): CandidateStatute {
  if (isStudent && (hours === undefined || hours > 0)) return formOK ? Student : StudentHoursNoMed;
  if (isStudent) return formOK ? StudentNoHours : StudentNoHoursNoMed;
  if (flexCheck) return flexAgree ? Flex : FlexNoAgree;
  return Normal;
}

/** Some letters nobody can choose, such as that of a working student: they stay for whoever answers as before. */
export function isAnsweredBy(statute: string | null | undefined, answers: StatuteAnswers): boolean {
  const { isStudent, formOK, flexCheck, flexAgree } = toStatuteAnswers(statute);
  return (
    isStudent === answers.isStudent &&
    formOK === answers.formOK &&
    flexCheck === answers.flexCheck &&
    flexAgree === answers.flexAgree
  );
}

/** Hours as people write them, with a comma or a point. Not a number when they are written in another way. */
export function readHours(text: string): number {
  return /^\d{1,3}([.,]\d{1,4})?$/.test(text) ? Number(text.replace(',', '.')) : NaN;
}
