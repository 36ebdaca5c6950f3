import { Component, signal } from '@angular/core';
import { Avatar } from '../avatar/avatar';
import { Change } from '../change/change';
import { Icon } from '../icon/icon';
import { Label } from '../label/label';
import { Pill } from '../pill/pill';
import { Row } from '../row/row';
import { SwipeRow } from '../row/swipe-row';
import { Segments } from '../segments/segments';
import { emma, noah } from './demo-people';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-rows-section',
  imports: [Avatar, Change, Icon, Label, Pill, Row, Segments, Specimen, SwipeRow],
  template: `
    <bxs-specimen name="Rows: class rows around them" stacked>
      <div class="rows">
        <bxs-row name="Emma Peeters" (open)="opened.set('Emma')">
          <bxs-avatar start [src]="emma" />
          Student · 12 jobs in hospitality
          <bxs-label icon="circle-check" status="success">Accepted</bxs-label>
          <button end type="button" (click)="opened.set('the price')">€182.04</button>
        </bxs-row>
        <bxs-row name="Geschirrspüler und Küchenhilfe in der Gemeinschaftsverpflegung" (open)="opened.set('Noah')">
          <bxs-avatar start [src]="noah" />
          <bxs-label icon="stopwatch">06:30 – 11:00</bxs-label>
          <bxs-label icon="location-dot">Frankfurt am Main · 2,4 km</bxs-label>
          <bxs-pill end small color="extra-warning">Angebot verschickt</bxs-pill>
        </bxs-row>
        <bxs-row name="Invoices" (open)="opened.set('invoices')"><bxs-icon start name="file-lines" /></bxs-row>
        <bxs-row disabled name="Not yours to open">Ask the manager of your team</bxs-row>
        <bxs-row still name="Nothing behind it">It only tells</bxs-row>
      </div>
      <output>Opened: {{ opened() }}</output>
    </bxs-specimen>
    <bxs-specimen name="Actions behind a row, for those who swipe" stacked>
      <div class="rows">
        <bxs-swipe-row
          [start]="{ id: 'removed', text: 'Remove', icon: 'trash', isDanger: true }"
          [end]="{ id: 'asked', text: 'Chat', icon: 'comment' }"
          (chosen)="opened.set($event)"
        >
          <bxs-row name="Emma Peeters" (open)="opened.set('Emma')"><bxs-avatar start [src]="emma" /></bxs-row>
        </bxs-swipe-row>
      </div>
    </bxs-specimen>
    <bxs-specimen name="Old and new" stacked>
      <div class="rows">
        <bxs-change label="Date" now="Friday 13 March" />
        <bxs-change label="Arbeitszeit" before="17:00 – 22:30" now="17:00 – 23:30">00:30 Pause</bxs-change>
        <bxs-change strong label="Worked" now="18:00 – 00:30">incl. 00:30 break · 6h00 in total</bxs-change>
      </div>
    </bxs-specimen>
    <bxs-specimen name="What folds: details" stacked>
      <div class="rows">
        <details>
          <summary>
            <span>Shifts <em>2</em></span>
          </summary>
          <p>Friday 13 and Saturday 14 March</p>
        </details>
        <details open>
          <summary>Aufwandsentschädigungen und Fahrtkostenzuschüsse</summary>
          <p>Taxi</p>
        </details>
      </div>
    </bxs-specimen>
    <bxs-specimen name="Parts of a page: [(chosen)]" stacked>
      <bxs-segments label="Parts of a profile" [segments]="parts" [(chosen)]="part" />
      <output>Shown: {{ part() }}</output>
    </bxs-specimen>
  `,
  styleUrl: './columns.scss',
  styles: `
    bxs-change {
      padding: var(--space-3) var(--space-4);
    }
  `,
})
export class RowsSection {
  readonly emma = emma;
  readonly noah = noah;
  readonly opened = signal('');
  readonly part = signal('bio');
  readonly parts = [
    { id: 'bio', text: 'Bio' },
    { id: 'experience', text: 'Berufserfahrung', count: 12 },
    { id: 'references', text: 'References', disabled: true },
    { id: 'skills', text: 'Fähigkeiten' },
    { id: 'preferences', text: 'Arbeitspräferenzen' },
  ];
}
