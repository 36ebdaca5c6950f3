const mark = 'ownSession';

/** What a tab with a session of its own has in common with the others of this browser. */
const surroundings = [
  'platform',
  'SERVER_url',
  'SERVER_chosen',
  'APP_id',
  'APP_build',
  'APP_version',
  'APP_brand',
  'language',
];

/**
 * Where the app keeps who is signed in, and how it runs for them: in the browser, or in this tab alone. A session
 * that a link has brought lives and ends with its tab, and leaves the one of the browser as it is.
 */
export function appStorage(): Storage {
  return sessionStorage.getItem(mark) ? sessionStorage : localStorage;
}

export function hasOwnSession(): boolean {
  return appStorage() === sessionStorage;
}

/** From now on this tab has a session of its own. Nobody is signed in there yet. */
export function beginOwnSession(): void {
  const kept = surroundings.map((key) => [key, appStorage().getItem(key)] as const);
  sessionStorage.clear();
  sessionStorage.setItem(mark, 'yes');
  for (const [key, value] of kept) if (value !== null) sessionStorage.setItem(key, value);
}

/** Somebody else may have sent the link: until the person wants to be there, a reload forgets it. */
export function doubtOwnSession(): void {
  sessionStorage.setItem(mark, 'doubted');
}

export function trustOwnSession(): void {
  if (hasOwnSession()) sessionStorage.setItem(mark, 'yes');
}

/** The next page in this tab has the session of the browser again. What this one still does stays with its own. */
export function endOwnSession(): void {
  if (hasOwnSession()) sessionStorage.setItem(mark, 'over');
}

/** For the very start of a page. */
export function leaveEndedSession(): void {
  if (['over', 'doubted'].includes(sessionStorage.getItem(mark) ?? '')) sessionStorage.clear();
}
