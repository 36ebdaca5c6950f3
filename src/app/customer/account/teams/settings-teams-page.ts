import { Component, computed, signal } from '@angular/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { Team } from '#domain/customers/teams-service';
import { Names } from '../names/names';
import { NamesPage } from '../names/names-page';
import { editTeam } from './team-door';

/** The groups in which people of the company work. */
@Component({ selector: 'brx-settings-teams', imports: [Names], template: '<brx-names [page]="this" />' })
export class SettingsTeamsPage extends NamesPage {
  override readonly route = CustomerRoutes.teams;
  protected readonly form = editTeam;
  readonly texts = {
    title: 'settings.teams.title',
    add: 'teams.add',
    emptyTitle: 'NoTeams.title',
    emptyText: 'teams.noteams.message',
    removed: 'team.removed',
  };
  readonly teams = signal<readonly Team[]>([]);
  /** With one unit only, its name says nothing. */
  readonly entries = computed(() => {
    const units = this.ctrl.brxApp.customer?.companyunits ?? [];
    return this.teams().map(({ id, name, companyunit }) => ({
      id,
      name,
      fact: units.length > 1 ? units.find((unit) => unit.companyunit === companyunit)?.name : undefined,
    }));
  });

  protected override async brxGetData(): Promise<void> {
    const [teams] = await Promise.all([this.ctrl.doGetTeams(), super.brxGetData()]);
    this.teams.set(teams);
  }

  protected send(teamId: number) {
    return this.ctrl.doRemoveTeam(teamId);
  }
}
