import { escapeMarkup } from '#core/errors/escape-markup';
import {
  type CandidateCardConfig,
  CandidateCardSize,
  defaultCandidateCardConfig,
} from '#design-system/candidate-card/candidate-card-config';

interface OtherSide {
  readonly name?: string;
  readonly picture?: string | null;
  /** What was worked as. */
  readonly work?: string;
}

/** A record with the card of the other side. */
export type WithProfileDetail<Sheet> = Sheet & { readonly profileDetail: CandidateCardConfig };

export const toProfileDetail = ({ name = '', picture, work }: OtherSide): CandidateCardConfig => ({
  ...defaultCandidateCardConfig,
  componentSize: CandidateCardSize.Medium,
  avatarType: 'none',
  avatarUrl: picture ?? '',
  cardTitle: name,
  cardSubtitles: work ? [[escapeMarkup(work)]] : [],
});
