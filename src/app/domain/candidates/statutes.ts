import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { ApiStatute } from '#core/common/wire/rest-models/contract-models';

const words: Readonly<Record<CandidateStatute, ApiStatute>> = {
  [CandidateStatute.Employee]: ApiStatute.Employee,
  [CandidateStatute.Flex]: ApiStatute.Flex,
  [CandidateStatute.FlexNoAgree]: ApiStatute.FlexNoAgree,
  [CandidateStatute.WorkStudent]: ApiStatute.WorkStudent,
  [CandidateStatute.Student]: ApiStatute.Student,
  [CandidateStatute.Normal]: ApiStatute.Normal,
  [CandidateStatute.StudentHoursNoMed]: ApiStatute.StudentHoursNoMed,
  [CandidateStatute.StudentNoHours]: ApiStatute.StudentNoHours,
  [CandidateStatute.StudentNoHoursNoMed]: ApiStatute.StudentNoHoursNoMed,
};

/** From the letter of the legacy road to the word of REST. */
export function mapCandidateStatuteToStatuteEnum(statute: string | null | undefined): ApiStatute {
  return words[statute as CandidateStatute] ?? ApiStatute.Normal;
}

/** And back. */
export function mapStatuteEnumToCandidateStatute(statute: ApiStatute): CandidateStatute {
  const letter = Object.values(CandidateStatute).find((one) => words[one] === statute);
  return letter ?? CandidateStatute.Normal;
}

/** Whether the hours that somebody may still work as a student count. */
export function isStudentStatute(statute: string | null | undefined): boolean {
  return statute === ApiStatute.Student || statute === ApiStatute.StudentHoursNoMed;
}
/** Key of a work status. Only some customers can have flexi-jobbers: to the others they are regular workers. */
export function getStatuteKey(statute: ApiStatute, canFlex: boolean): string {
  const { Student, StudentHoursNoMed, WorkStudent, StudentNoHours, StudentNoHoursNoMed, Flex, FlexNoAgree } =
    ApiStatute;
  if (statute === Student || statute === StudentHoursNoMed) return 'tk.vacancyType.student';
  if (statute === WorkStudent || statute === StudentNoHours || statute === StudentNoHoursNoMed)
    return 'tk.candidate.statue.workStudent';
  return canFlex && (statute === Flex || statute === FlexNoAgree) ? 'tk.vacancyType.flex' : 'tk.vacancyType.normal';
}
