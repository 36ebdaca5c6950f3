import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { AppointmentService } from './appointment-service';
import { InterviewController } from './interview-controller';

describe('InterviewController', () => {
  it.each([
    { slots: [], jobStart: undefined, expected: false },
    { slots: [{ id: 1, at: '2026-03-05', start: 840 }], jobStart: undefined, expected: true },
    { slots: [{ id: 1, at: '2026-03-05', start: 840 }], jobStart: new Date(2026, 2, 5, 16, 0), expected: false },
    { slots: [{ id: 1, at: '2026-03-05', start: 840 }], jobStart: new Date(2026, 2, 5, 16, 1), expected: true },
  ])(
    'asks for an interview first only when it fits before the job: $expected',
    async ({ slots, jobStart, expected }) => {
      const openSlots = slots.length ? slots : undefined;
      const useValue = { getOpenSlots: () => Promise.resolve({ status: 'OK', openSlots }) };
      TestBed.configureTestingModule({
        providers: [provideHttpClient(), provideTranslateService(), { provide: AppointmentService, useValue }],
      });
      expect(await TestBed.inject(InterviewController).mustMakeAppointmentFirst(7, jobStart)).toBe(expected);
    },
  );
});
