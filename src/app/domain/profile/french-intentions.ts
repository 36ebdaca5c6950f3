/** How somebody does temp work in France. */
export type InterimIntent = 'normal' | 'student' | 'disable';
export type FreelanceIntent = 'enable' | 'disable';

export interface FrenchIntentions {
  /** Undefined if people have not chosen. */
  readonly interimIntent?: InterimIntent;
  readonly freelanceIntent: FreelanceIntent;
}

export type IntentionStep = 'regular' | 'student' | 'interimOn' | 'interimOff' | 'freelanceOn' | 'freelanceOff';

/** What to tell the server, in order: somebody who begins as a freelancer does so before the temp work changes. */
export function planIntentions(before: FrenchIntentions, after: FrenchIntentions): IntentionStep[] {
  const interim = planInterim(before.interimIntent, after.interimIntent);
  if (before.freelanceIntent === after.freelanceIntent) return interim;
  return after.freelanceIntent === 'enable' ? ['freelanceOn', ...interim.reverse()] : [...interim, 'freelanceOff'];
}

function planInterim(before: InterimIntent | undefined, after: InterimIntent | undefined): IntentionStep[] {
  if (!after || before === after) return [];
  if (after === 'disable') return ['interimOff'];
  const kind = after === 'normal' ? 'regular' : 'student';
  return before === 'disable' ? [kind, 'interimOn'] : [kind];
}
