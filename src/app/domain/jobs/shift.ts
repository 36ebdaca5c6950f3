export type { Shift, ShiftPart } from '#core/models/shift';
