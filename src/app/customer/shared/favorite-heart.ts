import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { HeartButton } from '#shared/people/heart-button';

/** Makes somebody a favourite, or none any more. The screen turns the heart once the server has agreed. */
@Component({
  selector: 'brx-favorite-heart',
  imports: [HeartButton, TranslatePipe],
  template: `
    <brx-heart-button [on]="favorite()" [busy]="busy()" (pressed)="favoriteChange.emit(!favorite())">
      {{ (favorite() ? 'feedback.removefavorite' : 'feedback.addfavorite') | translate: { name: name() } }}
    </brx-heart-button>
  `,
})
export class FavoriteHeart {
  readonly name = input.required<string>();
  readonly favorite = input(false, { transform: booleanAttribute });
  readonly busy = input(false, { transform: booleanAttribute });
  readonly favoriteChange = output<boolean>();
}
