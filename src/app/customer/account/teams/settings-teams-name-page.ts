import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { Button } from '#design-system/button/button';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { NamePage } from '../names/name-page';
import { editTeam } from './team-door';

/** Names a team, and says where a new one works. */
@Component({
  selector: 'brx-settings-teams-name',
  imports: [Button, FormsModule, Row, ScreenFrame, TextInput, TranslatePipe],
  template: `
    <brx-screen
      [page]="this"
      [heading]="id ? originalName() || ('settings.teams.title' | translate) : ('teams.new' | translate)"
    >
      <section class="card">
        <bxs-text-input required [label]="'tk.name' | translate" [(ngModel)]="name" />
      </section>
      @if (units.length > 1) {
        <div class="rows">
          <bxs-row [name]="'CreateJob.companyunit' | translate" [disabled]="!!id" (open)="openSelecterCompanyUnit()">
            <span>{{ getSelectedCompUnit() }}</span>
          </bxs-row>
        </div>
      }
      <bxs-button
        footer
        expand="block"
        [hidden]="name() === originalName()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="addTeam()"
      >
        {{ (id ? 'teams.update' : 'tk.save') | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SettingsTeamsNamePage extends NamePage {
  readonly screenName = 'Team-add';
  override readonly route = editTeam.path;
  private readonly brxSelectorService = inject(BrxSelectorService);
  protected readonly id = inputOf(editTeam)?.id;

  protected readonly units = this.ctrl.customer.companyunits;
  readonly companyunit = signal(this.units.length === 1 ? this.units[0].companyunit : 0);
  protected readonly getSelectedCompUnit = computed(
    () => this.units.find(({ companyunit }) => companyunit === this.companyunit())?.name ?? '',
  );
  /** A team that is there keeps its place. */
  protected readonly canSave = computed(
    () => !!this.name().trim() && (this.id ? this.name() !== this.originalName() : !!this.companyunit()),
  );

  protected override async brxGetData(): Promise<void> {
    if (this.loaded() || !this.id) return;
    const team = (await this.ctrl.doGetTeams()).find(({ id }) => id === this.id);
    this.start(team?.name ?? '');
    this.companyunit.set(team?.companyunit ?? this.companyunit());
  }

  protected async openSelecterCompanyUnit(): Promise<void> {
    const units = this.units.map(({ name, companyunit: id }) => ({ name, id }));
    const title = this._('CreateJob.companyunit');
    const { choice } = await this.brxSelectorService.open(title, units, this.companyunit(), { translateName: false });
    if (choice) this.companyunit.set(choice.id);
  }

  protected addTeam(): Promise<void> {
    const { id } = this;
    const team = { name: this.name().trim(), companyunit: this.companyunit() };
    return id
      ? this.save(() => this.ctrl.doEditTeam({ ...team, id }), 'team.updated')
      : this.save(() => this.ctrl.doAddTeam(team), 'team.added');
  }
}
