import { Pipe } from '@angular/core';
import type { PipeTransform } from '@angular/core';
import { IconSize } from '../icon/icon-types';
import type { AvatarSize } from './avatar-size';

const badgeSizes: Record<AvatarSize, IconSize> = {
  size32: IconSize.size14,
  size40: IconSize.size18,
  size48: IconSize.size22,
  size80: IconSize.size26,
  size125: IconSize.size34,
  size180: IconSize.size52,
};

@Pipe({ name: 'bxsAvatarBadgeSize' })
export class AvatarBadgeSizePipe implements PipeTransform {
  transform(size: AvatarSize | undefined): IconSize {
    return (size && badgeSizes[size]) ?? IconSize.none;
  }
}
