import type { Sandbox } from '#sandbox/sandbox';
import { confirmDay, sayNotWorked } from '#sandbox/world/work/timesheets';
import { hugo, julien, workedDays } from '../worked-days';
import { catalogue } from './catalogue';

function handIn(sandbox: Sandbox): void {
  const [day] = workedDays(sandbox);
  confirmDay(sandbox.world, day, {
    parts: [{ start: 420, stop: 780, break: 30 }],
    remark: 'Der Abbau hat länger gedauert.',
    expenses: [{ amount: 38.5, description: 'Taxi nach dem letzten Zug', receipts: [] }],
  });
}
const sheet = { as: julien, at: 'customer/timesheet/list', given: handIn, tap: [new RegExp(hugo)] };

catalogue('Customer timesheets', [
  { name: 'timesheets', ...sheet, tap: [], shows: '5h30' },
  { name: 'no timesheet', as: 'Sofie Claes', at: 'customer/timesheet/list', shows: 'Keine Stunden zu prüfen' },
  { name: 'a timesheet', ...sheet, shows: 'Arbeitsstunden' },
  { name: 'other hours', ...sheet, tap: [...sheet.tap, 'Stunden ändern'], shows: 'Diese Stunden übernehmen' },
  {
    name: 'expenses are disputed',
    ...sheet,
    tap: [...sheet.tap, /38,50/, 'Ablehnen'],
    shows: 'Was stimmt an diesen Auslagen nicht?',
  },
  { name: 'did not come', ...sheet, tap: [...sheet.tap, /hat an diesem Tag gearbeitet/], shows: 'Was ist passiert?' },
  {
    name: 'says they did not work',
    ...sheet,
    given: (sandbox) => sayNotWorked(sandbox.world, workedDays(sandbox)[0]),
    shows: 'gibt an, an diesem Tag nicht gearbeitet',
  },
  { name: 'stars', ...sheet, tap: [...sheet.tap, 'Wie war Hugo Moreau?'], shows: 'Bewertung senden' },
]);
