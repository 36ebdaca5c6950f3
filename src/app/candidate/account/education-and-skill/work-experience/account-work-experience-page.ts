import { Component, computed, inject, signal } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiFunction } from '#api/core/models/references';
import type { ApiFunctionRating } from '#api/core/models/skills';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { NumberInput } from '#design-system/number-input/number-input';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { SharedFunctionsService } from '#domain/master-data/shared-functions-service';
import { SharedFreelanceSubFunctionsService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedInterimSubFunctionsService } from '#domain/master-data/shared-sub-functions-interim-service';
import { CandidateRatingService } from '#domain/reviews/candidate-rating-service';
import { SharedCandidateRatingsService } from '#domain/reviews/shared-candidate-ratings-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { ExperienceTypes } from '#candidate/shared/function-rating/function-experience-rules';
import { FunctionRatingController } from '#candidate/shared/function-rating/function-rating-controller';
import { type SkillRatingModalConfig, StarRatingV2ModalActionType } from '../skill-rating/skill-rating-modal';
import { SkillRatingService } from '../skill-rating/skill-rating-service';
import { type FunctionRatingViewItem, type SectorViewItem, splitFunctionIntoSectors } from './work-sectors';

const volunteering = 36;

const experienceInputs = [
  { type: ExperienceTypes.sales, control: 'sales', label: 'functionrating.experience.sales' },
  { type: ExperienceTypes.beauty, control: 'hairAndBeauty', label: 'functionrating.experience.beauty' },
  { type: ExperienceTypes.entertainment, control: 'entertainment', label: 'functionrating.experience.entertainment' },
] as const;

const years = () => new FormControl(0, { nonNullable: true });

/** The work that candidates know, how good they are at it, and the years that count for their wage. */
@Component({
  selector: 'brx-acount-work-experience',
  imports: [Button, ColonPipe, Icon, NumberInput, ReactiveFormsModule, Row, ScreenFrame, StarRating, TranslatePipe],
  templateUrl: './account-work-experience-page.html',
  styleUrl: './account-work-experience-page.scss',
})
export class AccountWorkExperiencePage extends BasePage {
  readonly screenName = 'Settings-work-experiences';
  override readonly route = CandidateRoutes.workexperience;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly colon = inject(ColonPipe);
  private readonly candidateRatingCtrl = inject(FunctionRatingController);
  private readonly candidateRatingService = inject(CandidateRatingService);
  private readonly freelanceSubfunctions = inject(SharedFreelanceSubFunctionsService);
  private readonly functionsService = inject(SharedFunctionsService);
  private readonly interimSubfunctions = inject(SharedInterimSubFunctionsService);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly ratingsService = inject(SharedCandidateRatingsService);
  private readonly skillRating = inject(SkillRatingService);

  protected readonly saving = action();
  protected readonly savingYears = action();
  private readonly functions = signal<readonly ApiFunction[]>([]);
  private readonly subfunctions = signal<readonly { readonly functionId: number }[]>([]);
  private readonly ratings = signal<readonly ApiFunctionRating[]>([]);

  protected readonly sectors = computed(() =>
    splitFunctionIntoSectors(this.functions(), this.subfunctions(), this.ratings()),
  );
  protected readonly experiences = computed(() => {
    const types = this.ratings().map(({ functionId }) => this.candidateRatingCtrl.getCandidateExperience(functionId));
    return experienceInputs.filter(({ type }) => types.some((one) => one?.type === type));
  });
  protected readonly canEditExperiences = signal(true);
  protected readonly maxYearsExperience = signal(0);
  protected readonly volunteeringEnabled = signal(false);
  readonly experienceControls = new FormGroup({ sales: years(), hairAndBeauty: years(), entertainment: years() });

  protected override async brxGetData(): Promise<void> {
    if (!this.loaded()) {
      const [functions, freelance, interim] = await Promise.all([
        firstValueFrom(this.functionsService.getAllFunctions()),
        firstValueFrom(this.freelanceSubfunctions.getAllFreelanceSubfunctions()),
        firstValueFrom(this.interimSubfunctions.getAllInterimSubFunctions()),
        this.refreshRating(),
      ]);
      this.functions.set(functions);
      this.subfunctions.set([...freelance, ...interim]);
    } else await this.refreshRating();
    // What is being typed is not read anew.
    if (!this.experienceControls.dirty) this.fillExperiences();
  }

