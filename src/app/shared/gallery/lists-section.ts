import { Component, CUSTOM_ELEMENTS_SCHEMA, inject, signal } from '@angular/core';
import { defineCustomElement as defineDatetime } from '@ionic/core/components/ion-datetime.js';
import { Button } from '#design-system/button/button';
import { Pill } from '#design-system/pill/pill';
import { Specimen } from '#design-system/gallery/specimen';
import { DatetimeBetterUxDirective } from '../forms/date-pickers/datetime-better-ux-directive';
import { DatetimeTranslationDirective } from '../forms/date-pickers/datetime-translation-directive';
import { BrxSelectorService } from '../dialogs/selector/brx-selector-service';
import type { SelectorItem, SelectorOptions } from '../dialogs/selector/selector-types';
import { TodoComponent } from '../frame/todo/todo';

const functions: readonly SelectorItem[] = [
  { header: true, name: 'Hospitality' },
  { id: 1, name: 'Barista', note: '12 people' },
  { id: 2, name: 'Waiter', note: '40 people' },
  { id: 3, name: 'Kitchen help', note: '8 people' },
  { header: true, name: 'Retail' },
  { id: 4, name: 'Sales assistant' },
  { id: 5, name: 'Shelf stacker' },
];
const countries: readonly SelectorItem[] = [
  { id: 'BE', value: 'BE', code: 'BE', name: 'Belgium' },
  { id: 'FR', value: 'FR', code: 'FR', name: 'France' },
  { id: 'DE', value: 'DE', code: 'DE', name: 'Germany' },
  { id: 'NL', value: 'NL', code: 'NL', name: 'Netherlands' },
];

// Ionic's own wrapper would bring the forms into the first file, which the shipped app fetches later.
defineDatetime();

@Component({
  selector: 'brx-lists-section',
  imports: [Button, DatetimeBetterUxDirective, DatetimeTranslationDirective, Pill, Specimen, TodoComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <bxs-specimen name="Choose from a list" stacked>
      <bxs-button class="outline" (click)="choose({ showSearch: true })">Function</bxs-button>
      <bxs-button class="outline" (click)="choose({ closeOnClick: false, disabledOptions, footer })">
        Function, confirmed
      </bxs-button>
      <bxs-button class="outline" (click)="choose({ multiSelect: true })">Several functions</bxs-button>
      <bxs-button class="outline" (click)="chooseCountry()">Country</bxs-button>
      <output>{{ choice() }}</output>
    </bxs-specimen>
    <bxs-specimen name="Things to do" stacked>
      <div class="card">
        <brx-todo id="1" icon="clock" title="Clock out" text="Barista at Koffie & Co" (buttonClick)="tap('Clock out')">
          <strong end>03:42:10</strong>
        </brx-todo>
        <brx-todo id="2" icon="handshake" tone="success" title="New offer" text="Sat 14 March, 10:00 to 18:00">
          <bxs-pill end color="tea-green">96 € net</bxs-pill>
        </brx-todo>
        <brx-todo id="3" icon="star" tone="accent" (buttonClick)="tap('Feedback')">
          <span title>How was your day?</span>
          <span>Brasserie Zon waits for your opinion</span>
        </brx-todo>
      </div>
    </bxs-specimen>
    <bxs-specimen name="Day">
      <ion-datetime datetime-better-ux datetime-translation presentation="date" show-default-buttons />
    </bxs-specimen>
  `,
  styles: `
    ion-datetime {
      border-radius: var(--radius-m);
    }

    .card {
      overflow: hidden;
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }
  `,
})
export class ListsSection {
  private readonly selector = inject(BrxSelectorService);
  readonly choice = signal('');
  readonly disabledOptions = [{ id: 3, reason: 'Needs a hygiene certificate' }];
  readonly footer = { title: 'Not in the list?', descr: 'Tell us whom you need.', buttonText: 'Add a function' };

  async choose(options: SelectorOptions): Promise<void> {
    const { choice, role } = await this.selector.open('Which function?', functions, 2, options);
    this.tap([choice ?? []].flat().map(({ name }) => name).join(', ') || (role ?? 'Nothing')); // prettier-ignore
  }

  async chooseCountry(): Promise<void> {
    const { choice } = await this.selector.open('Where do you live?', countries, 'BE', { countries: true });
    this.tap(choice?.name ?? 'Nothing');
  }

  tap(name: string): void {
    this.choice.set(name);
  }
}
