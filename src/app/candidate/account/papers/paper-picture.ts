import { Component, computed, input, linkedSignal, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';

/** In place of the address of a picture that the server keeps to itself. */
const hiddenPicture = 'XXX';

/** One side of a card. A tap leads to a new picture. */
@Component({
  selector: 'brx-paper-picture',
  imports: [Icon, TranslatePipe],
  template: `
    <button type="button" (click)="replace.emit()">
      @if (shownUrl(); as address) {
        <img alt="" [src]="address" (error)="shownUrl.set('')" />
      } @else {
        <bxs-icon [name]="isThere() ? 'id-card' : 'camera'" />
      }
      <span>{{ label() | translate }}</span>
      <small>{{ state() | translate }}</small>
    </button>
  `,
  styleUrl: './paper-picture.scss',
})
export class PaperPicture {
  readonly label = input.required<string>();
  readonly url = input<string>();
  readonly isThere = input(false);
  readonly isNew = input(false);
  readonly replace = output();

  protected readonly shownUrl = linkedSignal(() => (this.url() === hiddenPicture ? '' : (this.url() ?? '')));
  protected readonly state = computed(() => {
    if (this.isNew()) return 'identity.picture.new';
    return this.isThere() ? 'identity.picture.stored' : 'identity.picture.missing';
  });
}
