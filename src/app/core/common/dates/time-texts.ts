const minutesPerDay = 24 * 60;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** 510 is "08:30". One day is taken off, no more: 2940 is "25:00". */
export function minutesToTime(minutes: number): string {
  const { hours, minutes: rest } = minutesToHoursAndMinutes(
    minutes >= minutesPerDay ? minutes - minutesPerDay : minutes,
  );
  return `${hours.padStart(2, '0')}:${rest}`;
}

/** "08:30 – 17:00", or "Mon – Fri". No line ends inside it. */
export const joinRange = (from: string, to: string) => `${from}\u00a0–\u00a0${to}`;

export function formatTimeRange(from: number, to: number): string {
  return joinRange(minutesToTime(from), minutesToTime(to));
}

export function timeToMinutes(time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  const total = hours * 60 + minutes;
  if (Number.isNaN(total)) throw new Error(`cant convert (${time}) to minutes`);
  return total;
}

/** 605 is 10 and "05"; hours go on after 24. */
export function minutesToHoursAndMinutes(minutes: number): { hours: string; minutes: string } {
  return { hours: String(Math.floor(minutes / 60)), minutes: twoDigits(minutes % 60) };
}

/** The digits of "8:30", "8u30", "8h30" and "0830", in pieces. */
export function splitTimeText(value: string | number): string[] {
  const text = String(value);
  const delimiter = [':', 'u', 'h'].find((candidate) => text.includes(candidate));
  const pieces = delimiter ? text.split(delimiter) : (text.match(/../g) ?? [text]);
  return pieces.map((piece) => piece.replace(/\D/g, ''));
}
