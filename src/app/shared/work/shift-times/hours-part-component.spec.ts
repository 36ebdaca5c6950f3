import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { minutesToTime, timeToMinutes } from '#core/common/dates/time-texts';
import { toServerValue } from '#core/common/wire/wire-flags';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { HoursPartComponent } from './hours-part-component';
import type { EditableShift } from './shift-hours';

const toParts = (text: string): ShiftPart[] =>
  text.split(', ').map((span) => {
    const [start, stop] = span.split('-').map(timeToMinutes);
    return { start, stop };
  });
const write = ({ parts, hasbreak }: EditableShift) =>
  `${(parts as ShiftPart[]).map(({ start, stop }) => `${minutesToTime(start)}-${minutesToTime(stop)}`).join(', ')} ${toServerValue(hasbreak)}`;

@Component({
  imports: [HoursPartComponent],
  template: `<brx-hours-part
    isFromFavoriteJob
    [shift]="shift"
    [ctrl]="ctrl"
    [favAges]="ages"
    (onShiftChange)="changes.push(shift.hasbreak)"
  />`,
})
class Screen {
  readonly shift: EditableShift = { parts: [], hasbreak: false };
  readonly ages: number[] = [];
  readonly changes: boolean[] = [];
  readonly ctrl = { customer: { country: 'BE' }, features: { showpaidbreakinfominor: true } };
}

async function open(
  parts: string,
  { ages = [] as number[], ...rest }: Partial<EditableShift & { ages: number[] }> = {},
) {
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: BrxModalService, useValue: {} }],
  });
  const fixture = TestBed.createComponent(Screen);
  const { shift, ages: favourites, changes } = fixture.componentInstance;
  Object.assign(shift, { parts: toParts(parts), ...rest });
  favourites.push(...ages);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  return {
    shift,
    changes,
    fields: () => [...element.querySelectorAll('input')].map(({ value }) => value),
    words: () => element.querySelector('.notes')!.textContent,
    text: () => element.textContent,
    async type(place: number, text: string) {
      const field = element.querySelectorAll('input')[place];
      field.value = text;
      field.dispatchEvent(new Event('change'));
      await fixture.whenStable();
    },
    async press(name: string, place = 0) {
      [...element.querySelectorAll('button')]
        .filter((button) => `${button.ariaLabel}${button.textContent}`.includes(name))
        [place].click();
      await fixture.whenStable();
    },
  };
}

