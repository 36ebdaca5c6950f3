import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { ChurchDE, MaritalStatuses } from '#core/common/work/candidate-kinds';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Row } from '#design-system/row/row';
import { type CandidateTaxInformation, CandidateTaxService } from '#domain/profile/candidate-tax-service';
import { type CandidateTaxInfo, findTaxFaults, withChildren, withTaxDefaults } from '#domain/profile/tax-rules';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import type { SelectorItem } from '#shared/dialogs/selector/selector-types';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateTaxIdInput } from '#shared/people/profile/candidate-tax-id-input';
import { churches, maritalStatuses, taxBrackets } from './tax-choices';

/** What the German tax office wants to know of an employee. */
@Component({
  selector: 'brx-candidate-tax-information',
  imports: [
    Button,
    CandidateTaxIdInput,
    FormErrors,
    NumberPickerComponent,
    ReactiveFormsModule,
    Row,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './candidate-tax-information-page.html',
  styleUrl: './candidate-tax-information-page.scss',
})
export class CandidateTaxInformationPage extends BasePage {
  readonly screenName = 'Candidate-tax-information';
  override readonly route = CandidateRoutes.taxInformation;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly candidateTaxDeService = inject(CandidateTaxService);
  private readonly selectorService = inject(BrxSelectorService);

  readonly hasEEANationality = !!this.ctrl.candidate.hasEEANationality;
  readonly originalCandidateTaxInfo = signal<Partial<CandidateTaxInformation>>({});
  /** As it was stored, or when somebody last said how many children the tax office knows of. */
  private told = withTaxDefaults({}, this.hasEEANationality);
  readonly candidateTaxInfo = signal(this.told);
  readonly taxId = new FormControl('', { nonNullable: true });
  private readonly typedTaxId = toSignal(this.taxId.valueChanges, { initialValue: '' });
  private readonly taxIdStatus = toSignal(this.taxId.statusChanges, { initialValue: 'VALID' });

  readonly faults = computed(() => findTaxFaults(this.candidateTaxInfo()));
  readonly isValidForm = computed(
    () => !this.faults().invalidTaxMaritalCombination && !!this.candidateTaxInfo().church,
  );
  readonly isValidTaxId = computed(() => this.taxIdStatus() === 'VALID');
  /** What was filled in for somebody counts as a change, so that it can be saved. */
  readonly hasChanged = computed(() => {
    const now = { ...this.candidateTaxInfo(), taxId: this.typedTaxId() };
    const { taxId, ...others } = this.originalCandidateTaxInfo();
    const stored: Record<string, unknown> = { ...others, taxId: taxId ?? '' };
    return Object.entries(now).some(([field, value]) => value !== stored[field]);
  });
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    // Nothing is stored for those who have never been here, which a refusal tells, too.
    const answer = await this.candidateTaxDeService.getTaxInformation();
    const result = (answer as { result?: Partial<CandidateTaxInformation> | null }).result ?? {};
    this.originalCandidateTaxInfo.set(result);
    this.told = withTaxDefaults(result, this.hasEEANationality);
    this.candidateTaxInfo.set(this.told);
    this.taxId.setValue(result.taxId ?? '');
  }

  openMaritalSelector(): Promise<void> {
    const { maritalStatus } = this.candidateTaxInfo();
    return this.choose('settings.maried', maritalStatuses, maritalStatus ?? MaritalStatuses.Single, (value) => ({
      maritalStatus: value,
    }));
  }

  openTaxBracketSelector(): Promise<void> {
    const { taxBracket } = this.candidateTaxInfo();
    return this.choose('settings.taxbracket', taxBrackets, taxBracket, (value) => ({ taxBracket: value }));
  }

  openChurchSelector(): Promise<void> {
    const { church } = this.candidateTaxInfo();
    return this.choose('settings.church', churches, church ?? '', (value) => ({ church: value }));
  }

  /** The field is empty for a moment while somebody types another number, which says nothing about the tax office. */
  childrenChanged(children: number): void {
    const { officialChildren } = withChildren(this.told, children);
    this.candidateTaxInfo.update((info) => ({ ...info, children, officialChildren }));
  }

  officalChildrenChanged(officialChildren: number): void {
    this.candidateTaxInfo.update((info) => ({ ...info, officialChildren }));
    this.told = this.candidateTaxInfo();
  }

  saveTaxInfo(): Promise<void> {
    const info = this.candidateTaxInfo();
    // The server may have null for both.
    const maritalStatus = info.maritalStatus ?? MaritalStatuses.Single;
    const church = info.church ?? ChurchDE.None;
    return this.saving.run(
      async () => {
        succeed(
          await this.candidateTaxDeService.saveTaxInformation({
            ...info,
            maritalStatus,
            church,
            taxId: this.taxId.value,
          }),
        );
        await quietly(this.ctrl.getCandidate());
      },
      () => this.ctrl.saved(this),
    );
  }

  private async choose<Item extends SelectorItem>(
    title: string,
    list: readonly Item[],
    current: Item['value'] | '',
    change: (value: Item['value']) => Partial<CandidateTaxInfo>,
  ): Promise<void> {
    const { choice } = await this.selectorService.open(this._(title), list, current, { translateName: true });
    if (choice) this.candidateTaxInfo.update((info) => ({ ...info, ...change(choice.value) }));
  }
}
