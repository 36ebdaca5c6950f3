import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { MissingInformationBasePage } from './missing-information-base-page';

/** The one layout of the missing-information pages. */
@Component({
  selector: 'brx-missing-information',
  imports: [Button, Icon, Picture, ScreenFrame, TranslatePipe, VectorAnimation],
  templateUrl: './missing-information.html',
  styleUrl: './missing-information.scss',
  host: { '[class.final]': 'isDone()' },
})
export class MissingInformation {
  readonly page = input.required<MissingInformationBasePage>();
  protected readonly isDone = computed(() => this.page().loaded() && this.page().state() === 'done');
}
