/** Turns a loosely typed time (9, 930, 9h30, 9u30, 9:30) into HH:MM, at the nearest of steps of so many minutes. */
export function settleTime(text: string, step = 1): string {
  const [hourText = '', minuteText = ''] = split(text);
  const hour = toNumber(hourText);
  const typed = (hour > 24 ? 23 : hour) * 60 + toNumber(minuteText);
  const total = Math.round(typed / step) * step;
  return write(total >= 24 * 60 ? total - 24 * 60 : total);
}

/** Moves a settled time, not below midnight; any other text stays as it is. */
export function stepTime(text: string, minutes: number): string {
  if (!/^\d\d:\d\d$/.test(text)) return text;
  const [hour, minute] = text.split(':').map(Number);
  return write(Math.max(0, hour * 60 + minute + minutes));
}

function split(text: string): string[] {
  if (/^\d{1,2}[hu:]?$/.test(text)) return [text];
  if (text.length === 4) return [text.slice(0, 2), text.slice(2)];
  if (text.length === 3) return [text.slice(0, 1), text.slice(1)];
  const parts = text.split(/[:uh]/);
  return parts.length > 1 ? parts : [text.slice(0, 2), text.slice(2, 4)];
}

function toNumber(text: string): number {
  return Number(text.replace(/\D/g, ''));
}

function write(total: number): string {
  return [Math.floor(total / 60), total % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
