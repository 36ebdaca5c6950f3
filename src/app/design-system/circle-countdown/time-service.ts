import { Injectable } from '@angular/core';

/** The clock, so that a test can set it. */
@Injectable()
export class TimeService {
  today(): Date {
    return new Date();
  }
}
