import { Component, signal } from '@angular/core';
import { Alert } from '../alert/alert';
import { CountryFlag } from '../country-flag/country-flag';
import { FeedbackCard } from '../feedback-card/feedback-card';
import { LocationCard } from '../location-card/location-card';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-messages-section',
  imports: [Alert, CountryFlag, FeedbackCard, LocationCard, Specimen],
  template: `
    <bxs-specimen name="Alert" stacked>
      <bxs-alert title="Check your mail">We sent a link to emma&#64;example.com. It works for one hour.</bxs-alert>
      <bxs-alert type="info" title="Good to know">Your hours are confirmed every Monday before noon.</bxs-alert>
      <bxs-alert type="warning" customIcon="fa-hourglass-half" title="2 steps left before you can work">
        Identity card and bank account
      </bxs-alert>
      <bxs-alert type="danger">The shift ends before it starts.</bxs-alert>
      <bxs-alert
        type="warning"
        title="Höchstarbeitszeitüberschreitungsbenachrichtigung"
        style="--alert-border-top: 4px solid var(--danger)"
        >With an edge of its own</bxs-alert
      >
    </bxs-specimen>
    <bxs-specimen name="Feedback card" stacked>
      <tbx-feedback-card [config]="{ type: 'error', text: 'We can’t find this street.' }" />
      <tbx-feedback-card [config]="{ type: 'warning', text: 'This address has no house number.' }" />
      <tbx-feedback-card [config]="{ type: 'info', text: 'Drag the pin to the entrance.' }" />
    </bxs-specimen>
    <bxs-specimen name="Location card" stacked>
      @for (place of places; track place.description) {
        <bxs-location-card
          class="selectable"
          role="button"
          tabindex="0"
          [attr.aria-pressed]="place.description === chosen()"
          [location]="{
            description: place.description,
            addressLines: place.lines,
            selected: place.description === chosen(),
          }"
          (click)="chosen.set(place.description)"
          (keydown.enter)="chosen.set(place.description)"
        >
          {{ place.note }}
        </bxs-location-card>
      }
    </bxs-specimen>
    <bxs-specimen name="Country flag: emoji and picture">
      @for (code of countries; track code) {
        <bxs-country-flag source="emoji" [code]="code" />
        <bxs-country-flag source="image" [code]="code" />
      }
    </bxs-specimen>
  `,
})
export class MessagesSection {
  readonly chosen = signal('Kitchen');
  readonly places = [
    { description: 'Kitchen', lines: ['Korenmarkt 12', '9000 Ghent'], note: '4 km' },
    { description: 'Warehouse', lines: ['Industriepark-Noord 28, gate 3', '9100 Sint-Niklaas'], note: '' },
  ];
  readonly countries = ['BE', 'FR', 'NL', 'DE', 'LU', 'PL', 'PT', 'UA', 'MA'];
}
