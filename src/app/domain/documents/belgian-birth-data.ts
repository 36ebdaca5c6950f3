export interface BirthData {
  /** As in "1985-07-30"; empty where nobody knows it. */
  readonly dateofbirth: string;
  readonly gender: 'M' | 'F';
}

/**
 * What a valid national number ("85.07.30-033.28") tells of its holder. Some who come from elsewhere have 20 or 40 added
 * to their month, those whose birthday nobody knows have zeros. Where somebody comes from it doesn't tell: foreigners who
 * live in Belgium have the same numbers as Belgians.
 */
export function belgianBirthData(number: string, today = new Date()): BirthData | undefined {
  const groups = /^(\d\d).(\d\d).(\d\d)-(\d{3}).\d\d$/.exec(number);
  if (!groups) return undefined;
  const [, year, month, day, sequence] = groups;
  const gender = Number(sequence) % 2 ? 'M' : 'F';
  if (Number(month) % 20 === 0 || day === '00') return { dateofbirth: '', gender };
  const century = Number(year) >= today.getFullYear() % 100 ? '19' : '20';
  return { dateofbirth: `${century}${year}-${String(Number(month) % 20).padStart(2, '0')}-${day}`, gender };
}
