import { Component, computed, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { VectorAnimation } from '../../../design-system/animation/vector-animation';
import { Button } from '../../../design-system/button/button';
import { Icon } from '../../../design-system/icon/icon';
import { Picture } from '../../../design-system/picture/picture';
import { PageHeader } from '../../frame/page-header/page-header';
import type { MissingInformationBasePage } from './missing-information-base-page';

/** The one layout of the missing-information pages. */
@Component({
  selector: 'brx-missing-information',
  imports: [Button, Icon, IonContent, PageHeader, Picture, TranslatePipe, VectorAnimation],
  templateUrl: './missing-information.html',
  styleUrl: './missing-information.scss',
})
export class MissingInformation {
  readonly page = input.required<MissingInformationBasePage>();
  protected readonly heading = computed(() =>
    this.page().state() === 'done' ? 'tk.misp.ready.title' : 'tk.misp.title',
  );
}
