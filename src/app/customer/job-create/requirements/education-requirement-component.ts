import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { lookFor } from '#core/common/values/find-text';
import { debounceTime } from 'rxjs';
import type { ApiEducationCategory } from '#api/core/models/references';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { TextInput } from '#design-system/text-input/text-input';
import type { EducationFieldRequirement } from '#domain/vacancies/job-states/job-states';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** In which fields candidates must have studied: the main ones, then what of them. Closes with them once they are saved. */
@Component({
  selector: 'brx-education-requirement',
  imports: [Button, Checkbox, ScreenFrame, TextInput, TranslatePipe],
  templateUrl: './education-requirement-component.html',
  styles: `
    bxs-checkbox {
      display: flex;
      min-height: var(--touch);
      padding: 0 var(--space-4);
    }

    details bxs-checkbox {
      padding: 0;
    }
  `,
})
export class EducationRequirementComponent extends BasePage {
  override readonly screenName = 'Job-education-fields';
  private readonly modals = inject(BrxModalService);

  readonly categories = input.required<readonly ApiEducationCategory[]>();
  readonly chosen = input.required<readonly EducationFieldRequirement[]>();
  /** 1 for main fields, 2 for what of them. */
  readonly step = input(1);

  protected readonly currentStep = linkedSignal(() => this.step());
  protected readonly mainFields = linkedSignal<ReadonlySet<number>>(
    () => new Set(this.chosen().map(({ category }) => category)),
  );
  protected readonly subFields = linkedSignal<ReadonlySet<number>>(
    () => new Set(this.chosen().flatMap(({ subcategory }) => subcategory ?? [])),
  );

  protected readonly query = signal('');
  private readonly settledQuery = toSignal(toObservable(this.query).pipe(debounceTime(300)), { initialValue: '' });
  private readonly named = computed(() => this.categories().filter(({ name }) => name));
  protected readonly filtered = computed(() => this.named().filter(({ name }) => lookFor(this.settledQuery())(name)));
  private readonly chosenCategories = computed(() => this.named().filter(({ id }) => this.mainFields().has(id)));
  /** Those of the chosen fields that have more to choose from. */
  protected readonly divided = computed(() =>
    this.chosenCategories()
      .map(({ subcategories, ...field }) => ({ ...field, subcategories: subcategories.filter(({ name }) => name) }))
      .filter(({ subcategories }) => subcategories.length),
  );
  protected readonly displaySubCategories = computed(() => this.divided().length > 0);

  protected toggle(fields: typeof this.mainFields, id: number, isChosen: boolean): void {
    fields.update((before) => new Set(isChosen ? [...before, id] : [...before].filter((one) => one !== id)));
  }

  protected onClickNext(): void {
    this.query.set('');
    if (this.currentStep() === 1 && this.displaySubCategories()) this.currentStep.set(2);
    else this.onClickSave();
  }

  private onClickSave(): void {
    const fields = this.chosenCategories().flatMap(({ id: category, subcategories }): EducationFieldRequirement[] => {
      const parts = subcategories.filter(({ id }) => this.subFields().has(id));
      return parts.length ? parts.map(({ id }) => ({ category, subcategory: id })) : [{ category, subcategory: null }];
    });
    void this.modals.dismiss(fields);
  }

  override goBack(): void {
    if (this.currentStep() === 2) this.currentStep.set(1);
    else void this.modals.dismiss();
  }
}
