/** Who should be at work, for the customer to look at their identity card. */
export interface IdentityToValidate {
  readonly callingname: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly at: string;
  /** In minutes of the day. */
  readonly start: number;
  /** Above 0 once somebody has looked. */
  readonly identityvalidatedby: number;
}
