type ExtraField = 'extraone' | 'extratwo' | 'extrathree';
type ExtraFlag = 'mobility' | 'temp1' | 'temp2' | 'temp3';

export interface ShiftExtra {
  /** The key of a text. */
  readonly label: string;
  readonly field: ExtraField;
}

const below5 = 'ShiftManage.templower5';
const below8 = 'ShiftManage.templower8';
const below18 = 'ShiftManage.templower18';

/** In kilometres. */
export const longestWay = 250;

/** What the kilometres and the hours in the cold are paid for. One field means different things for different work. */
export const shiftExtras: Readonly<Record<ExtraFlag, readonly ShiftExtra[]>> = {
  mobility: [
    { label: 'ShiftManage.mobilityone', field: 'extraone' },
    { label: 'ShiftManage.mobilitytwo', field: 'extratwo' },
  ],
  temp1: [{ label: below5, field: 'extraone' }],
  temp2: [
    { label: below8, field: 'extraone' },
    { label: below18, field: 'extratwo' },
  ],
  temp3: [
    { label: below8, field: 'extraone' },
    { label: below5, field: 'extratwo' },
    { label: below18, field: 'extrathree' },
  ],
};

export function extrasFor(flags: Partial<Readonly<Record<ExtraFlag, boolean>>>): readonly ShiftExtra[] {
  return (Object.keys(shiftExtras) as ExtraFlag[]).filter((kind) => flags[kind]).flatMap((kind) => shiftExtras[kind]);
}
