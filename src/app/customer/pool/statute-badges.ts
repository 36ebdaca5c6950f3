import type { ApiProfileStatus } from '#api/core/models/profiles';
import type { ApiStatute } from '#core/common/wire/rest-models/contract-models';
import type { CandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';

const flags: Partial<Record<ApiStatute, 'isNormal' | 'isStudent' | 'isFlex' | 'isWorkStudent'>> = {
  Normal: 'isNormal',
  Student: 'isStudent',
  StudentHoursNoMed: 'isStudent',
  StudentNoHoursNoMed: 'isStudent',
  Flex: 'isFlex',
  StudentNoHours: 'isWorkStudent',
  WorkStudent: 'isWorkStudent',
  FlexNoAgree: 'isFlex',
};

/**
 * The badge on a card for the way in which somebody works, with a sign while they can't sign a contract. To customers
 * without flexi-jobs these are regular workers.
 */
export function badgeOfStatute(statute: ApiStatute, isReady: boolean, canFlex = false): Partial<CandidateCardConfig> {
  const flag = flags[statute] === 'isFlex' && !canFlex ? 'isNormal' : flags[statute];
  return flag ? { [flag]: true, [`${flag}Ready`]: isReady } : {};
}

/** In France it matters whether somebody works as a freelancer. */
export function badgesOfCategories({ interim, freelance }: ApiProfileStatus): Partial<CandidateCardConfig> {
  return {
    isInterim: interim.hasIntention,
    isInterimReady: interim.contractReady,
    isFreelance: !!freelance?.hasIntention,
    isFreelanceReady: !!freelance?.contractReady,
  };
}
