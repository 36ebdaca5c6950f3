import type { Area } from './area';
import { candidate } from './candidate';
import { candidateAvailabilities } from './candidate-availabilities';
import { customer } from './customer';
import { features } from './features';
import { payment } from './payment';
import { startcand } from './startcand';

/** The areas of the legacy road by their url word, letter for letter as the app sends it. */
export const areas: Readonly<Record<string, Area | undefined>> = {
  candidate: { ...candidate, ...candidateAvailabilities },
  customer,
  features,
  payment,
  startcand,
};
