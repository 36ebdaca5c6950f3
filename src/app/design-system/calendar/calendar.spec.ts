import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Calendar } from './calendar';
import type { CalendarTap } from './calendar';

const march = (day: number) => new Date(2026, 2, day);

@Component({
  selector: 'bxs-test-screen',
  imports: [Calendar],
  template: `<bxs-calendar
    [(days)]="days"
    [(page)]="page"
    [min]="min"
    [most]="2"
    [canPick]="isNoSunday"
    (dayTap)="taps.push($event)"
  />`,
})
class TestScreen {
  readonly days = signal([march(13)]);
  readonly page = signal<Date | null>(null);
  readonly min = new Date(2026, 2, 10, 15, 30);
  readonly taps: CalendarTap[] = [];
  readonly isNoSunday = (day: Date) => day.getDay() !== 0;
}

describe('Calendar', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideTranslateService({ lang: 'en_BE' })] }));

  function open() {
    const fixture = TestBed.createComponent(TestScreen);
    fixture.detectChanges();
    const element = fixture.nativeElement as HTMLElement;
    const day = (name: string) => element.querySelector<HTMLButtonElement>(`td [aria-label^="${name}"]`)!;
    const tap = (name: string) => {
      day(name).click();
      fixture.detectChanges();
    };
    return { screen: fixture.componentInstance, fixture, element, day, tap };
  }

  it('refuses days before the first, days that the screen refuses, and more days than allowed', () => {
    const { screen, day, tap } = open();
    ['Monday 9 March', 'Sunday 15 March', 'Tuesday 10 March', 'Saturday 14 March'].forEach(tap);
    expect(screen.days()).toEqual([march(10), march(13)]);
    expect(screen.taps).toEqual([{ date: march(10), selected: false }]);
    expect(day('Saturday 14 March').getAttribute('aria-disabled')).toBe('true');

    tap('Friday 13 March');
    tap('Saturday 14 March');
    expect(screen.days()).toEqual([march(10), march(14)]);
    expect(screen.taps.at(-2)).toEqual({ date: march(13), selected: true });
  });

  it('opens where a day can be chosen, though the one that is bound has passed', () => {
    const fixture = TestBed.createComponent(Calendar);
    fixture.componentRef.setInput('day', new Date(2025, 2, 1));
    fixture.componentRef.setInput('min', march(10));
    fixture.detectChanges();
    expect((fixture.nativeElement as HTMLElement).querySelector('.title')!.textContent).toBe('March 2026');
  });

  it('goes over the end of the month by key and tells the new page', async () => {
    const { screen, fixture, element, day } = open();
    const press = async (key: string) => {
      element.querySelector('td [tabindex="0"]')!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
      await fixture.whenStable();
    };
    document.body.append(element);
    for (const key of ['PageDown', 'ArrowUp', 'ArrowUp', 'End', 'ArrowRight']) await press(key);
    expect(document.activeElement).toBe(day('Monday 6 April'));
    expect(screen.page()).toEqual(new Date(2026, 3, 1));
    await press('PageUp');
    expect(document.activeElement).toBe(day('Tuesday 10 March'));
  });
});
