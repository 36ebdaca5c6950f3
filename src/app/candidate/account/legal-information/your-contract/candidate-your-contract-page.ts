import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { ContractPhasesNL, ContractTypeNL } from '#core/common/work/dutch-contracts';
import { nextWeekMonday } from '#core/common/dates/weeks';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { OAuthScope } from '#core/session/oauth-scope';
import { answerOf } from '#core/transport/answer-of';
import { Once } from '#core/transport/once';
import { done, succeed } from '#core/transport/refusal';
import { CandidateService } from '#core/user/candidate-service';
import { Button } from '#design-system/button/button';
import { Toggle } from '#design-system/toggle/toggle';
import { CandidateTaxNlService, type TaxBreak } from '#domain/documents/candidate-tax-nl-service';
import { mayRequestFlexibleContract } from '#domain/profile/flexible-contract';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { RoundNumberPipe } from '#shared/formats/number-pipes';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { RequestFlexibleContractModal } from './request-flexible-contract-modal';

/** The contract of a Dutch candidate, and whether it lowers their taxes. */
@Component({
  selector: 'brx-candidate-your-contract',
  imports: [Button, DateFormatPipe, RoundNumberPipe, ScreenFrame, Toggle, TranslatePipe],
  templateUrl: './candidate-your-contract-page.html',
  styleUrl: './candidate-your-contract-page.scss',
})
export class CandidateYourContractPage extends BasePage {
  readonly screenName = 'candidate-your-contract';
  override readonly route = CandidateRoutes.yourContract;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly candidateService = inject(CandidateService);
  private readonly modalService = inject(BrxModalService);
  private readonly once = inject(Once);
  private readonly taxService = inject(CandidateTaxNlService);

  protected readonly candidate = this.ctrl.candidate;
  protected readonly hasTaxBreakFeature = !!this.features['taxbreak'];
  protected readonly isFixed = this.candidate.contracttype === ContractTypeNL.Fixed;
  protected readonly isEnding =
    !!this.candidate.contractenddate &&
    (this.candidate.contractphase === ContractPhasesNL.B || this.candidate.contractphase === ContractPhasesNL.C);

  readonly sendFlexibleContract = signal(false);
  readonly checkRequestButton = mayRequestFlexibleContract(this.candidate.contracttyperequestedat);
  readonly taxbreakStatus = signal(true);
  /** Undefined as long as somebody has never chosen. */
  readonly originalTaxbreak = signal<TaxBreak | undefined>(undefined);
  readonly hasChanged = computed(
    () => this.hasTaxBreakFeature && this.taxbreakStatus() !== this.originalTaxbreak()?.breakEnabled,
  );
  protected readonly nextMonday = nextWeekMonday();
  protected readonly taxbreakCopy = computed(() => {
    const stored = this.originalTaxbreak();
    if (!stored) return 'settings.taxbreak.notsigned';
    return stored.breakEnabled ? 'settings.taxbreak.signedandon' : 'settings.taxbreak.signedandoff';
  });
  readonly requesting = action();
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded() || !this.hasTaxBreakFeature) return;
    const latest = (await firstValueFrom(this.taxService.getTaxes())).at(-1);
    this.originalTaxbreak.set(latest);
    this.taxbreakStatus.set(latest?.breakEnabled ?? true);
  }

  async sendflexiblereq(): Promise<void> {
    const given = await this.modalService.openBottomModal<{ request?: string }>(RequestFlexibleContractModal);
    if (!given?.request) return;
    const { contracttyperequestedat: earlier } = this.candidate;
    await this.requesting.run(
      async () => {
        succeed(
          await this.once.change(
            ['flexible contract'],
            () => this.candidateService.updateToFlexibleContract(),
            async () => {
              const { candidate } = succeed(await this.candidateService.getCandidate());
              return candidate['contracttyperequestedat'] !== earlier && done;
            },
          ),
        );
        await quietly(this.ctrl.getCandidate());
      },
      () => {
        this.sendFlexibleContract.set(true);
        void this.ctrl.showToast('request.flexible.contract.successfulmgs', true);
      },
    );
  }

  updateTaxbreakSettings(): Promise<void> {
    return this.saving.run(
      () => this.saveTaxBreak(),
      (isSaved) => isSaved && this.ctrl.saved(this),
    );
  }

  private saveTaxBreak(): Promise<boolean> {
    const send = () => answerOf(this.taxService.saveTaxes(this.taxbreakStatus()));
    const { CandidateElevated } = OAuthScope;
    return this.authenticationService.withElevatedPermissions(CandidateElevated, 'updateTaxBreakSettings', send);
  }
}
