import { yesToBoolean } from '#core/common/wire/wire-flags';

/** One line of the medical form of students. */
export interface MedicalQuestion {
  readonly check: boolean;
  readonly answer: string;
  readonly index: number;
}

const nrMedQuestions = 15;

/** The stored answers, or a blank form for somebody who has never filled it in. */
export function toMedicalQuestions(data: unknown): MedicalQuestion[] {
  const stored =
    Array.isArray(data) && data.length >= nrMedQuestions ? (data as Partial<MedicalQuestion>[]) : undefined;
  return (stored ?? Array.from({ length: nrMedQuestions }, () => ({}))).map(
    ({ check, answer }: Partial<MedicalQuestion>, index) => ({
      check: yesToBoolean(check),
      answer: answer ?? '',
      index,
    }),
  );
}

export const haveSameAnswers = (some: readonly MedicalQuestion[], others: readonly MedicalQuestion[]): boolean =>
  some.every(({ check, answer }, index) => check === others[index]?.check && answer === others[index].answer);
