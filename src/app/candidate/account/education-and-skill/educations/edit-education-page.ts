import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormsModule, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { endOfYear, addYears } from 'date-fns';
import { firstValueFrom, type Observable, Subject } from 'rxjs';
import type { ApiEducationRequest } from '#api/core/models/educations';
import type { ApiEducationCategory, ApiEducationEstablishment } from '#api/core/models/references';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { optionalReadResult } from '#core/transport/rest-results';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { Textarea } from '#design-system/textarea/textarea';
import { Toggle } from '#design-system/toggle/toggle';
import { CandidateEducationReferencesService } from '#domain/profile/candidate-education-references-service';
import { CandidatesEducationService, type EducationOption } from '#domain/profile/candidates-education-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import type { ConfirmModalConfig } from '#shared/dialogs/notice/confirm-modal';
import { Confirmation } from '#shared/dialogs/notice/confirmation';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { type ChosenFile, UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { buildUploadedFileInfo, type UploadedFileInfo } from '#shared/documents/upload/uploaded-file-info';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { type EducationForm, getEducationFormGroup, otherEstablishment, toEducationRequest } from './education-form';

type Choice = 'degreeId' | 'establishment' | 'educationCategoryId' | 'educationSubcategoryId';

const removal: ConfirmModalConfig = {
  title: 'tk.account.educationandskills.educations.removeQuestion',
  text: 'tk.account.educationandskills.educations.removeText',
  confirmButtonText: 'tk.account.educationandskills.educations.removeEducation',
  cancelButtonText: 'tk.account.educationandskills.educations.removeKeep',
  type: 'danger',
};

/** Adds an education with its diploma, or changes one. */
@Component({
  selector: 'brx-edit-education',
  imports: [
    Alert,
    Button,
    DatePicker,
    FormsModule,
    Icon,
    ReactiveFormsModule,
    Row,
    ScreenFrame,
    Textarea,
    TextInput,
    Toggle,
    TranslatePipe,
    UploadPhotoOrFileComponent,
  ],
  templateUrl: './edit-education-page.html',
  styleUrl: './edit-education-page.scss',
})
export class EditEducationPage extends BasePage {
  readonly screenName = 'Education-And-Skill-Education-Edit';
  override readonly route = CandidateRoutes.educationAndSkillEducationEdit;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly educationsService = inject(CandidatesEducationService);
  private readonly confirmation = inject(Confirmation);
  private readonly missingInformation = inject(CandidateMissingInformationService);
  private readonly once = inject(Once);
  private readonly references = inject(CandidateEducationReferencesService);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly given = inputOf(CandidateRoutes.educationAndSkillEducationEdit);

  protected readonly saving = action();
  /** Set as soon as the education is stored: if its diploma fails, trying again must not add a second one. */
  protected readonly educationId = signal(this.given?.education?.id);
  /** What went out from here first. If it has arrived without an answer, the next press only changes it. */
  private firstSent?: ApiEducationRequest;
  protected readonly latest = endOfYear(addYears(new Date(), 10));
  protected readonly diplomaTypes = ['image/jpg', 'image/jpeg', 'image/png', 'application/pdf'];

  private readonly degrees = signal<readonly EducationOption[]>([]);
  private readonly establishments = signal<readonly ApiEducationEstablishment[]>([]);
  private readonly categories = signal<readonly ApiEducationCategory[]>([]);
  protected readonly form: EducationForm = getEducationFormGroup(this.given?.education, undefined, (degreeId) =>
    this.asksForSchool(degreeId),
  );
  protected readonly diploma = new FormControl<ChosenFile | null>(null);
  protected readonly storedDiploma = signal<UploadedFileInfo | null>(null);

  private readonly changes$$ = new Subject<ReturnType<EducationForm['getRawValue']>>();
  protected readonly values = toSignal(this.changes$$, { initialValue: this.form.getRawValue() });
  protected readonly showEstablishment = computed(() => this.asksForSchool(this.values().degreeId));
  protected readonly isOtherEstablishment = computed(() => this.values().establishment === otherEstablishment);
  private readonly subcategories = computed(
    () => this.categories().find(({ id }) => id === this.values().educationCategoryId)?.subcategories ?? [],
  );
  private readonly options = computed(() => ({
    degreeId: this.degrees(),
    establishment: [
      { id: otherEstablishment, name: this._('createsfx.workingresources.other') },
      ...this.establishments(),
    ],
    educationCategoryId: this.categories(),
    educationSubcategoryId: this.subcategories(),
  }));

  constructor() {
    super();
    this.form.valueChanges.subscribe(() => this.changes$$.next(this.form.getRawValue()));
  }

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    if (!this.given) return this.backToOpener(); // A reload has lost what was to be changed.
    const [degrees, establishments, categories, diploma] = await Promise.all([
      firstValueFrom(this.educationsService.educationOptions$),
      firstValueFrom(this.references.establishments$),
      firstValueFrom(this.references.educationCategories$),
      this.readDiploma(),
    ]);
    this.degrees.set(degrees.filter(({ name }) => name));
    this.establishments.set(establishments);
    this.categories.set(categories.filter(({ name }) => name));
    if (diploma) this.storedDiploma.set(buildUploadedFileInfo(null, diploma));
    const chosen = this.form.controls.educationSubcategoryId.value;
    const category = categories.find(({ subcategories }) => subcategories.some(({ id }) => id === chosen));
    this.form.patchValue({ educationCategoryId: category?.id });
  }

  private async readDiploma(): Promise<string | undefined> {
    const educationId = this.educationId();
    if (!educationId) return undefined;
    const diploma$ = this.educationsService.getCandidateEducationDiploma({ ...this.ofCandidate(), educationId });
    return (await firstValueFrom(diploma$.pipe(optionalReadResult())))?.url;
  }

  protected nameOf(field: Choice): string {
    const value = this.values()[field];
    const options: readonly { readonly id: number | null; readonly name: string }[] = this.options()[field];
    return options.find(({ id }) => id === value)?.name ?? this._('tk.account.educationandskills.educations.choose');
  }

  protected async choose(field: Choice, title: string): Promise<void> {
    const options: readonly { readonly id: number | null; readonly name: string }[] = this.options()[field];
    const named = options.filter(({ name }) => name);
    const { choice } = await this.selectorService.open(this._(title), named, this.values()[field], {
      showSearch: true,
    });
    if (!choice) return;
    this.form.markAsDirty();
    this.form.patchValue({
      [field]: choice.id,
      ...(field === 'educationCategoryId' && { educationSubcategoryId: undefined }),
    });
  }

  protected nameSchool(establishmentOther: string | null): void {
    this.form.markAsDirty();
    this.form.patchValue({ establishmentOther: establishmentOther ?? '' });
  }

  protected save(): Promise<void> {
    return this.saving.run(
      () => this.send(),
      () => {
        this.missingInformation.setMissingItemDone(CandidateRoutes.educationAndSkillEducation);
        return this.leave('tk.account.educationandskills.educations.addSuccess');
      },
    );
  }

  private async send(): Promise<void> {
    const id = this.educationId();
    if (this.form.dirty || !id) {
      const education = toEducationRequest(this.form, this.showEstablishment());
      const stored = id ? await this.update(id, education) : await this.add(education);
      this.educationId.set(stored.id);
    }
    if (this.values().graduated && this.diploma.dirty) await this.updateEducationDiplomaFile();
  }

  private update(educationId: number, education: ApiEducationRequest) {
    return this.sent(
      this.educationsService.updateCandidateEducation({ ...this.ofCandidate(), educationId, education }),
    );
  }

  private async add(education: ApiEducationRequest) {
    let isSent = false;
    const stored = await this.once.create({
      content: 'education',
      details: (this.firstSent ??= education),
      send: () => {
        isSent = true;
        return this.educationsService.addCandidateEducation({ ...this.ofCandidate(), education });
      },
      find: () => this.readAll(),
    });
    if (isSent) return stored;
    this.educationId.set(stored.id);
    return this.update(stored.id, education);
  }

  private async readAll() {
    return (await this.sent(this.educationsService.getCandidateEducations(this.ofCandidate()))).educations;
  }

  private async updateEducationDiplomaFile(): Promise<void> {
    const education = { ...this.ofCandidate(), educationId: this.educationId()! };
    const blob = this.diploma.value?.blob;
    if (blob) await this.sent(this.educationsService.uploadCandidateEducationDiploma({ ...education, blob }));
    else if (this.storedDiploma()) await this.sent(this.educationsService.deleteCandidateEducationDiploma(education));
  }

  protected async deleteEducation(educationId: number): Promise<void> {
    if (!(await this.confirmation.isSure(removal))) return;
    await this.saving.run(
      () =>
        this.once.change(
          ['education', educationId],
          () => this.educationsService.deleteEducation({ ...this.ofCandidate(), educationId }),
          async () => (await this.readAll()).every(({ id }) => id !== educationId),
        ),
      () => this.leave('tk.account.educationandskills.educations.deleteSuccess'),
    );
  }

  private leave(toast: string): unknown {
    void this.ctrl.showToast(toast, true);
    return this.goBack();
  }

  private asksForSchool(degreeId?: number | null): boolean {
    const degree = this.degrees().find(({ id }) => id === degreeId);
    // Of a degree that isn't in the list nobody knows: the school that is there stays.
    const { establishment, establishmentOther } = this.given?.education ?? {};
    return degree ? degree.requiresestablishment : !!(establishment || establishmentOther);
  }

  private ofCandidate() {
    return { candidateId: this.ctrl.candidate.id };
  }

  private sent<Answer>(change: Observable<Answer>): Promise<Answer> {
    return firstValueFrom(change, { defaultValue: undefined as Answer });
  }
}
