import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { MultiTimeRangeComponent } from './multi-time-range-component';

it('gives every day the hours of the first while they are the same', () => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const hours = TestBed.createComponent(MultiTimeRangeComponent).componentInstance;
  const day = (label: string, start: number) => ({ label, parts: [{ start, stop: 960 }] });
  hours.writeValue([day('Monday', 480), day('Tuesday', 540)]);
  hours.writeValue([day('Monday', 600), day('Tuesday', 540)]);
  hours['share'](true);
  expect(hours.getFormValue()).toEqual([day('Monday', 600), day('Tuesday', 600)]);
  hours['share'](false);
  expect(hours.getFormValue()).toEqual([day('Monday', 600), day('Tuesday', 540)]);
});
