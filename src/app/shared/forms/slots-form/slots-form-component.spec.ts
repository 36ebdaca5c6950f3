import { Component, viewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { provideTranslateService } from '@ngx-translate/core';
import type { TimeSlot } from '#domain/time-slots/time-slot';
import { placeOverMidnight } from './slot-texts';
import { SlotsFormComponent } from './slots-form-component';

@Component({
  imports: [ReactiveFormsModule, SlotsFormComponent],
  template: `<brx-slots-form
    [formControl]="day"
    (slotHasError)="news.push($event)"
    (totalHours)="news.push($event)"
    (slotChanged)="news.push('changed')"
  />`,
})
class Screen {
  readonly day = new FormControl<readonly TimeSlot[]>([]);
  readonly news: unknown[] = [];
  readonly form = viewChild.required(SlotsFormComponent);
}

async function open(slots: readonly (readonly [from: number, to: number, pause?: number])[]) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const fixture = TestBed.createComponent(Screen);
  const { day, news } = fixture.componentInstance;
  day.setValue(slots.map(([from, to, pause = 0]) => ({ from, to, break: pause })));
  fixture.detectChanges();
  const element = fixture.nativeElement as HTMLElement;
  const settle = async () => {
    vi.advanceTimersByTime(300);
    fixture.detectChanges();
  };
  await settle();
  return {
    day,
    news,
    form: fixture.componentInstance.form(),
    settle,
    texts: () => element.textContent,
    fields: () => [...element.querySelectorAll('input')],
    press: (testId: string) => {
      element.querySelector<HTMLElement>(`[data-testid=${testId}] button`)!.click();
      fixture.detectChanges();
    },
    type: (field: HTMLInputElement, text: string) => {
      field.value = text;
      field.dispatchEvent(new Event('input'));
    },
  };
}

describe('the slots of a day', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it.each([
    { name: 'a night', slots: [[1320, 120]], given: [[1320, 1560]], total: 240 },
    {
      name: 'what follows a night',
      slots: [
        [1320, 120],
        [180, 300],
      ],
      given: [
        [1320, 1560],
        [1620, 1740],
      ],
      total: 360,
    },
    {
      name: 'a start before the last stop',
      slots: [
        [480, 720],
        [600, 660],
      ],
      given: [
        [480, 720],
        [2040, 2100],
      ],
      total: 300,
    },
    {
      name: 'work past noon after a night',
      slots: [
        [1200, 1380],
        [60, 780],
      ],
      given: [
        [1200, 1380],
        [1500, 2220],
      ],
      total: 900,
      problem: 'slotPassesNoonAfterMidnight',
    },
    { name: 'nothing yet', slots: [], given: [[0, 0]], total: 0, problem: 'slotWithSameStartAndEnd' },
  ] as const)('places $name', async ({ slots, given, total, ...rest }) => {
    const { day, news, texts } = await open(slots);
    const problem = 'problem' in rest ? rest.problem : undefined;
    expect(day.value).toEqual(given.map(([from, to]) => ({ from, to, break: 0 })));
    expect(news).toEqual([!!problem, total]);
    expect(/shiftsForm\.(slot[A-Z]\w+)/.exec(texts() ?? '')?.[1]).toBe(problem);
  });

  it.each([
    { begun: 'late', from: 30, day: 1 },
    { begun: 'in time', from: 1320, day: 0 },
    { begun: 'before the evening', from: 1080, day: 0 },
  ])('places a planned night that was begun $begun', ({ from, day }) => {
    const [night] = placeOverMidnight([{ from, to: 360, break: 0 }], 1800);
    expect(night).toMatchObject({ from: from + day * 1440, to: 1800 });
  });

  it('marks a break that leaves nothing to work, and takes nothing while it stands there', async () => {
    const { texts, news } = await open([[480, 720, 240]]);
    expect(texts()).toContain('breakTooLong');
    expect(news).toEqual([true, 0]);
  });

  it('adds a slot an hour after the last one, and deletes one', async () => {
    const { press, fields, settle, day, news, texts } = await open([[1200, 1410]]);
    press('slotFormAddButton');
    expect(fields().map(({ value }) => value)).toEqual(['20:00', '23:30', '00:00', '00:30', '02:30', '00:00']);
    await settle();
    expect(day.value?.[1]).toMatchObject({ from: 1470, to: 1590 });
    expect(texts()).toContain('nextDay');
    expect(news).not.toContain('changed');
    press('slotFormDeleteButton');
    await settle();
    expect(day.value).toEqual([{ from: 30, to: 150, break: 0 }]);
    expect(news).toContain('changed');
  });

  it('is invalid and silent while a time is incomplete, and can be asked to hurry', async () => {
    const { type, fields, day, news, settle, form } = await open([[480, 720]]);
    news.length = 0;
    type(fields()[1], '');
    await settle();
    expect([day.valid, day.value?.[0].to, news]).toEqual([false, 720, ['changed']]);
    type(fields()[1], '13:00');
    form.process();
    expect([day.valid, day.value?.[0].to]).toEqual([true, 780]);
  });
});