  private async refreshRating(): Promise<void> {
    this.ratings.set(await firstValueFrom(this.ratingsService.getRatings()));
  }

  private fillExperiences(): void {
    const { candidate } = this.ctrl;
    const most = this.candidateRatingCtrl.getMaxYearsExperienceForCandidate();
    this.maxYearsExperience.set(most);
    this.canEditExperiences.set(candidate.country !== Country.Netherlands);
    this.volunteeringEnabled.set(!!candidate.functions?.some(({ id, selected }) => id === volunteering && selected));
    for (const control of Object.values(this.experienceControls.controls)) control.setValidators(Validators.max(most));
    this.experienceControls.reset({
      sales: candidate.relevantsalesexperience ?? 0,
      hairAndBeauty: candidate.relevanthairbeautyexperience ?? 0,
      entertainment: candidate.relevantentertainmentexperience ?? 0,
    });
    if (!this.canEditExperiences()) this.experienceControls.disable();
  }

  protected async addNewFunction({ label, others }: SectorViewItem): Promise<void> {
    const title = this.colon.transform(this._('tk.general.add'), label);
    const added = await this.skillRating.add(title, others, this.getRatingModalParams());
    if (!added) return;
    const { skillId, rating, comment } = added.result;
    await this.saveFunctionRating(skillId, rating, comment, 'tk.work-experience-addfunction-success-toast');
  }

  protected async openRatingModal(item: FunctionRatingViewItem): Promise<void> {
    const result = await this.skillRating.rate(item, this.getRatingModalParams(item.description));
    if (!result) return;
    if (result.actionType === StarRatingV2ModalActionType.delete) return this.removeRating(item.id);
    const { rating, comment } = result;
    await this.saveFunctionRating(item.id, rating, comment, 'settings.functionratingdetail.savesucces');
  }

  private removeRating(functionId: number): Promise<void> {
    return this.saving.run(
      () => this.candidateRatingService.deleteFunctionRatings([functionId]),
      () => {
        this.ratings.update((ratings) => ratings.filter((one) => one.functionId !== functionId));
        void this.ctrl.showToast('settings.functionratingdetail.deletesucces', true);
      },
    );
  }

  private saveFunctionRating(functionId: number, rating: number, comment: string, toast: string): Promise<void> {
    return this.saving.run(
      () => this.ratingsService.saveFunctionRating(functionId, rating, comment),
      () => {
        void this.ctrl.showToast(toast, true);
        return this.refreshRating();
      },
    );
  }

  private getRatingModalParams(comment = '') {
    return {
      ratingLabel: 'what',
      deleteButtonText: this._('tk.account.educationandskills.ratingActionSheet.removeRatingButton.label'),
      showTextArea: true,
      comment,
      textAreaTitle: this._('functionrating.extrainfo.descr'),
      textAreaPlaceholder: this._('functionrating.descr.placeholder'),
    } satisfies Partial<SkillRatingModalConfig>;
  }

  protected openVolunteeringDoc(): void {
    void this.openUrlService.openUrl(this._('settings.volunteering.url'));
  }

  protected updateExperiences(): Promise<void> {
    const { sales, hairAndBeauty, entertainment } = this.experienceControls.getRawValue();
    const { candidate } = this.ctrl;
    const { id, experience } = candidate as { id: number; experience?: string };
    const years = {
      relevantsalesexperience: sales,
      relevanthairbeautyexperience: hairAndBeauty,
      relevantentertainmentexperience: entertainment,
    };
    return this.savingYears.run(
      () => this.ctrl.candidateService.updateCandidateExperience({ id, experience, ...years }),
      async () => {
        // The next save sends all three again, even if they can't be read anew.
        Object.assign(candidate, years);
        this.experienceControls.markAsPristine();
        this.ctrl.showSaveToast();
        await quietly(this.ctrl.getCandidate());
      },
    );
  }
}
