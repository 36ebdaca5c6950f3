/** What travels between the app and the partner bank's page around it, as JSON text. */
export interface PartnerBankMessage {
  /** The name of the operation. */
  readonly api: string;
  readonly data?: unknown;
  readonly version?: string;
  readonly token?: string;
  readonly response?: unknown;
  readonly hash?: string;
}
