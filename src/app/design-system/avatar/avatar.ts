import { Component, computed, input, linkedSignal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { Icon } from '../icon/icon';
import { IconType } from '../icon/icon-types';
import { AvatarBadgeSizePipe } from './avatar-badge-size-pipe';
import { AvatarSize } from './avatar-size';

/**
 * The round picture of a person or company. Screens colour the ring with --avatar-ring and raise the hover
 * overlay with --avatar-overlay (an opacity).
 */
@Component({
  selector: 'bxs-avatar',
  imports: [AvatarBadgeSizePipe, Icon, TranslatePipe],
  templateUrl: './avatar.html',
  styleUrl: './avatar.scss',
  host: { '[class]': 'size()', '[style.--size]': 'diameter()' },
})
export class Avatar {
  readonly src = input<string | null>();
  /** In its place when it can't be loaded. */
  readonly otherSrc = input<string | null>();
  readonly size = input<AvatarSize>(AvatarSize.size48);
  readonly type = input<IconType | null>();

  protected readonly picture = linkedSignal(() => this.src() || defaultAvatar);
  protected readonly badge = computed(() => (this.type() === IconType.none ? null : this.type()));
  protected readonly diameter = computed(() => `${this.size().slice('size'.length)}px`);

  protected onBrokenPicture(): void {
    const other = this.otherSrc();
    this.picture.update((broken) => (other && other !== broken ? other : defaultAvatar));
  }
}
