import { Component, computed, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { TextInput } from '#design-system/text-input/text-input';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { NamePage } from '../names/name-page';
import { editLabel } from './label-door';

/** Names a label, a new one or one that is there. */
@Component({
  selector: 'brx-labels-add',
  imports: [Button, FormsModule, Icon, ScreenFrame, TextInput, TranslatePipe],
  template: `
    <brx-screen
      [page]="this"
      [heading]="id ? originalName() || ('settings.labels.title' | translate) : ('labels.new' | translate)"
    >
      <section class="card fields">
        <bxs-text-input required [label]="'tk.name' | translate" [charLimit]="64" [(ngModel)]="name" />
        <p class="soft">{{ 'labels.discrimination.info' | translate }}</p>
      </section>
      <bxs-button class="text-only no-padding" (click)="openUrlDiscrimination()">
        {{ 'labels.discrimination.textUrl' | translate }} <bxs-icon name="arrow-up-right-from-square" />
      </bxs-button>
      <bxs-button
        footer
        expand="block"
        [hidden]="name() === originalName()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="addLabel()"
      >
        {{ (id ? 'labels.update' : 'tk.save') | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class LabelsAddPage extends NamePage {
  readonly screenName = 'add-label';
  override readonly route = editLabel.path;
  private readonly openUrlService = inject(OpenUrlService);
  protected readonly id = inputOf(editLabel)?.id;
  protected readonly canSave = computed(() => !!this.name().trim() && this.name() !== this.originalName());

  protected override async brxGetData(): Promise<void> {
    if (this.loaded() || !this.id) return;
    const labels = await this.ctrl.doGetLabels();
    this.start(labels.find(({ id }) => id === this.id)?.name ?? '');
  }

  protected addLabel(): Promise<void> {
    const { id } = this;
    const name = this.name().trim();
    return id
      ? this.save(() => this.ctrl.doEditLabel({ id, name }), 'label.updated')
      : this.save(() => this.ctrl.doAddLabel({ name }), 'label.added');
  }

  protected openUrlDiscrimination(): void {
    void this.openUrlService.openUrl(this._('tk.createVacaLTCDates.noDiscriminationAllowed.link'));
  }
}
