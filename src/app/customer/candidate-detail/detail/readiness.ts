import type { ApiIntentionStatus, ApiProfileStatus } from '#api/core/models/profiles';

export interface Readiness {
  /** The work that somebody wants, and whether they can start. */
  readonly work: readonly { readonly isFreelance: boolean; readonly isReady: boolean }[];
  /** What the profile lacks for the work that somebody wants, by the name of each item. */
  readonly missing: readonly string[];
  /** The profile is complete, but there is no contract yet: somebody has to look at it first. */
  readonly awaitsCheck: boolean;
  readonly canBeInvited: boolean;
}

/** How far somebody is for the kinds of work that they want. Other kinds don't count. */
export function readinessOf({ interim, freelance }: ApiProfileStatus): Readiness {
  const wants = (one?: ApiIntentionStatus | null): one is ApiIntentionStatus => !!one?.hasIntention;
  const wanted = [interim, freelance].filter(wants);
  // People who want both kinds can already do temp work, so only gaps in the freelance profile matter.
  const told = wanted.length > 1 ? wanted.slice(1) : wanted;
  return {
    work: wanted.map((one) => ({ isFreelance: one === freelance, isReady: one.profileComplete && one.contractReady })),
    missing: told.flatMap((one) => (one.profileComplete ? [] : one.missingSettings.profileComplete)),
    awaitsCheck: wanted.some((one) => one.profileComplete && !one.contractReady),
    canBeInvited: wanted.some((one) => one.profileComplete) && wanted.some((one) => one.contractReady),
  };
}
