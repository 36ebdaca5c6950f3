import { Component, computed, inject, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { addDays, isSameDay, startOfToday } from 'date-fns';
import { Button } from '#design-system/button/button';
import type { CalendarMark } from '#design-system/calendar/calendar';
import { emma } from '#design-system/gallery/demo-people';
import { Specimen } from '#design-system/gallery/specimen';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { PdfModal } from '../documents/pdf-modal';
import { ChooseDays } from '../forms/days/choose-days';
import { BarcodeService } from '../phone/barcode-service';
import { InvoiceBreakdown } from '../money/invoice/invoice-breakdown';
import type { LoggedCheckIn } from '../work/check-ins/check-in-groups';
import { CheckInHistory } from '../work/check-ins/check-in-history';
import { Days } from '../work/days/days';
import { JobCard, type JobCardFacts } from '../work/job-card/job-card';
import { demoPdf } from './demo-pdf';

const today = startOfToday();

@Component({
  selector: 'brx-days-section',
  imports: [ReactiveFormsModule, ChooseDays, Button, CheckInHistory, Days, InvoiceBreakdown, JobCard, Specimen],
  template: `
    <bxs-specimen name="Days: a week, and what the chosen day holds" stacked>
      <brx-days
        [(day)]="day"
        [marks]="marks"
        [isEmpty]="!jobs().length"
        [failed]="state() === 'failed'"
        [loading]="state() === 'loading'"
        (retry)="state.set('ready')"
      >
        @for (job of jobs(); track job.name) {
          <brx-job-card class="rows" [job]="job" (open)="opened.set(job.name)">
            @if ($first) {
              <bxs-button (click)="opened.set('hours')">Confirm hours</bxs-button>
            }
          </brx-job-card>
        }
        <bxs-button empty class="outline" (click)="opened.set('search')">Look for work</bxs-button>
      </brx-days>
      <output>Opened: {{ opened() }}</output>
      <div>
        <bxs-button class="outline small" (click)="state.set('loading')">Load</bxs-button>
        <bxs-button class="outline small" (click)="state.set('failed')">Fail</bxs-button>
      </div>
    </bxs-specimen>
    <bxs-specimen name="Job cards: one box for several, disabled, nothing behind" stacked>
      <div class="rows">
        <brx-job-card disabled [job]="all[1]" />
        <brx-job-card still [job]="{ name: 'Host', company: 'Hotel Rheinblick' }" />
      </div>
    </bxs-specimen>
    <bxs-specimen name="A document to read, save and share">
      <bxs-button class="outline" (click)="read(false)">Read it</bxs-button>
      <bxs-button class="outline" (click)="read(true)">Fail once</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="What was registered, and nothing yet" stacked>
      <brx-checkin-history [checkins]="checkins" [start]="480" />
      <brx-checkin-history [checkins]="[]" [start]="480" />
    </bxs-specimen>
    <bxs-specimen name="The invoice of a timesheet" stacked>
      <brx-dumb-invoice-breakdown [invoice]="invoice" />
    </bxs-specimen>
    <bxs-specimen name="The days of a job, and the same disabled" stacked>
      <brx-choose-days [min]="today" [most]="3" [formControl]="jobDays" />
      <brx-choose-days [min]="today" [formControl]="fixedDays" />
    </bxs-specimen>
    <bxs-specimen name="Scanner">
      <bxs-button class="outline" (click)="scan()">Scan a code</bxs-button>
      <output>{{ code() }}</output>
    </bxs-specimen>
  `,
  styleUrl: '../../design-system/gallery/columns.scss',
})
export class DaysSection {
  private readonly modals = inject(BrxModalService);
  private readonly scanner = inject(BarcodeService);

  readonly today = today;
  readonly jobDays = new FormControl<readonly Date[]>([today]);
  readonly fixedDays = new FormControl<readonly Date[]>({ value: [today], disabled: true });
  readonly day = signal(today);
  readonly state = signal<'ready' | 'loading' | 'failed'>('ready');
  readonly opened = signal('');
  readonly code = signal('');
  readonly marks: readonly CalendarMark[] = [
    { date: today, color: 'var(--success)', label: 'work' },
    { date: addDays(today, 1), shape: 'ring', color: 'var(--warning)', label: 'offer' },
    { date: addDays(today, 2), shape: 'bar', color: 'var(--danger)', label: 'cancelled' },
  ];
  readonly checkins: readonly LoggedCheckIn[] = [
    { type: 'I', time: 460, companyunit: 1, companyunitname: 'Brasserie Zon', teamname: 'Terrasse' },
    { type: 'B', time: 600, companyunit: 1 },
    { type: 'I', time: 630, companyunit: 1 },
    { type: 'O', time: 1020, companyunit: 1 },
  ];
  readonly invoice = {
    feeBreakDown: {
      workedHours: { amount: 6, total: 168 },
      bonus: { amount: 1, total: 10 },
      expenses: { amount: 1, total: 0 },
      credit: { amount: 1, total: -20 },
    },
  };
  readonly all: readonly JobCardFacts[] = [
    {
      name: 'Waiter',
      company: 'Brasserie Zon',
      picture: emma,
      hours: '17:00 – 23:30',
      place: 'Leuven · 1.2 km',
      isInstant: true,
      pay: { amount: 79.32, what: 'net' },
      state: { text: 'Accepted', icon: 'circle-check', status: 'success' },
    },
    {
      name: 'Küchenhilfe in der Gemeinschaftsverpflegung',
      company: 'Hotel Rheinblick',
      picture: '',
      day: '13.03. – 15.03.',
      hours: 'Verschiedene Zeiten',
      place: 'Köln · 2,4 km',
      pay: { amount: 13.9, perHour: true, what: 'Stundenlohn, ohne Zuschläge' },
    },
  ];
  readonly jobs = computed(() => (isSameDay(this.day(), today) ? this.all : []));

  read(hasToFail: boolean): void {
    let fails = hasToFail;
    const load = () => {
      if (!fails) return Promise.resolve(new Blob([demoPdf], { type: 'application/pdf' }));
      fails = false;
      return Promise.reject(new Error('offline'));
    };
    void this.modals.openModal(PdfModal, { heading: 'Your contract', fileName: 'Contract 3/2026', load });
  }

  async scan(): Promise<void> {
    this.code.set(`Read: ${(await this.scanner.scan()) ?? 'nothing'}`);
  }
}
