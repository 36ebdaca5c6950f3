import { Directive, inject } from '@angular/core';
import type { Candidate } from '#core/models/candidate';
import type { BaseController } from '#core/pages/base-controller';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';

/** What these pages ask of the controller of the candidate's account. */
export interface CandidateAccountController extends BaseController {
  /** "X", "I", "V" or "O": how complete and how valid a section of the account is. */
  checkValidation(section: string, candidate: Candidate): string;
}

/** A page about the logged-in candidate. */
@Directive()
export abstract class CandidateBasePage extends BasePage {
  abstract override readonly ctrl: CandidateAccountController;
  protected readonly brxPlatformService = inject(BrxPlatformService);

  get candidate(): Candidate {
    return this.ctrl.candidate;
  }

  isDevice(): boolean {
    return this.brxPlatformService.isEmbeddedWebView();
  }

  checkValidation(section: string): string {
    return this.ctrl.checkValidation(section, this.ctrl.candidate);
  }
}
