/*
 * Lets the candidate choose a picture, previews it and uploads it on request. One signal holds the
 * choice, and both the preview and the visibility of the save button derive from it. Saving
 * uploads the file, asks for the candidate again and then goes back. A refused upload drops the
 * choice before the refusal is told.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { type ChosenPicture, PictureChoice } from '#shared/account/picture/picture-choice';
import { InfoBoxComponent, type InfoBoxConfig } from '#shared/frame/messages/info-box-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { InstantContractInfoFlag } from '#shared/work/badges/instant-contract-info-flag';

/** The picture by which companies know the candidate. The one on show is the one that is saved. */
@Component({
  selector: 'brx-account-profile-picture',
  imports: [Avatar, Button, InfoBoxComponent, PictureChoice, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen keeps [page]="this" [heading]="'tk.getInstantContract.stepProfilePicture' | translate">
      @if (infoBoxConfig; as config) {
        <brx-info-box [config]="config" />
      }
      <brx-picture-choice (chosen)="picture.set($event)">
        <bxs-avatar size="size125" type="upload" [src]="urlLocalPic()" />
      </brx-picture-choice>
      <ol>
        <li>{{ 'account.profilepicture.step1' | translate }}</li>
        <li>{{ 'account.profilepicture.step2' | translate }}</li>
      </ol>
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [loading]="isUploading()"
        (click)="saveProfilePicture()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    brx-picture-choice {
      justify-self: center;
      margin: var(--space-4) 0;
    }

    ol {
      display: grid;
      gap: var(--space-3);
      padding-left: var(--space-5);
      margin: 0;
    }

    li::marker {
      font-weight: var(--weight-bold);
      color: var(--brand);
    }
  `,
})
export class AccountProfilePicturePage extends BasePage {
  readonly screenName = 'account-profile-picture';
  override readonly route = CandidateRoutes.profilePicture;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly trouble = inject(Trouble);

  /**
   * Worked out once, while the page is created. When it is undefined, the template leaves the box
   * out.
   */
  protected readonly infoBoxConfig: InfoBoxConfig | undefined = inject(InstantContractInfoFlag).showInstantContractInfo
    ? {
        type: 'instantContract',
        title: this._('tk.getInstantContract.profilePictureAlert.title'),
        description: this._('tk.getInstantContract.profilePictureAlert.text'),
      }
    : undefined;

  /** Until it is saved. */
  protected readonly picture = signal<ChosenPicture | undefined>(undefined);
  /**
   * A chosen picture goes before the candidate's own, and clearing the choice brings the latter
   * back. With neither, the avatar gets undefined.
   */
  readonly urlLocalPic = computed(() => this.picture()?.url ?? this.ctrl.brxApp.candidate?.aboutpicttinyurl);
  /**
   * Follows the choice alone: choosing the same image again still counts as a change.
   */
  readonly hasChanged = computed(() => !!this.picture());
  readonly isUploading = action();

  saveProfilePicture(): Promise<void> {
    // Read once, so the file that is sent is the one chosen at the time of the click, whatever
    // happens to the signal meanwhile.
    const picture = this.picture();
    // Nothing chosen means nothing to upload: the method resolves without starting the action, and
    // the page stays.
    if (!picture) return Promise.resolve();
    return this.isUploading.run(
      () => this.ctrl.updateCandidateAboutPicture(picture.file),
      async () => {
        // Comes after the upload, because the record can only tell of the new picture from then
        // on, and is awaited so that the page is not left before this request has ended.
        await quietly(this.ctrl.getCandidate());
        await this.goBack();
      },
      (refusal) => {
        // Hides the save button and returns the preview to the candidate's own picture. To try
        // again, the candidate has to choose a picture anew.
        this.picture.set(undefined);
        return this.trouble.tell(refusal);
      },
    );
  }
}
