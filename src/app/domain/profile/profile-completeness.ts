/*
 * Works out which card, if any, asks people to complete their profile. The interim and freelance
 * profiles are each judged missing, pending or neither, and the two results are combined into one
 * state, which picks the texts for a candidate or a customer. The sections passed in take part in
 * the decision: a requirement that none of them lists is nothing that people can solve, so it
 * leads to a pending state instead of a missing one.
 */
import type { ApiIntentionStatus, ApiProfileStatus } from '#api/core/models/profiles';
import { UserDomain } from '#core/common/identity/user-domain';
import { isDefined } from '#core/common/values/values';
import type { ValueOf } from '#core/common/values/value-of';
import type { ProfileSections } from './profile-sections';

export type WorkingProfile = ApiIntentionStatus;
export type WorkingProfileStatus = ApiProfileStatus;
/**
 * A status may hold only one of the two profiles, so the helpers below accept an absent one.
 */
type MaybeProfile = WorkingProfile | null | undefined;

/** The state of the card that asks people to complete their profile. It is hidden while there is none. */
export const ProfileCompleteness = {
  MISSING: 'MISSING',
  MISSING_INTERIM: 'MISSING_INTERIM',
  MISSING_FREELANCE: 'MISSING_FREELANCE',
  PENDING: 'PENDING',
  PENDING_INTERIM: 'PENDING_INTERIM',
  PENDING_FREELANCE: 'PENDING_FREELANCE',
  NONE: '',
} as const;
export type ProfileCompleteness = ValueOf<typeof ProfileCompleteness>;

interface CardTexts {
  readonly title: string;
  readonly subtitle: string;
}
export interface ProfileCompleteCard extends CardTexts {
  readonly state: ProfileCompleteness;
  readonly missingInfoCount: number;
  readonly redirectFn: () => unknown;
}

const noTexts: CardTexts = { title: '', subtitle: '' };

const candidateMissing: CardTexts = {
  title: 'tk.home.profilecompleteCard.generalTitle',
  subtitle: 'tk.home.profilecompleteCard.generalSubtitle',
};
const candidatePending: CardTexts = {
  title: 'tk.home.profilecompleteCard.underReviewTitle',
  subtitle: 'tk.home.candidate.profilecompleteCard.underReviewSubtitle',
};
const customerPending: CardTexts = {
  title: 'tk.home.profilecompleteCard.underReviewTitle',
  subtitle: 'tk.home.customer.profilecompleteCard.underReviewSubtitle',
};

/**
 * The Record types demand a text for every state in both domains, so a new state doesn't compile
 * until it has its texts here. Candidates read the same general texts whether interim alone or
 * both profiles lack something.
 */
const profileCompleteCardTexts: Readonly<Record<UserDomain, Readonly<Record<ProfileCompleteness, CardTexts>>>> = {
  [UserDomain.candidate]: {
    MISSING: candidateMissing,
    MISSING_INTERIM: candidateMissing,
    MISSING_FREELANCE: {
      title: 'tk.home.profilecompleteCard.freelanceTitle',
      subtitle: 'tk.home.profilecompleteCard.freelanceSubtitle',
    },
    PENDING: candidatePending,
    PENDING_INTERIM: candidatePending,
    PENDING_FREELANCE: {
      title: 'tk.home.profilecompleteCard.freelanceUnderReviewTitle',
      subtitle: 'tk.home.profilecompleteCard.freelanceUnderReviewSubtitle',
    },
    '': noTexts,
  },
  [UserDomain.customer]: {
    MISSING: {
      title: 'tk.home.customer.profilecompleteCard.generalTitle',
      subtitle: 'tk.home.customer.profilecompleteCard.generalSubtitle',
    },
    MISSING_INTERIM: {
      title: 'tk.home.customer.profilecompleteCard.interimTitle',
      subtitle: 'tk.home.customer.profilecompleteCard.interimSubtitle',
    },
    MISSING_FREELANCE: {
      title: 'tk.home.customer.profilecompleteCard.freelanceTitle',
      subtitle: 'tk.home.customer.profilecompleteCard.freelanceSubtitle',
    },
    PENDING: customerPending,
    // Freelancers may come already.
    PENDING_INTERIM: {
      ...customerPending,
      subtitle: 'tk.home.customer.profilecompleteCard.interimUnderReviewSubtitle',
    },
    PENDING_FREELANCE: customerPending,
    '': noTexts,
  },
};

/** Only what people can put right themselves, in one of the sections. */
function isProfileMissing(profile: MaybeProfile, sections: ProfileSections): boolean {
  // All three conditions count. A profile that lacks only EducationDocumentApproved is incomplete,
  // but as no section lists that key the count is 0 and the profile is not missing.
  return !!profile?.hasIntention && !profile.profileComplete && countMissingSections([profile], sections) > 0;
}

/** All that people can do is done, and somebody checks it. */
function isProfilePending(profile: MaybeProfile, sections: ProfileSections): boolean {
  // Relies on the check above, so one profile is never both missing and pending. A profile that is
  // complete but not yet ready for contracts ends up here.
  return !!profile?.hasIntention && !profile.contractReady && !isProfileMissing(profile, sections);
}

/** What is missing comes before what waits for a check. */
export function profileCompletenessState(
  { interim, freelance }: WorkingProfileStatus,
  sections: ProfileSections,
): ProfileCompleteness {
  // In both pairs the first place is interim and the second freelance.
  const missing = [isProfileMissing(interim, sections), isProfileMissing(freelance, sections)];
  const pending = [isProfilePending(interim, sections), isProfilePending(freelance, sections)];
  // The first match wins, so a pending profile is not mentioned while the other one lacks
  // something: interim pending with freelance missing gives MISSING_FREELANCE.
  if (missing[0]) return missing[1] ? 'MISSING' : 'MISSING_INTERIM';
  if (missing[1]) return 'MISSING_FREELANCE';
  if (pending[0]) return pending[1] ? 'PENDING' : 'PENDING_INTERIM';
  return pending[1] ? 'PENDING_FREELANCE' : '';
}

/** A section counts once, however much is missing in it. */
export function countMissingSections(profiles: readonly MaybeProfile[], sections: ProfileSections): number {
  // The keys of all profiles go into one set, so IbanNumber missing from both counts its section
  // once.
  const missing = new Set<string>(
    profiles.filter(isDefined).flatMap(({ missingSettings }) => missingSettings.profileComplete),
  );
  // Keys outside the sections add nothing. BicNumber and IbanNumber share the section for the bank
  // and together give 1.
  return Object.values(sections).filter(({ items }) => items.some((item) => missing.has(item))).length;
}

export function profileCompleteCard(
  status: WorkingProfileStatus,
  sections: ProfileSections,
  domain: UserDomain,
  redirect: () => unknown,
): ProfileCompleteCard {
  const state = profileCompletenessState(status, sections);
  // While a check is pending the card leads nowhere, as there is nothing to fill in. The function
  // does nothing instead of being absent, so callers can call it without asking.
  return {
    state,
    ...profileCompleteCardTexts[domain][state],
    missingInfoCount: countMissingSections([status.interim, status.freelance], sections),
    redirectFn: state.includes('PENDING') ? () => undefined : redirect,
  };
}
