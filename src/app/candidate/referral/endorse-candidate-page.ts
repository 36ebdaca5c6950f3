import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCard } from '#api/core/models/accounts';
import type { ApiTrait } from '#api/core/models/references';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { CandidateService } from '#core/user/candidate-service';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Textarea } from '#design-system/textarea/textarea';
import { CandidateEndorsementsService } from '#domain/reviews/candidate-endorsements-service';
import { EndorsedQualityService } from '#domain/reviews/endorsed-quality-service';
import { FormValidators } from '#shared/forms/form-validators';
import { FlowService } from '#shared/flows/flow-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { TraitChoice } from '#shared/people/reviews/trait-choice';

const minAboutLength = 100;
const maxAboutLength = 512;

/** The form for a good word about a friend: what they are like to work with, and what they are good at. */
@Component({
  selector: 'brx-endorse-candidate',
  imports: [Avatar, Button, ReactiveFormsModule, ScreenFrame, Textarea, TraitChoice, TranslatePipe],
  templateUrl: './endorse-candidate-page.html',
  styles: `
    header {
      display: grid;
      gap: var(--space-2);
      justify-items: center;
      text-align: center;
      overflow-wrap: anywhere;
    }
  `,
})
export class EndorseCandidatePage extends BasePage {
  readonly screenName = 'Endorse-candidate';
  override readonly route = CandidateRoutes.referralEndorsement;
  override readonly ctrl = inject(AppController);
  private readonly candidateService = inject(CandidateService);
  private readonly endorsements = inject(CandidateEndorsementsService);
  private readonly flows = inject(FlowService);
  private readonly qualityService = inject(EndorsedQualityService);
  private readonly id = Number(inject(ActivatedRoute).snapshot.paramMap.get('candidate_id'));

  readonly card = signal<ApiCard | undefined>(undefined);
  protected readonly traits = signal<readonly ApiTrait[]>([]);
  protected readonly chosen = signal<readonly number[]>([]);
  protected readonly firstName = computed(() => firstNameOf(this.card()));
  protected readonly maxAboutLength = maxAboutLength;

  protected readonly about = new FormControl('', {
    nonNullable: true,
    validators: [
      Validators.required,
      Validators.minLength(minAboutLength),
      Validators.maxLength(maxAboutLength),
      FormValidators.noWhiteSpaceValidator(),
      FormValidators.minLengthWithoutSpaces(minAboutLength),
    ],
  });
  private readonly aboutStatus = toSignal(this.about.statusChanges, { initialValue: this.about.status });
  protected readonly canSend = computed(() => this.aboutStatus() === 'VALID' && this.chosen().length > 0);
  protected readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    // Who tries the link that is meant for friends finds where to send it from.
    if (this.id === this.ctrl.candidate.id)
      return this.brxRouter.setRootAbove([CandidateRoutes.home], CandidateRoutes.educationAndSkillSoftSkills);
    const [card, traits] = await Promise.all([
      firstValueFrom(this.candidateService.getBasicCandidateInformationCard(this.id)),
      firstValueFrom(this.endorsements.getAllTraitsWithName()),
    ]);
    this.card.set(card);
    this.traits.set(traits);
  }

  override async goBack(): Promise<void> {
    const isTouched = this.about.dirty || this.chosen().length > 0;
    if (!isTouched || (await this.flows.mayLoseInput())) await this.stack.pop();
  }

  protected sendEndorsment(): Promise<void> {
    const endorsement = { traitIds: this.chosen(), feedback: this.about.value };
    return this.sending.run(
      () => this.qualityService.endorseCandidate(this.id, endorsement),
      async ({ id }) => {
        const candidate = this.card();
        if (!id || !candidate) return this.ctrl.showToast('error.unknown', true, 'warning');
        // Back must not lead to the form that has been sent.
        await this.stack.pop();
        await this.ctrl.navManager.candidate.goToReferralSuccess({ candidate });
      },
    );
  }
}

export function firstNameOf(card: ApiCard | undefined): string {
  return card?.name.split(' ')[0] ?? '';
}
