/** What the many shapes of failure may carry, from either request road. */
export interface AppError {
  readonly messageText?: unknown;
  readonly message?: unknown;
  readonly msg?: unknown;
  readonly code?: unknown;
  readonly status?: number | string;
  readonly statusText?: string;
  /** Of a REST failure. */
  readonly errors?: readonly { readonly message?: unknown }[];
  readonly shifts?: readonly (AppError & { readonly shift: { readonly at: string } })[];
  readonly reasons?: readonly Reason[];
  readonly candidates?: readonly RefusedCandidate[];
  /** With a message that contains "candidateNotEligible". */
  readonly data?: readonly { readonly at: string; readonly reason: string }[];
  readonly validationMessages?: readonly AppError[];
}

export interface Reason {
  readonly shift?: string;
  readonly candidate: string;
  readonly messageText?: string;
  /** Key of a text. */
  readonly reason: string;
}

interface RefusedCandidate {
  readonly shift: { readonly at: string };
  readonly candidate: { readonly firstname: string; readonly lastname: string };
  /** Key of a text. */
  readonly message?: string;
}
