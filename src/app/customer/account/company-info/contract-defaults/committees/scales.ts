import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { change, hasCommittee, isBlue, PcType } from './joint-committees';

/** What a customer says once for all committees of a kind: their scale, or the length of a week. */
export interface Scales {
  readonly entertainmentblue: string;
  readonly entertainmentwhite: string;
  readonly scalebakeries: string;
  readonly scalelifeblue: string;
  readonly scalelifewhite: string;
  /** Hours a week where there is no collective agreement. */
  readonly nojcOption: number;
}
type ScaleName = Exclude<keyof Scales, 'nojcOption'>;

const noScales: Scales = {
  entertainmentblue: '',
  entertainmentwhite: '',
  scalebakeries: '',
  scalelifeblue: '',
  scalelifewhite: 'A',
  nojcOption: 0,
};

/** The scale that a committee has, if any. */
function scaleNameOf(committee: CustomerJointCommittee): ScaleName | undefined {
  const collar = isBlue(committee) ? 'blue' : 'white';
  if (committee.hasFlag('scalelife')) return `scalelife${collar}`;
  if (committee.hasFlag('scalebakeries')) return 'scalebakeries';
  return committee.hasFlag('scaleentertainment') ? `entertainment${collar}` : undefined;
}

export function scalesOf(committees: readonly CustomerJointCommittee[]): Scales {
  const scales = { ...noScales };
  for (const committee of committees) {
    const name = scaleNameOf(committee);
    if (name && committee.scale) scales[name] = String(committee.scale);
    if (committee.hasFlag('nocaonl')) scales.nojcOption = committee.workhoursperweek ?? 0;
  }
  return scales;
}

export function withScales(committees: readonly CustomerJointCommittee[], scales: Scales): CustomerJointCommittee[] {
  return committees.map((committee) => {
    const name = scaleNameOf(committee);
    return change(committee, {
      ...(name && { scale: scales[name] }),
      ...(!!committee.hasFlag('nocaonl') && { workhoursperweek: scales.nojcOption }),
    });
  });
}

/** Scales of committees that were given up are forgotten. */
export function keepScales(scales: Scales, committees: readonly CustomerJointCommittee[]): Scales {
  const names = new Set<string | undefined>(committees.map(scaleNameOf));
  const kept = Object.entries(scales).filter(([name]) => name === 'nojcOption' || names.has(name));
  return { ...noScales, ...Object.fromEntries(kept) };
}

export function isScaleMissing(committees: readonly CustomerJointCommittee[], scales: Scales): boolean {
  return committees.some((committee) => {
    const name = scaleNameOf(committee);
    if (!name || scales[name]) return false;
    return name === 'scalebakeries' || committee.type !== PcType['*'];
  });
}

export const areHoursMissing = (committees: readonly CustomerJointCommittee[], { nojcOption }: Scales): boolean =>
  hasCommittee(committees, 'nocaonl') && !nojcOption;
