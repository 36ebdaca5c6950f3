import { PillColor } from '#design-system/pill/pill-types';

export interface TypePill {
  /** Key of a text. */
  readonly text: string;
  readonly color: PillColor;
}

/** "freelance", "FixedFreelance" and all others of their kind. */
export function isFreelanceVacancyType(type: string | null | undefined): boolean {
  return /freelance/i.test(type ?? '');
}

export function vacancyTypePill(type: string | undefined): TypePill {
  return isFreelanceVacancyType(type)
    ? { text: 'tk.freelance', color: PillColor.MimiPink }
    : { text: 'tk.vacancyType.interim', color: PillColor.TropicalBlue };
}
