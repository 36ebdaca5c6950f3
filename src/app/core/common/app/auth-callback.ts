/** The broadcast channel between a login popup and the window that opened it. */
export const authCallback = 'authCallback';

/** What the popup says there: all tabs hear it, and the one that sent this state takes the code. */
export interface PermissionsHandled {
  readonly code: string;
  readonly state: string;
}
