import { Component, type Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { By } from '@angular/platform-browser';
import { provideTranslateService } from '@ngx-translate/core';
import { TimePicker } from '../date-pickers/time-picker';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { type LabelledHours, MultiTimeRangeComponent } from './multi-time-range-component';
import { TimeRangeComponent } from './time-range-component';
import { WeekDaySelectorComponent } from './week-day-selector-component';

@Component({
  imports: [ReactiveFormsModule, TimeRangeComponent],
  template: `<brx-time-range [config]="{ canHaveSameHours: false }" [formControl]="control" />`,
})
class RangeScreen {
  readonly control = new FormControl({ start: 540, stop: 1020 });
}

@Component({
  imports: [ReactiveFormsModule, WeekDaySelectorComponent],
  template: `<brx-week-day-selector [disabledDays]="['friday']" [formControl]="control" />`,
})
class DaysScreen {
  readonly control = new FormControl<readonly string[]>(['friday']);
}

@Component({
  selector: 'brx-week-screen',
  imports: [MultiTimeRangeComponent, ReactiveFormsModule],
  template: `<brx-multi-time-range
    [config]="{ translateLabel: false, wrongOrder: 'wrong order' }"
    [formControl]="control"
  />`,
})
class WeekScreen {
  readonly control = new FormControl<readonly LabelledHours[]>([]);
}

async function open<Screen>(type: Type<Screen>, prepare: (screen: Screen) => void = () => {}) {
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: BrxModalService, useValue: {} }],
  });
  const fixture = TestBed.createComponent(type);
  prepare(fixture.componentInstance);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  return {
    screen: fixture.componentInstance,
    times: () => [...element.querySelectorAll('brx-time-picker button')].map((button) => button.textContent?.trim()),
    async pick(place: number, time: string) {
      const picker = fixture.debugElement.queryAll(By.directive(TimePicker))[place];
      (picker.componentInstance as TimePicker).timeChange.emit(time);
      await fixture.whenStable();
    },
    async press(name: string) {
      const fields = [...element.querySelectorAll<HTMLElement>('button, input')];
      fields
        .find((field) => `${field.ariaLabel ?? field.getAttribute('aria-label')}${field.textContent}`.includes(name))!
        .click();
      await fixture.whenStable();
    },
    toggle: async () => {
      element.querySelector<HTMLElement>('[role=switch]')!.click();
      await fixture.whenStable();
    },
  };
}

it('a time range refuses to end when it starts', async () => {
  const { screen, pick, times } = await open(RangeScreen);
  await pick(1, '09:00');
  expect([screen.control.value, screen.control.dirty, times()]).toEqual([
    { start: 540, stop: 1020 },
    false,
    ['09:00', '17:00'],
  ]);
  await pick(0, '10:15');
  expect(screen.control.value).toEqual({ start: 615, stop: 1020 });
});

it('days of the week come in their order, without those that are closed', async () => {
  const { screen, press } = await open(DaysScreen);
  await press('Sunday');
  expect(screen.control.value).toEqual(['sunday']);
  await press('Monday');
  expect(screen.control.value).toEqual(['monday', 'sunday']);
  await press('Monday');
  expect(screen.control.value).toEqual(['sunday']);
});

describe('the hours of a week', () => {
  const morning = { start: 480, stop: 720 };
  const afternoon = { start: 780, stop: 1020 };
  const monday = { label: 'monday', parts: [morning] };
  const openWeek = (...hours: LabelledHours[]) => open(WeekScreen, ({ control }) => control.setValue(hours));

  it('are shared while they are the same', async () => {
    const { screen, times, press, toggle, pick } = await openWeek(monday, { label: 'tuesday', parts: [morning] });
    expect([times(), screen.control.dirty]).toEqual([['08:00', '12:00'], false]);
    await press('timeRange.add');
    const parts = [morning, { start: 720, stop: 780 }];
    expect(screen.control.value).toEqual([
      { label: 'monday', parts },
      { label: 'tuesday', parts },
    ]);
    await toggle();
    await pick(0, '07:00');
    expect(screen.control.value?.map(({ parts: [first] }) => first.start)).toEqual([420, 480]);
  });

  it('can begin when the old ones end, until their end is chosen, too', async () => {
    const { screen, pick } = await openWeek(monday);
    await pick(0, '12:00');
    await pick(1, '15:00');
    expect(screen.control.value?.[0].parts).toEqual([{ start: 720, stop: 900 }]);
  });

  it('never get longer than the day', async () => {
    const late = { start: 480, stop: 1410 };
    const { screen, press } = await openWeek({ ...monday, parts: [late] });
    await press('timeRange.add');
    expect(screen.control.value?.[0].parts).toEqual([late, { start: 1410, stop: 1425 }]);
    await expect(press('timeRange.add')).rejects.toThrow();
  });

  it.each([
    [[morning, afternoon], [morning]],
    [[morning], [morning, afternoon]],
  ])('stay apart when one day has more of them', async (first, second) => {
    const hours = [
      { ...monday, parts: first },
      { label: 'tuesday', parts: second },
    ];
    const { screen, times } = await openWeek(...hours);
    expect([screen.control.value, times().length]).toEqual([hours, 6]);
  });

  it('reach the form for a day that came without any', async () => {
    const { screen } = await openWeek({ label: 'monday', parts: [] });
    const parts = [{ start: 540, stop: 1020 }];
    expect(screen.control.value).toEqual([{ label: 'monday', parts }]);
    screen.control.setValue([monday, { label: 'sunday', parts: [] }]);
    expect(screen.control.value).toEqual([
      { label: 'monday', parts },
      { label: 'sunday', parts },
    ]);
  });
});
