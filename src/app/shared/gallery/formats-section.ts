import { Component } from '@angular/core';
import { formatDate, formatPeriod } from '#core/common/dates/date-texts';
import { formatEuros, formatNumber } from '#core/common/values/number-texts';
import { Specimen } from '#design-system/gallery/specimen';
import { DurationPipe } from '../formats/duration-pipe';
import { formatNameList } from '../formats/name-list';
import { TimePipe, TimeRangePipe } from '../formats/time-pipe';

const from = '2026-12-24';
const to = '2026-12-26';

const forms: readonly (readonly [name: string, write: (language: string) => string])[] = [
  ['In a row or sentence', (language) => formatDate(from, 'short', language)],
  ['Heading', (language) => formatDate(from, 'long', language)],
  ['With its year', (language) => formatDate(from, 'd Mx yy', language)],
  ['Numeric', (language) => formatDate(from, 'numeric', language)],
  ['Period', (language) => formatPeriod(from, to, 'short', language)],
  ['Money', (language) => formatEuros(1234.5, language)],
  ['Number', (language) => formatNumber(1234.5, 1, language)],
  ['Names', (language) => formatNameList(['Ann', 'Ben', 'Cleo'], language)],
];

/** How each language writes what the pipes of the app write in the language on screen. */
@Component({
  selector: 'brx-formats-section',
  imports: [DurationPipe, Specimen, TimePipe, TimeRangePipe],
  template: `
    <bxs-specimen name="What the pipes write" stacked>
      <div class="wide" tabindex="0" role="region" aria-label="Formats">
        <table>
          <thead>
            <tr>
              <td></td>
              @for (language of languages; track language) {
                <th scope="col">{{ language }}</th>
              }
            </tr>
          </thead>
          <tbody>
            @for (row of rows; track row.name) {
              <tr>
                <th scope="row">{{ row.name }}</th>
                @for (text of row.texts; track $index) {
                  <td>{{ text }}</td>
                }
              </tr>
            }
          </tbody>
        </table>
      </div>
    </bxs-specimen>
    <bxs-specimen name="A time of day, and how long something takes">
      <span>{{ 510 | time }}</span>
      <span>{{ 510 | timeRange: 1020 }}</span>
      <span>{{ 30 | duration }}</span>
      <span>{{ 150 | duration }}</span>
    </bxs-specimen>
  `,
  styles: `
    .wide {
      overflow-x: auto;
    }

    table {
      border-spacing: var(--space-4) var(--space-2);
      text-align: start;
      white-space: nowrap;
    }

    th {
      font-weight: var(--weight-strong);
      color: var(--ink-soft);
      text-align: start;
    }
  `,
})
export class FormatsSection {
  protected readonly languages = ['en', 'nl', 'nl_NL', 'fr', 'de'];
  protected readonly rows = forms.map(([name, write]) => ({ name, texts: this.languages.map(write) }));
}
