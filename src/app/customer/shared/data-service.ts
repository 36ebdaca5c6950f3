import { Injectable } from '@angular/core';
import { ReplaySubject } from 'rxjs';

interface ShiftDate {
  readonly tab?: number;
  readonly date: unknown;
  readonly called: boolean;
}

/** Tells the shift calendar, also one that opens later, which date to show. */
@Injectable({ providedIn: 'root' })
export class DataService {
  private readonly dates = new ReplaySubject<ShiftDate>(1);
  readonly myData = this.dates.asObservable();

  activeTab(tab: number, date: unknown, called: boolean): void {
    this.dates.next({ tab, date, called });
  }

  /** Changes the date only. `activeTab` would make the shell call this again. */
  sendParams(date: unknown, called: boolean): void {
    this.dates.next({ date, called });
  }
}
