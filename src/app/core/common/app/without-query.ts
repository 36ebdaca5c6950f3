/** What stands behind the path of an address can open somebody's account, or name them. */
export function withoutQuery(url: string): string {
  return url.split(/[?#]/)[0];
}
