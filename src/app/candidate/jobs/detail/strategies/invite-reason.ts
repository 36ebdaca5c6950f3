import { InviteWhy } from '#core/common/work/invite-why';
import { ApiInviteSource } from '#core/common/wire/rest-models/pool-models';

const sources: Readonly<Record<string, ApiInviteSource>> = {
  [InviteWhy.SearchFavorite]: ApiInviteSource.SearchFavorite,
  [InviteWhy.SearchLiked]: ApiInviteSource.SearchLiked,
  [InviteWhy.Favorite]: ApiInviteSource.Favorite,
  [InviteWhy.ForceInvite]: ApiInviteSource.ForceInvite,
  [InviteWhy.Manual]: ApiInviteSource.Manual,
  [InviteWhy.Registration]: ApiInviteSource.Registration,
  [InviteWhy.FindMoreJobs]: ApiInviteSource.FindMoreJobs,
  [InviteWhy.SearchInterested]: ApiInviteSource.SearchInterested,
  [InviteWhy.search]: ApiInviteSource.Search,
  [InviteWhy.DirectOffer]: ApiInviteSource.DirectOffer,
};

/** Why somebody was invited, in the words of the newer road. */
export function mapInviteReasonLetter(letter: string): ApiInviteSource {
  const source = sources[letter];
  if (!source) console.warn(`Couldent map InviteWhy character: ${letter}`);
  return source ?? ApiInviteSource.Search;
}
