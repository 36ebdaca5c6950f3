import { computed, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { equipmentCatalogue, vehicleCatalogue } from '#domain/equipment/catalogues';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import type { RatedRequirement } from './rated-requirements';
import { RequirementLists } from './requirement-lists';

/** What the vacancy asks of candidates, in words. */
@Injectable()
export class RequirementNames {
  private readonly lists = inject(RequirementLists).lists;
  private readonly texts = inject(AppTranslateService);
  private readonly job = toSignal(inject(BaseJobStateService).job$, { requireSync: true });

  readonly selectedLanguages = this.namesOf('languages');
  readonly selectedSoftware = this.namesOf('software');
  readonly selectedProgrammingLanguages = this.namesOf('programmingLanguages');
  readonly selectedEducation = computed(
    () => this.lists().educations?.find(({ id }) => id === this.job().educationId)?.name,
  );
  readonly selectedVehicles = computed(() => {
    const types = this.job().vehicles?.map(({ vehicle }) => vehicle) ?? [];
    return this.inWords(vehicleCatalogue.filter(({ type }) => types.includes(type)));
  });
  readonly selectedEquipments = computed(() => {
    const types = this.job().equipment?.map(({ equipment }) => equipment) ?? [];
    return this.inWords(equipmentCatalogue.filter(({ type }) => types.includes(type)));
  });
  /** The form keeps them while no education is asked for, in case it is again. */
  private readonly fields = computed(() => (this.job().educationId && this.job().educationFields) || []);
  readonly selectedCategories = computed(() => {
    const chosen = this.fields().map(({ category }) => category);
    return joinNames(this.lists().educationFields?.filter(({ id }) => chosen.includes(id)));
  });
  readonly selectedSubcategories = computed(() => {
    const chosen = this.fields().map(({ subcategory }) => subcategory);
    const fields = this.lists().educationFields?.flatMap(({ subcategories }) => subcategories);
    return joinNames(fields?.filter(({ id }) => chosen.includes(id)));
  });

  private inWords(accessories: readonly { readonly translationKey: string }[]): string {
    return joinNames(accessories.map(({ translationKey }) => ({ name: this.texts.translate(translationKey) })));
  }

  private namesOf(kind: RatedRequirement) {
    return computed(() => {
      const ids = this.job()[kind]?.map(({ id }) => Number(id)) ?? [];
      return joinNames(this.lists()[kind]?.filter(({ id }) => ids.includes(id)));
    });
  }
}

const joinNames = (list: readonly { readonly name?: string | null }[] = []) =>
  list
    .map(({ name }) => name)
    .filter(Boolean)
    .join(', ');
