import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { NamesPage } from './names-page';

/** Names that the company gives itself. A tap changes one, the bin takes it away. */
@Component({
  selector: 'brx-names',
  imports: [Button, Icon, Row, ScreenFrame, TranslatePipe, VectorAnimation],
  template: `
    <brx-screen [page]="page()" [heading]="page().texts.title | translate">
      @if (page().shown().length) {
        <div class="rows">
          @for (entry of page().shown(); track entry.id) {
            <bxs-row [name]="entry.name" (open)="page().open(entry.id)">
              @if (entry.fact) {
                <span>{{ entry.fact }}</span>
              }
              <bxs-button
                end
                class="text-only icon-only danger"
                [aria-label]="'named.remove' | translate: { name: entry.name }"
                (click)="page().remove(entry.id)"
              >
                <bxs-icon name="trash" />
              </bxs-button>
            </bxs-row>
          }
        </div>
      } @else {
        <section class="card message">
          <bxs-animation [options]="emptyView" />
          <h2>{{ page().texts.emptyTitle | translate }}</h2>
          <p>{{ page().texts.emptyText | translate }}</p>
        </section>
      }
      <bxs-button class="add" (click)="page().open()">
        <bxs-icon name="plus" /> {{ page().texts.add | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    :host {
      display: contents;
    }

    bxs-animation {
      width: 180px;
    }
  `,
})
export class Names {
  /** The page itself: `[page]="this"`. */
  readonly page = input.required<NamesPage>();
  protected readonly emptyView = animationOptions('emptyView');
}
