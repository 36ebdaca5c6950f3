const key = 'USER_notFirstTime';

/** Whether this device has never shown what the app is about. Later starts lead to the login page. */
export const isFirstVisit = (): boolean => !localStorage.getItem(key);
export const rememberVisit = (): void => localStorage.setItem(key, 'true');
