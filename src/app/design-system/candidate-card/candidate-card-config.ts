/*
 * Describes the record that a candidate card draws, together with the values it can start from. A
 * caller spreads the defaults, adds the picture, title and size that they leave out, and hands
 * over the result. The sizes exist both as a constant object and as a type of the same name, so
 * code can name them and the compiler can check them.
 */
import type { ValueOf } from '#core/common/values/value-of';
import type { CountdownLabels } from '../circle-countdown/circle-countdown';
import type { IconType } from '../icon/icon-types';

export const CandidateCardSize = { Small: 'small', Medium: 'medium', Large: 'large' } as const;
export type CandidateCardSize = ValueOf<typeof CandidateCardSize>;

/** Texts in lists may hold markup. */
export interface CandidateCardConfig {
  avatarUrl: string;
  avatarType: IconType;
  cardTitle: string;
  componentSize: CandidateCardSize;

  /** Lines of texts that stand side by side. */
  cardSubtitles: string[][];
  cardSubtitlesColor: 'normal' | 'light';
  /** Longer texts are cut; markup counts too. */
  cardSubtitlesMaxLength?: number;

  /**
   * Says that the statute applies; the Ready field of the same name says whether the person can
   * already work under it. The card finds that second field by adding Ready to the first name, so
   * the two must be renamed together.
   */
  isInterim: boolean;
  isFreelance: boolean;
  isStudent: boolean;
  isWorkStudent: boolean;
  isFlex: boolean;
  isNormal: boolean;
  isInterimReady: boolean;
  isFreelanceReady: boolean;
  isStudentReady: boolean;
  isWorkStudentReady: boolean;
  isFlexReady: boolean;
  isNormalReady: boolean;

  showCountdown: boolean;
  countdownLabels: CountdownLabels;
  /**
   * Without both dates the card shows no countdown, even when showCountdown is true.
   */
  countdownStartDate?: Date;
  countdownExpireDate?: Date;

  showStarRating: boolean;
  starRatingValue: number;
  starRatingTotalRatings: number;

  isElite: boolean;
  isTopMatch: boolean;
  isAutoBackup: boolean;
  isEiti: boolean;

  dangers: string[];
  warnings: string[];
  infos: string[];

  cardClickFunction?: () => void;
}

/** What screens start from; the other fields they always set. */
export const defaultCandidateCardConfig: Omit<
  CandidateCardConfig,
  'avatarUrl' | 'avatarType' | 'cardTitle' | 'componentSize'
> = {
  cardSubtitles: [],
  cardSubtitlesColor: 'normal',
  isInterim: false,
  isFreelance: false,
  isStudent: false,
  isWorkStudent: false,
  isFlex: false,
  isNormal: false,
  isInterimReady: false,
  isFreelanceReady: false,
  isStudentReady: false,
  isWorkStudentReady: false,
  isFlexReady: false,
  isNormalReady: false,
  showCountdown: false,
  countdownLabels: { day: '', hour: '', minute: '', second: '', timeLeft: '' },
  showStarRating: false,
  starRatingValue: 0,
  starRatingTotalRatings: 0,
  isElite: false,
  isTopMatch: false,
  isAutoBackup: false,
  isEiti: false,
  dangers: [],
  warnings: [],
  infos: [],
};
