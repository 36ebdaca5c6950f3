import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { optionalReadResult } from '#core/transport/rest-results';
import { Button } from '#design-system/button/button';
import { PublicTransportationService } from '#domain/profile/public-transportation-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { TransportDraft } from './transport-draft';
import { TransportForm } from './transport-form';

/** In France, companies pay a part of the subscription with which people come to work. */
@Component({
  selector: 'brx-public-transportation',
  imports: [Button, ScreenFrame, TranslatePipe, TransportForm],
  template: `
    <brx-screen [page]="this" [heading]="'tk.settings.publicTransport.mainTitle' | translate">
      <p>{{ 'tk.settings.publicTransport.description' | translate }}</p>
      <brx-transport-form [draft]="draft" />
      <bxs-button
        footer
        expand="block"
        [hidden]="!draft.isChanged()"
        [disabled]="!draft.isComplete()"
        [loading]="saving()"
        (click)="doSaveTransportInfo()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class PublicTransportationPage extends BasePage {
  readonly screenName = 'Vehicles-And-Equipments-Public-Transportation';
  override readonly route = CandidateRoutes.publicTransportation;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly publicTransportationService = inject(PublicTransportationService);

  protected readonly draft = new TransportDraft();
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const { id } = this.ctrl.candidate;
    const stored = await firstValueFrom(
      this.publicTransportationService.getPublicTransport(id).pipe(optionalReadResult()),
    );
    this.draft.load(stored ?? {}, stored?.front);
  }

  protected doSaveTransportInfo(): Promise<void> {
    return this.saving.run(
      async () => {
        const request = this.draft.request();
        const front = request.subscription ? await this.draft.pass.file() : null;
        const saved$ = this.publicTransportationService.updatePublicTransport(this.ctrl.candidate.id, {
          ...request,
          front,
        });
        await answerOf(saved$);
      },
      () => this.ctrl.saved(this),
    );
  }
}
