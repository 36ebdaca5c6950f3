import { Component, signal } from '@angular/core';
import { Button } from '../button/button';
import { TbxButton } from '../button/tbx-button';
import { Icon } from '../icon/icon';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-buttons-section',
  imports: [Button, Icon, Specimen, TbxButton],
  template: `
    @for (shape of shapes; track shape) {
      <bxs-specimen [name]="shape || 'filled'">
        @for (colour of colours; track colour) {
          <bxs-button [class]="colour + ' ' + shape">{{ colour }}</bxs-button>
        }
        <bxs-button [class]="shape" disabled>disabled</bxs-button>
        <bxs-button [class]="shape" loading>loading</bxs-button>
      </bxs-specimen>
    }
    <bxs-specimen name="Sizes">
      <bxs-button class="thin">thin</bxs-button>
      <bxs-button class="small">small</bxs-button>
      <bxs-button class="rounded secondary"><bxs-icon name="plus" />rounded</bxs-button>
      <bxs-button class="secondary outline icon-only" aria-label="Less" (click)="count.set(count() - 1)">
        <bxs-icon name="minus" />
      </bxs-button>
      <output>{{ count() }}</output>
      <bxs-button class="icon-only" aria-label="More" (click)="count.set(count() + 1)"
        ><bxs-icon name="plus"
      /></bxs-button>
      <bxs-button class="icon-only rounded secondary" aria-label="Search"
        ><bxs-icon name="magnifying-glass"
      /></bxs-button>
    </bxs-specimen>
    <bxs-specimen name="With a count">
      <bxs-button [badge]="12">Invite</bxs-button>
      <bxs-button class="secondary" [badge]="0">Chosen</bxs-button>
      <bxs-button class="outline" [badge]="3">Filters</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Full width, long words" stacked>
      <bxs-button expand="block"
        >Arbeitsunfähigkeitsbescheinigung und Sozialversicherungsnummer jetzt hochladen</bxs-button
      >
      <bxs-button class="secondary outline" expand="block">Später erinnern</bxs-button>
      <bxs-button class="text-only" expand="block">Nicht mehr anzeigen</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Button of the group kit">
      <tbx-button class="button-outline" type="button" (pointerdown)="isMoving.set(!isMoving())">
        <bxs-icon name="location-dot" />{{ isMoving() ? 'Stop moving' : 'Move the marker' }}
      </tbx-button>
    </bxs-specimen>
  `,
})
export class ButtonsSection {
  readonly shapes = ['', 'outline', 'text-only'];
  readonly colours = ['primary', 'secondary', 'success', 'danger'];
  readonly count = signal(2);
  readonly isMoving = signal(false);
}
