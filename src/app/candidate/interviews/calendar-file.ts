import { addMinutes, format } from 'date-fns';
import type { Interview } from './appointment-service';
import { startOf } from './interview-controller';

const minutes = 30;

/** An address that opens as an appointment in the calendar of any phone or computer. */
export function toCalendarFile(interview: Interview, title: string): string {
  const start = startOf(interview);
  const local = (date: Date) => format(date, "yyyyMMdd'T'HHmmss");
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//interviews//EN',
    'BEGIN:VEVENT',
    `UID:interview-${interview.id}`,
    `DTSTAMP:${local(new Date())}`,
    `DTSTART:${local(start)}`,
    `DTEND:${local(addMinutes(start, minutes))}`,
    `SUMMARY:${title}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return `data:text/calendar;charset=utf-8,${encodeURIComponent(lines.join('\r\n'))}`;
}
