import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '../../design-system/icon/icon';

/** Makes somebody a favourite, or none any more. The screen turns the heart once the server has agreed. */
@Component({
  selector: 'brx-favorite-heart',
  imports: [Icon, TranslatePipe],
  template: `
    <button type="button" [disabled]="busy()" (click)="favoriteChange.emit(!favorite())">
      <bxs-icon name="heart" [weight]="favorite() ? 'solid' : 'regular'" />
      {{ (favorite() ? 'feedback.removefavorite' : 'feedback.addfavorite') | translate: { name: name() } }}
    </button>
  `,
  styles: `
    button {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      min-height: var(--touch);
      padding: 0;
      font: inherit;
      color: var(--ink);
      text-align: left;
      cursor: pointer;
      background: none;
      border: 0;
    }

    bxs-icon {
      font-size: var(--text-xl);
      color: var(--ink-soft);

      &.fa-solid {
        color: var(--brand);
      }
    }
  `,
})
export class FavoriteHeart {
  readonly name = input.required<string>();
  readonly favorite = input(false, { transform: booleanAttribute });
  readonly busy = input(false, { transform: booleanAttribute });
  readonly favoriteChange = output<boolean>();
}
