import { Component, computed, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { Button, Icon, VectorAnimation } from '../../design-system';
import { PageHeader } from '../page-header/page-header';
import type { MissingInformationBasePage } from './missing-information-base-page';

/** The one layout of the missing-information pages. */
@Component({
  selector: 'brx-missing-information',
  imports: [Button, Icon, IonContent, PageHeader, TranslatePipe, VectorAnimation],
  templateUrl: './missing-information.html',
  styleUrl: './missing-information.scss',
})
export class MissingInformation {
  readonly page = input.required<MissingInformationBasePage>();
  protected readonly heading = computed(() =>
    this.page().state() === 'done' ? 'tk.misp.ready.title' : 'tk.misp.title',
  );
}