describe('the hours of a shift', () => {
  it.each([
    {
      name: 'a long shift gets a break',
      from: '09:00-12:00',
      field: 1,
      text: '17:00',
      to: '09:00-12:52, 13:07-17:00 Y',
    },
    {
      name: 'a stop before the start is on the next day',
      from: '22:00-23:00',
      field: 1,
      text: '0200',
      to: '22:00-02:00 N',
    },
    {
      name: 'a later start takes the stop along',
      from: '09:00-12:00',
      field: 0,
      text: '20h30',
      to: '20:30-04:07, 04:22-12:00 Y',
    },
    {
      name: 'a chosen break stays in the middle',
      from: '09:00-17:00',
      field: 2,
      text: '045',
      to: '09:00-12:37, 13:22-17:00 Y',
    },
    {
      name: 'a break longer than the shift is refused',
      from: '09:00-10:00',
      field: 2,
      text: '200',
      to: '09:00-10:00 N',
    },
    { name: 'a time needs no zero', from: '09:00-12:00', field: 0, text: '8u30', to: '08:30-12:00 N' },
    { name: 'an hour will do', from: '09:00-12:00', field: 0, text: '8', to: '08:00-12:00 N' },
    {
      name: 'a break is typed in minutes',
      from: '09:00-12:00',
      field: 2,
      text: '30',
      to: '09:00-10:15, 10:45-12:00 Y',
    },
    { name: 'there is no 24:00', from: '09:00-12:00', field: 1, text: '2400', to: '09:00-12:00 N' },
  ])('$name', async ({ from, field, text, to }) => {
    const { shift, type, fields } = await open(from);
    await type(field, text);
    expect(write(shift)).toBe(to);
    expect(fields()).toEqual(fields().map(() => expect.stringMatching(/^\d\d:\d\d$/)));
  });

  it('a start after midnight brings the stop back to the same day', async () => {
    const { shift, type } = await open('22:00-23:00');
    await type(1, '02:00');
    expect(shift.parts).toEqual([{ start: 1320, stop: 1560 }]);
    await type(0, '23:00');
    expect(shift.parts).toEqual([{ start: 1380, stop: 1560 }]);
    await type(0, '01:00');
    expect(shift.parts).toEqual([{ start: 60, stop: 120 }]);
  });

  it('leaves a break where it was until the hours change', async () => {
    const { shift, type } = await open('09:00-12:00, 12:30-17:00', { hasbreak: true });
    expect(write(shift)).toBe('09:00-12:00, 12:30-17:00 Y');
    await type(1, '18:00');
    expect(write(shift)).toBe('09:00-13:15, 13:45-18:00 Y');
  });

  it('drops a break that a shorter shift has no room for', async () => {
    const { shift, type, fields } = await open('09:00-12:00, 14:00-17:00', { hasbreak: true });
    expect(fields()).toEqual(['09:00', '17:00', '02:00']);
    await type(1, '10:30');
    expect(write(shift)).toBe('09:00-10:30 N');
  });

  it('gives back a break that had no room while the start was new and the end old', async () => {
    const { shift, type } = await open('09:00-12:45, 13:15-17:00', { hasbreak: true });
    await type(0, '17:00');
    expect(write(shift)).toBe('17:00-17:00 N');
    await type(1, '22:00');
    expect(write(shift)).toBe('17:00-19:15, 19:45-22:00 Y');
  });

  it('drops a break that came with a new end, once the new start makes the shift short', async () => {
    const { shift, type } = await open('13:00-17:00');
    await type(1, '22:00');
    expect(write(shift)).toBe('13:00-17:22, 17:37-22:00 Y');
    await type(0, '17:00');
    expect(write(shift)).toBe('17:00-22:00 N');
  });

  it('keeps both breaks of a day that had two', async () => {
    const { shift, type } = await open('09:00-12:00, 12:30-15:00, 15:15-17:00', { hasbreak: true });
    await type(5, '17:30');
    expect(write(shift)).toBe('09:00-12:00, 12:30-15:00, 15:15-17:30 N');
  });

  it('has two parts in place of a break, and finds a break again for the one that is left', async () => {
    const { shift, press, fields, changes } = await open('09:00-12:00');
    expect(changes).toEqual([false]);
    await press('addShift');
    expect([write(shift), fields().length]).toEqual(['09:00-12:00, 12:00-14:00 N', 4]);
    await press('removeShift');
    expect([write(shift), fields().length]).toEqual(['12:00-14:00 N', 3]);
  });

  it('finds a break for a long part that is left alone', async () => {
    const { shift, press } = await open('09:00-16:30, 17:00-18:00');
    await press('removeShift', 1);
    expect(write(shift)).toBe('09:00-12:37, 12:52-16:30 Y');
  });

  it('says that two parts overlap, until one of them moves', async () => {
    const { type, text } = await open('08:00-12:00, 13:00-17:00');
    await type(1, '14:00');
    expect(text()).toContain('overlappingSlots');
    await type(2, '15:00');
    expect(text()).not.toContain('overlappingSlots');
  });

  it('says why it takes no break as long as the shift', async () => {
    const { type, words } = await open('09:00-10:00');
    await type(2, '200');
    expect(words()).toContain('breakTooLong');
    await type(2, '015');
    expect(words()).not.toContain('breakTooLong');
  });

  it('gives minors an earlier and longer break, and says what of it is paid', async () => {
    const { shift, type, words } = await open('09:00-12:00', { ages: [30, 17] });
    expect(words()).toContain('nobreakrequired');
    await type(1, '14:00');
    expect(write(shift)).toBe('09:00-11:15, 11:45-14:00 Y');
    expect(words()).toContain('paidbreakinfominor');
    await type(2, '0100');
    expect(words()).toContain('legalbreak');
  });
});
