import { PillColor } from '../../design-system/pill/pill-types';

export interface TypePill {
  /** Key of a text. */
  readonly text: string;
  readonly color: PillColor;
}

export function vacancyTypePill(type: string | undefined): TypePill {
  return type === 'freelance'
    ? { text: 'tk.freelance', color: PillColor.MimiPink }
    : { text: 'tk.vacancyType.interim', color: PillColor.TropicalBlue };
}
