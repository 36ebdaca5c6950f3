/*
 * Shows the candidate's LinkedIn address and saves a changed one. Loading puts the same text into
 * two signals, one bound to the field and one kept for comparison, and the save button stays
 * hidden while they are equal. Validity follows from the text in the field: it brings up the error
 * and disables the button. Saving sends the trimmed text and leaves what follows to the
 * controller.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';
import { SocialNetworks, SocialNetworkService } from '#domain/documents/social-network-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { toWebAddress } from '#shared/phone/link-address';

/** Where companies can read more about a candidate. */
@Component({
  selector: 'brx-candidate-social-network',
  imports: [Button, FormErrors, FormsModule, ScreenFrame, TextInput, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.socialnetwork' | translate">
      <p>{{ 'socialNetwork.linkedIn.info' | translate }}</p>
      <section class="card fields">
        <bxs-text-input type="url" name="linkedin" [label]="'socialNetwork.linkedIn' | translate" [(ngModel)]="url" />
        @if (!isValid()) {
          <tbx-form-errors [errors]="['socialNetwork.invalid' | translate]" />
        }
      </section>
      <bxs-button
        footer
        expand="block"
        [hidden]="url() === stored()"
        [disabled]="!isValid()"
        [loading]="saving()"
        (click)="onClickSave()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CandidateSocialNetworkPage extends CandidateBasePage {
  readonly screenName = 'settings-socialnetwork';
  override readonly route = CandidateRoutes.socialnetwork;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly socialNetworkService = inject(SocialNetworkService);

  /**
   * What loading found. It stays put while the candidate types, so that going back to the old text
   * hides the button again.
   */
  protected readonly stored = signal('');
  readonly url = signal<string | null | undefined>('');
  /** Companies open it: it has to lead to a web page, not to "https://emma". */
  protected readonly isValid = computed(() => {
    const text = this.url()?.trim();
    const address = text && toWebAddress(text);
    return !text || (!!address && /\w\.\w/.test(new URL(address).hostname));
  });
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    // Loading again would overwrite what the candidate has typed since.
    if (this.loaded()) return;
    const networks = await firstValueFrom(this.socialNetworkService.getSocialNetworks(this.candidate.id));
    // Without a LinkedIn entry both signals end up as the same empty text, which keeps the button
    // hidden.
    this.stored.set(networks.find(({ social }) => social === SocialNetworks.LinkedIn)?.url ?? '');
    this.url.set(this.stored());
  }

  onClickSave(): Promise<void> {
    const { id } = this.candidate;
    // Only the LinkedIn entry is sent, and a cleared field goes out as an empty address.
    const network = { candidateId: id, url: this.url()?.trim() ?? '', social: SocialNetworks.LinkedIn };
    return this.saving.run(
      () => this.socialNetworkService.updateSocialNetworks(id, [network]),
      () => this.ctrl.saved(this),
    );
  }
}
