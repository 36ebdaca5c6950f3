import type { Area } from './area';
import { candidate } from './candidate';
import { features } from './features';

/** The areas of the legacy road by their url word, letter for letter as the app sends it. */
export const areas: Readonly<Record<string, Area | undefined>> = { candidate, features };
