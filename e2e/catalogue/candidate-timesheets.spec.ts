import type { Sandbox } from '#sandbox/sandbox';
import { confirmDay, dispute } from '#sandbox/world/work/timesheets';
import { hugo, workedDays } from '../worked-days';
import { catalogue } from './catalogue';

const toConfirm = { as: hugo, at: 'candidate/timesheet/list', tap: [/Ateliers/] };

/** The customer remembers an earlier end, and won't pay for the taxi. */
function contest(sandbox: Sandbox): void {
  const [day] = workedDays(sandbox);
  const expenses = [{ amount: 38.5, description: 'Taxi nach dem letzten Zug', receipts: [] }];
  confirmDay(sandbox.world, day, { parts: [{ start: 420, stop: 780, break: 30 }], expenses });
  dispute(sandbox.world, day, {
    hasWorked: true,
    parts: [{ start: 420, stop: 720 }],
    comment: 'Um zwölf war alles abgebaut.',
    expenses: [{ id: day.hire.sheet!.expenses[0].id, comment: 'Der Zug fuhr noch.' }],
  });
}
const toAnswer = { as: hugo, at: 'candidate/timesheet/dispute/list', given: contest, tap: [/Ateliers/] };

catalogue('Candidate timesheets', [
  {
    name: 'days to confirm',
    ...toConfirm,
    tap: [],
    given: (sandbox) => workedDays(sandbox, 2),
    shows: 'Ateliers Lumière',
  },
  { name: 'no day to confirm', as: 'Emma Peeters', at: 'candidate/timesheet/list', shows: 'Keine Stunden zu prüfen' },
  { name: 'a day', ...toConfirm, shows: '07:00 – 12:00' },
  { name: 'other hours', ...toConfirm, tap: [/Ateliers/, 'Stunden ändern'], shows: 'Diese Stunden übernehmen' },
  { name: 'expenses', ...toConfirm, tap: [/Ateliers/, 'Auslagen hinzufügen'], shows: 'Ein Foto genügt' },
  { name: 'did not work', ...toConfirm, tap: [/Ateliers/, 'Nicht gearbeitet'], shows: 'Hast du nicht gearbeitet?' },
  { name: 'disputes', ...toAnswer, tap: [], shows: 'Strittig' },
  { name: 'a dispute', ...toAnswer, shows: 'Um zwölf war alles abgebaut' },
  { name: 'to disagree', ...toAnswer, tap: [/Ateliers/, 'Widersprechen'], shows: 'Öffne erst die strittigen Auslagen' },
]);
