import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Icon } from '#design-system/icon/icon';

/** The top of a home: who is logged in, with the way to the account, and the bell. */
@Component({
  selector: 'brx-home-greeting',
  imports: [Avatar, Icon, TranslatePipe],
  template: `
    <h1>
      <button type="button" class="person" [disabled]="!hasAccount()" (click)="accountClicked.emit()">
        <bxs-avatar size="size48" [src]="picture()" />
        <span>
          <small>{{ 'tk.general.hello' | translate }},</small>
          <strong>
            {{ name() }}
            @if (hasAccount()) {
              <bxs-icon name="chevron-right" />
            }
          </strong>
        </span>
      </button>
    </h1>
    @if (hasBell()) {
      <button
        type="button"
        id="btnNotification"
        class="bell"
        [class.news]="unseen()"
        [attr.aria-label]="'home.notifications' | translate: { count: unseen() }"
        (click)="bellClicked.emit()"
      >
        <bxs-icon name="bell" />
      </button>
    }
  `,
  styleUrl: './home-greeting.scss',
})
export class HomeGreeting {
  readonly picture = input<string>();
  readonly name = input('');
  readonly hasAccount = input(true, { transform: booleanAttribute });
  readonly hasBell = input(true, { transform: booleanAttribute });
  readonly unseen = input(0);
  readonly accountClicked = output();
  readonly bellClicked = output();
}
