/** Codes and tokens that open somebody's session. */
const names = ['at', 'rt', 'code', 'state', 'ticket', 'ssoTokenRavola'];

const codeOnItsWay = 'codeOnItsWay';

let secrets: Readonly<Record<string, string>> = {};

/** Takes them out of the page's address before anything could tell it to others. Those who need them ask here. */
export function hideLinkSecrets(): void {
  const address = new URL(location.href);
  const found = names.filter((name) => address.searchParams.has(name));
  if (!found.length) return;
  secrets = Object.fromEntries(found.map((name) => [name, address.searchParams.get(name) ?? '']));
  if (secrets['code'] && !secrets['state']) sessionStorage.setItem(codeOnItsWay, 'yes');
  for (const name of found) address.searchParams.delete(name);
  history.replaceState(history.state, '', address);
}

export const getLinkSecrets = () => secrets;

/** Whether the page was loaded again before the code of a login had become a session. */
export const hasLostCode = (): boolean => !secrets['code'] && !!sessionStorage.getItem(codeOnItsWay);

/** They serve once. */
export function forgetLinkSecrets(): void {
  secrets = {};
  sessionStorage.removeItem(codeOnItsWay);
}
