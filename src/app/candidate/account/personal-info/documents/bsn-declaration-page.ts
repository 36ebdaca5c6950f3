/*
 * Takes the front and, if wanted, the back of a signed declaration and sends them in one request.
 * brxGetData puts the images already stored into two PaperSide objects, the upload fields in the
 * template work on those same objects, and updateData asks them for their files. Whether the
 * button shows and whether it can be pressed both follow from the state of the two sides.
 */
import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { action } from '#core/pages/action';
import { answerOf } from '#core/transport/answer-of';
import { optionalReadResult } from '#core/transport/rest-results';
import { Button } from '#design-system/button/button';
import {
  bsnDeclarationProviders,
  CandidateBsnDeclarationService,
} from '#domain/documents/candidate-bsn-declaration-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { PaperSide } from '#candidate/account/papers/paper-side';
import { PaperSideUpload } from '#candidate/account/papers/paper-side-upload';

/** The signed paper with the citizen service number, which the Netherlands ask for. */
@Component({
  selector: 'brx-bsn-declaration',
  imports: [Button, PaperSideUpload, ScreenFrame, TranslatePipe],
  providers: bsnDeclarationProviders,
  template: `
    <brx-screen [page]="this" [heading]="'settings.bsn-declaration.title' | translate">
      <h2>{{ 'settings.bsn-declaration.subtitle' | translate }}</h2>
      <p>{{ 'settings.bsn-declaration.subtitle.text' | translate }}</p>
      <section class="card fields">
        <brx-paper-side-upload label="account.uploadfile.frontside" [side]="front" />
        <brx-paper-side-upload label="account.uploadfile.backside" [required]="false" [side]="back" />
      </section>
      <bxs-button
        footer
        expand="block"
        [hidden]="!front.isChanged() && !back.isChanged()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="updateData()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class BsnDeclarationPage extends CandidateBasePage {
  readonly screenName = 'settings-bsn-declaration';
  override readonly route = CandidateRoutes.bsnDeclaration;
  override readonly ctrl = inject(AccountCandidateController);
  /**
   * Looked up from the component's own injector, where bsnDeclarationProviders are registered,
   * before any outer one.
   */
  private readonly bsnService = inject(CandidateBsnDeclarationService);

  readonly front = new PaperSide();
  readonly back = new PaperSide();
  /**
   * The front must be there, stored or new, and something must have changed. A new back beside a
   * stored front can be saved; a new back alone shows the button but leaves it disabled.
   */
  readonly canSave = computed(() => this.front.isThere() && (this.front.isChanged() || this.back.isChanged()));
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    // A second load would put the stored images over sides that have just been chosen.
    if (this.loaded()) return;
    // There may be no declaration yet, which is why the result is read with a question mark below.
    const declaration = await firstValueFrom(
      this.bsnService.getBsnDeclaration(this.candidate.id).pipe(optionalReadResult()),
    );
    // Without a declaration both sides are given undefined and the page begins empty.
    this.front.keep(declaration?.front);
    this.back.keep(declaration?.back);
  }

  updateData(): Promise<void> {
    return this.saving.run(
      async () => {
        // Both sides are asked for a file, changed or not, because the request carries the
        // declaration as a whole.
        const [front, back] = await Promise.all([this.front.file(), this.back.file()]);
        // The front can be asserted because canSave() requires it and the button is disabled
        // without it; a call from elsewhere has to check that first. The back may be absent.
        await answerOf(this.bsnService.updateBsnDeclaration(this.candidate.id, front!, back));
      },
      () => this.ctrl.saved(this),
    );
  }
}
