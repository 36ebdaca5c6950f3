import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import { done } from '#core/transport/refusal';
import { type Outcome, outcomeOf } from './outcome';

export interface NewTeam {
  readonly name: string;
  readonly companyunit?: number;
}
export type Team = NewTeam & { readonly id: number };

/** The named groups within a company. */
@Injectable({ providedIn: 'root' })
export class TeamsService {
  private readonly api = inject(CustomersCoreApi);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly once = inject(Once);

  getTeams(): Promise<readonly Team[]> {
    return firstValueFrom(this.api.customerTeamsGetTeamsByCustomerId({ customerid: this.activeUser.id }));
  }

  addTeam(team: NewTeam): Promise<unknown> {
    const [customerid, customerTeamsInsertTeamsRequestInner] = [this.activeUser.id, [team]];
    return this.once.create({
      content: ['team', team],
      send: () => outcomeOf(this.api.customerTeamsInsertTeams({ customerid, customerTeamsInsertTeamsRequestInner })),
      // Another place may have one of that name.
      find: async () =>
        (await this.getTeams()).filter((one) => one.name === team.name && one.companyunit === team.companyunit),
    });
  }

  editTeam(team: Team): Promise<Outcome> {
    const customerTeamsUpdateTeamsRequestInner = [team];
    return outcomeOf(
      this.api.customerTeamsUpdateTeams({ customerid: this.activeUser.id, customerTeamsUpdateTeamsRequestInner }),
    );
  }

  removeTeam(teamId: number, customerid: number): Promise<Outcome> {
    return this.once.changeMeanwhile(
      ['team', teamId],
      () => outcomeOf(this.api.customerTeamsDeleteTeams({ customerid, requestBody: [teamId] })),
      async () => (await this.getTeams()).every(({ id }) => id !== teamId) && done,
    );
  }
}
