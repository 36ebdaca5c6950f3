import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormsModule, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateStippNL } from '#core/common/work/candidate-kinds';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import type { Candidate } from '#core/models/candidate';
import { action } from '#core/pages/action';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { NumberInput } from '#design-system/number-input/number-input';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { UserFilesService } from '#domain/profile/user-files-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { type ChosenFile, UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { buildUploadedFileInfo } from '#shared/documents/upload/uploaded-file-info';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { Formats } from '#shared/formats/formats';
import { CandidateSettingsBasePage } from '#shared/frame/pages/candidate-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { InfoButton } from '../info-button';

/** What Dutch candidates have earned before: pension rights and last year's income. */
@Component({
  selector: 'brx-candidate-experience-and-pension',
  imports: [
    AmountPipe,
    Button,
    FormErrors,
    FormRadioGroupComponent,
    FormsModule,
    InfoButton,
    NumberInput,
    ReactiveFormsModule,
    ScreenFrame,
    TranslatePipe,
    UploadPhotoOrFileComponent,
  ],
  templateUrl: './candidate-experience-and-pension-page.html',
  styleUrl: './candidate-experience-and-pension-page.scss',
})
export class CandidateExperienceAndPensionPage extends CandidateSettingsBasePage {
  readonly screenName = 'Account-experience-and-pension';
  override readonly route = CandidateRoutes.experienceAndPension;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly userFilesService = inject(UserFilesService);
  private readonly openUrlService = inject(OpenUrlService);

  readonly specialisthours = signal(0);
  /** Null until somebody answers. */
  readonly hasRetirementRights = signal<boolean | null>(null);
  readonly retirementRightsType = signal<CandidateStippNL>(CandidateStippNL.StippBasic);
  readonly retirementrightsweeks = signal(0);
  readonly isStippReadOnly = signal(false);
  readonly stippproof = signal(buildUploadedFileInfo());
  readonly newProof = new FormControl<ChosenFile | null>(null);
  private readonly chosenProof = toSignal(this.newProof.valueChanges);

  /** The amount differs by country and year, so it stands with the texts. */
  readonly earnedThreshold = parseInt(this._('settings.income.earned'), 10) || 0;
  private readonly incomeQuestion = this.ctrl.translateService.translate('settings.income.question1', {
    earned: inject(Formats).amount(this.earnedThreshold),
  });
  /** The answer to whether it was no more than that. Null until somebody gives one. */
  readonly hasIncome = signal<boolean | null>(null);
  readonly lastyearincome = signal<number | null>(null);
  readonly disabledLastIncome = signal(false);

  private readonly stored = signal<object>({});
  private readonly fields = computed(() => ({
    retirementrights: this.getRetirementRights(),
    retirementrightsweeks: this.hasRetirementRights() ? this.retirementrightsweeks() : 0,
    lastyearincome: this.hasIncome() ? 0 : this.lastyearincome(),
  }));
  private readonly haveFieldsChanged = computed(() => JSON.stringify(this.fields()) !== JSON.stringify(this.stored()));
  protected readonly uploading = action();

  protected readonly rightsConfig = computed(() =>
    this.yesOrNo('retirementRights', this._('settings.hasretirementrights'), this.isStippReadOnly()),
  );
  protected readonly incomeConfig = computed(() =>
    this.yesOrNo('income', this.incomeQuestion, this.disabledLastIncome()),
  );
  protected readonly typeConfig = computed(() => ({
    name: 'retirementRightsType',
    label: this._('settings.retirementrightstype'),
    disabled: this.isStippReadOnly(),
    options: [
      { value: CandidateStippNL.StippBasic, label: this._('settings.retirementrightstype.basic') },
      { value: CandidateStippNL.StippPlus, label: this._('settings.retirementrightstype.plus') },
    ],
  }));

  protected override getStartupData(candidate: Candidate): void {
    const { retirementrights, retirementrightsweeks = 0 } = candidate.profile?.attr ?? {};
    const { lastyearincome = null, stippproof, stippproofurl } = candidate;
    const hasRights =
      retirementrights === CandidateStippNL.StippBasic || retirementrights === CandidateStippNL.StippPlus;
    this.specialisthours.set(candidate.specialisthours);
    this.hasRetirementRights.set(hasRights || (retirementrights === CandidateStippNL.NoStipp ? false : null));
    if (hasRights) this.retirementRightsType.set(retirementrights);
    // Without their weeks the page could never be saved.
    this.isStippReadOnly.set(hasRights && retirementrightsweeks > 0);
    this.retirementrightsweeks.set(retirementrightsweeks);
    this.stippproof.set(buildUploadedFileInfo(null, stippproof ? stippproofurl : ''));
    this.lastyearincome.set(lastyearincome);
    this.disabledLastIncome.set(lastyearincome !== null);
    this.hasIncome.set(lastyearincome === null ? null : lastyearincome === 0);
    this.stored.set(this.fields());
  }

  getRetirementRights(): CandidateStippNL | null {
    if (this.hasRetirementRights()) return this.retirementRightsType();
    return this.hasRetirementRights() === false ? CandidateStippNL.NoStipp : null;
  }

  override hasChanged(): boolean {
    return this.haveFieldsChanged() || this.hasNewProof();
  }

  /** What is left open is no mistake, as long as something else is told. */
  validateRetirementRights(): boolean {
    if (!this.features['retirementrights'] || !this.hasRetirementRights()) return true;
    return this.retirementrightsweeks() > 0 && (this.hasNewProof() || !!this.stippproof().url);
  }

  validateIncome(): boolean {
    if (!this.features['specialtaxrate'] || this.hasIncome() !== false || this.disabledLastIncome()) return true;
    return (this.lastyearincome() ?? 0) > this.earnedThreshold;
  }

  openStippWebsite(): void {
    void this.openUrlService.openUrl(this._('settings.retirementrights.url'));
  }

  protected override getFields(): object {
    return this.fields();
  }

  saveData(): Promise<void> {
    this.clearMessage();
    return this.uploading.run(
      async () => {
        await this.uploadStipp();
        if (this.haveFieldsChanged()) succeed(await this.sendFields());
      },
      () => this.ctrl.saved(this),
      (refusal) => this.refuse(refusal),
    );
  }

  private hasNewProof(): boolean {
    return !!this.hasRetirementRights() && !!this.chosenProof();
  }

  private async uploadStipp(): Promise<void> {
    const proof = this.newProof.value?.blob;
    if (!proof || !this.hasNewProof()) return;
    const { results } = succeed(await this.userFilesService.uploadStippProof(this.ctrl.candidate.id, proof));
    const stippproofurl = results?.[0]?.urls.regular;
    if (!stippproofurl) return;
    this.ctrl.candidate = Object.assign(this.ctrl.candidate, { stippproof: proof.name, stippproofurl });
    // If the other fields fail, trying again sends only them.
    this.stippproof.set(buildUploadedFileInfo(null, stippproofurl));
    this.newProof.reset();
  }

  private yesOrNo(name: string, label: string, disabled: boolean) {
    const options = [
      { value: true, label: this._('tk.yes') },
      { value: false, label: this._('tk.no') },
    ];
    return { name, label, disabled, inline: true, options };
  }
}
