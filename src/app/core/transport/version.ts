/** Compares number by number: "10.0.10" is newer than "10.0.9". What is no version is never newer. */
export function isNewer(candidate: string | number | undefined, reference: string | number): boolean {
  const [new_, old] = [candidate, reference].map((version) => `${version}`.split('.').map(Number));
  if (new_.some(isNaN)) return false;
  const place = new_.findIndex((part, index) => part !== (old[index] ?? 0));
  return place >= 0 && new_[place] > (old[place] ?? 0);
}
