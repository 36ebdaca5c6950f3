import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { HoursByDay } from './hours-by-day';

const day = (label: string, start: number) => ({ label, parts: [{ start, stop: 960 }] });

function open(...days: ReturnType<typeof day>[]) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const hours = TestBed.createComponent(HoursByDay).componentInstance;
  hours.writeValue(days);
  return hours;
}

it('changes one day alone, though two were alike for a moment', () => {
  const hours = open(day('Monday', 480), day('Tuesday', 540));
  hours['change'](0, day('', 540).parts);
  hours['change'](0, day('', 600).parts);
  expect(hours['days']()).toEqual([day('Monday', 600), day('Tuesday', 540)]);
});

it('gives each day its own hours back, unless the shared ones were changed', () => {
  const days = [day('Monday', 480), day('Tuesday', 540)];
  const hours = open(...days);
  hours['share'](true);
  expect(hours['days']()).toEqual([day('Monday', 480), day('Tuesday', 480)]);
  hours['share'](false);
  expect(hours['days']()).toEqual(days);

  hours['share'](true);
  hours['change'](0, day('', 600).parts);
  hours['share'](false);
  expect(hours['days']()).toEqual([day('Monday', 600), day('Tuesday', 600)]);
});
