import { Component, inject, signal, type Type } from '@angular/core';
import { AuthenticationService } from '#core/session/authentication-service';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { AcceptTermsAndConditionsModal } from '../dialogues/accept-terms-and-conditions-modal';
import { AppTrackingTransparencyModal } from '../dialogues/app-tracking-transparency-modal';
import { LinkIdentityModal } from '../dialogues/link-identity-modal';
import { MandateLoginModal } from '../dialogues/mandate-login-modal';
import { ShareDataWithOtherBrandsModal } from '../dialogues/share-data-with-other-brands-modal';
import { ServerSwitcherModal } from '../login/server-switcher-modal';

interface Dialogue {
  readonly name: string;
  readonly component: Type<unknown>;
  readonly params?: Record<string, unknown>;
}

@Component({
  selector: 'brx-dialogues-section',
  imports: [Button, Specimen],
  template: `
    <bxs-specimen name="Dialogues around the login">
      @for (dialogue of dialogues; track dialogue.name) {
        <bxs-button class="secondary small" (click)="open(dialogue)">{{ dialogue.name }}</bxs-button>
      }
      <bxs-button class="danger small" (click)="demandLogin()">A protected step</bxs-button>
      <output>{{ answer() }}</output>
    </bxs-specimen>
  `,
})
export class DialoguesSection {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly modalService = inject(BrxModalService);
  protected readonly answer = signal('');
  protected readonly dialogues: readonly Dialogue[] = [
    { name: 'New terms', component: AcceptTermsAndConditionsModal },
    {
      name: 'Share data',
      component: ShareDataWithOtherBrandsModal,
      params: { brands: ['ferrowa', 'brellix'] },
    },
    {
      name: 'Link logins',
      component: LinkIdentityModal,
      params: { email: 'emma@example.com', language: 'nl_BE' },
    },
    { name: 'Tracking', component: AppTrackingTransparencyModal },
    { name: 'Mandate', component: MandateLoginModal },
    { name: 'Server', component: ServerSwitcherModal },
  ];

  protected async demandLogin(): Promise<void> {
    const scope = `${this.authenticationService.getDomain() ?? 'candidate'}:elevated` as const;
    this.answer.set((await this.authenticationService.getElevatedPermissions([scope])) ? 'Allowed' : 'Refused');
  }

  protected async open({ component, params }: Dialogue): Promise<void> {
    this.answer.set(JSON.stringify(await this.modalService.openModal(component, params)) ?? 'closed');
  }
}
