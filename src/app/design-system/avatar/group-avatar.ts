import { Component, input } from '@angular/core';
import { defaultAvatar, defaultCustomerPicture } from '#core/common/app/default-pictures';
import { Avatar } from './avatar';

export interface GroupAvatarPerson {
  readonly id: number;
  readonly type: 'candidate' | 'customer';
  readonly image?: string;
}

/** A few people in a row and the count of the others. */
@Component({
  selector: 'bxs-group-avatar',
  imports: [Avatar],
  template: `
    @for (person of avatars(); track person.id) {
      <bxs-avatar size="size32" [src]="pictureOf(person)" />
    }
    @if (moreCount() > 0) {
      <span>+{{ moreCount() }}</span>
    }
  `,
  styleUrl: './group-avatar.scss',
})
export class GroupAvatar {
  readonly avatars = input<readonly GroupAvatarPerson[]>([]);
  readonly moreCount = input(0);

  protected pictureOf({ image, type }: GroupAvatarPerson): string {
    return image || (type === 'customer' ? defaultCustomerPicture : defaultAvatar);
  }
}
