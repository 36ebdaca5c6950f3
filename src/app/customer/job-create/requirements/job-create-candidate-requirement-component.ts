import { booleanAttribute, Component, computed, effect, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Row } from '#design-system/row/row';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import type {
  BaseJobState,
  EducationFieldRequirement,
  LevelRequirement,
} from '#domain/vacancies/job-states/job-states';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { LoadState } from '../wizard/load-state';
import { Missing } from '#shared/forms/missing';
import { AccessoriesModal, type Accessory } from './accessories-modal';
import type { accessoryTexts } from './accessory-texts';
import { EducationRequirementComponent } from './education-requirement-component';
import type { ItemToRate } from './item-to-rate';
import { JobCreateCandidateRequirementWithLevelRatingComponent } from './job-create-candidate-requirement-with-level-rating-component';
import { ratedRequirements, type RatedRequirement } from './rated-requirements';
import { RequirementLists } from './requirement-lists';
import { RequirementNames } from './requirement-names';

export interface CandidateRequirementValues extends Pick<
  BaseJobState,
  'languages' | 'educationFields' | 'vehicles' | 'software' | 'equipment' | 'programmingLanguages'
> {
  /** Null when no diploma is asked for. */
  readonly education: number | null;
  readonly isValid: boolean;
}

const noEducation = 'none';

/** What candidates must bring to the job. It changes the vacancy that is being made, and keeps nothing itself. */
@Component({
  selector: 'brx-job-create-candidate-requirement',
  imports: [LoadState, Missing, Row, TranslatePipe],
  providers: [RequirementLists, RequirementNames],
  templateUrl: './job-create-candidate-requirement-component.html',
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class JobCreateCandidateRequirementComponent {
  private readonly baseJob = inject(BaseJobStateService);
  private readonly modals = inject(BrxModalService);
  private readonly selector = inject(BrxSelectorService);
  private readonly texts = inject(AppTranslateService);
  protected readonly names = inject(RequirementNames);
  protected readonly source = inject(RequirementLists);

  /** Nobody goes on without one. */
  readonly needsLanguage = input(false, { transform: booleanAttribute });
  readonly valuesChanged = output<CandidateRequirementValues>();

  protected readonly lists = this.source.lists;
  private readonly job = toSignal(this.baseJob.job$, { requireSync: true });

  private readonly values = computed((): CandidateRequirementValues => {
    const { languages, educationId, educationFields, vehicles, software, equipment, programmingLanguages } = this.job();
    return {
      languages,
      educationFields,
      vehicles,
      software,
      equipment,
      programmingLanguages,
      education: educationId ?? null,
      isValid: !!languages?.length,
    };
  });
  protected readonly lacksLanguage = computed(() => this.needsLanguage() && !this.values().isValid);

  constructor() {
    void this.source.load();
    effect(() => this.valuesChanged.emit(this.values()));
  }

  openLanguageModal(): Promise<void> {
    return this.openRated('languages');
  }

  openSoftwareModal(): Promise<void> {
    return this.openRated('software');
  }

  openProgrammingLanguagesModal(): Promise<void> {
    return this.openRated('programmingLanguages');
  }

  private async openRated(kind: RatedRequirement): Promise<void> {
    const chosen = this.job()[kind] ?? [];
    const levelOf = (id: number) => chosen.find((one) => Number(one.id) === id)?.level ?? null;
    const allItemsToRate = this.lists()[kind]?.map(({ id, name }): ItemToRate => ({ id, name, level: levelOf(id) }));
    const given = { ...ratedRequirements[kind], allItemsToRate };
    const items = await this.modals.openModal<ItemToRate[]>(
      JobCreateCandidateRequirementWithLevelRatingComponent,
      given,
    );
    if (!items) return;
    const levels: LevelRequirement[] = items.map(({ id, level }) => ({ id, level }));
    this.baseJob.updateJobProperties({ [kind]: levels });
  }

  async openSelectorEducation(): Promise<void> {
    const none = { id: null, value: noEducation, name: this.texts.translate('tk.createJob.academicstudy.noEducation') };
    const list = [none, ...(this.lists().educations ?? [])];
    const title = this.texts.translate('createjob.academicstudy');
    const { choice } = await this.selector.open(title, list, this.job().educationId ?? noEducation);
    if (choice) this.baseJob.updateJobProperties({ educationId: choice.id });
  }

  async openSelectorCategoryEducation(step: 1 | 2): Promise<void> {
    const { educationFields: chosen = [] } = this.job();
    const given = { categories: this.lists().educationFields, chosen, step };
    const educationFields = await this.modals.openModal<EducationFieldRequirement[]>(
      EducationRequirementComponent,
      given,
    );
    if (educationFields) this.baseJob.updateJobProperties({ educationFields });
  }

  async openVehiclesModal(): Promise<void> {
    const before = this.job().vehicles?.map(({ vehicle: type, required }) => ({ type, required }));
    const chosen = await this.openAccessories('vehicles', before);
    const vehicles = chosen?.map(({ type: vehicle, required }) => ({ vehicle, required }));
    if (vehicles) this.baseJob.updateJobProperties({ vehicles });
  }

  async openEquipmentsModal(): Promise<void> {
    const before = this.job().equipment?.map(({ equipment: type, required }) => ({ type, required }));
    const chosen = await this.openAccessories('equipment', before);
    const equipment = chosen?.map(({ type: equipment, required }) => ({ equipment, required }));
    if (equipment) this.baseJob.updateJobProperties({ equipment });
  }

  private openAccessories<Type extends string>(
    kind: keyof typeof accessoryTexts,
    chosen: readonly Accessory<Type>[] = [],
  ) {
    return this.modals.openModal<readonly Accessory<Type>[]>(AccessoriesModal, { kind, chosen });
  }
}
