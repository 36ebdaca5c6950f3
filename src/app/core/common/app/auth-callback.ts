/** The broadcast channel between a login popup and the window that opened it. */
export const authCallback = 'authCallback';

/** What the popup says there once it has stored its answer. */
export const permissionsHandled = 'permissionsHandled';
