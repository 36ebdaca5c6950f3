import type { ApiProfileStatus } from '#api/core/models/profiles';

export interface InvalidNature {
  /** The key of what is wrong. */
  readonly text: string;
  /** Who works in only one way can change that instead. */
  readonly leadsToStatute: boolean;
}

/** In France a residence card may not allow a kind of work that somebody wants to do. */
export function invalidNature(status: ApiProfileStatus | null | undefined): InvalidNature | undefined {
  if (!status?.freelance) return undefined;
  const { interim, freelance } = status;
  const isInvalidFor = ({ hasIntention, missingSettings }: typeof interim) =>
    hasIntention && missingSettings.profileComplete.includes('ResidenceCardNatureCommentInvalid');
  const leadsToStatute = !(interim.hasIntention && freelance.hasIntention);
  if (isInvalidFor(interim) && isInvalidFor(freelance))
    return { text: 'tk.identity.invalidnature.text', leadsToStatute };
  if (isInvalidFor(interim)) return { text: 'tk.identity.invalidnature.interim.text', leadsToStatute };
  if (isInvalidFor(freelance)) return { text: 'tk.identity.invalidnature.freelance.text', leadsToStatute };
  return undefined;
}
