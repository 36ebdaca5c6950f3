import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { hasCommittee } from '../committees/joint-committees';

/** What companies of a sector promise before we send them anybody. */
const declarations = [
  {
    flag: 'retailscale',
    feature: 'notaloneinshop20',
    text: 'company.notaloneinshop20',
    error: 'company.notaloneinshop20.error',
  },
  { flag: 'supermarket', feature: 'nofreezer', text: 'company.nofreezerwork', error: 'company.nofreezer.error' },
  { flag: 'bakery', feature: 'nofreezer', text: 'company.nofreezerwork10', error: 'company.nofreezer10.error' },
  { flag: 'butcher', feature: 'nofreezer', text: 'company.nofreezerwork20', error: 'company.nofreezer20.error' },
] as const;

export const declarationsFor = (
  committees: readonly CustomerJointCommittee[],
  features: Readonly<Record<string, boolean>>,
) => declarations.filter(({ flag, feature }) => features[feature] && hasCommittee(committees, flag));
