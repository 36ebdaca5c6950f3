import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { succeed } from '#core/transport/refusal';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Row } from '#design-system/row/row';
import { Textarea } from '#design-system/textarea/textarea';
import type { Licence } from '#domain/master-data/master-data-lists';
import { ReferenceService } from '#domain/master-data/reference-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { CreateSfxStep } from './create-sfx-step';
import { CreateSfxStepBase } from './create-sfx-step-base';

/** What people must have or know. */
@Component({
  selector: 'brx-qualifications-create-sfx',
  imports: [Checkbox, CreateSfxStep, FormsModule, Row, Textarea, TranslatePipe],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.qualifications.title' | translate">
      <p class="soft">{{ 'tk.pleaseSelectWhatIsApplicable' | translate }}</p>
      @if (options()?.showDriverLicence) {
        <div class="rows">
          <bxs-row
            id="btnLicenceAbg"
            [name]="'createsfx.qualifications.driverslicences' | translate"
            (open)="chooseLicences()"
          >
            {{ licenceNames() || ('createsfx.qualifications.nolicence' | translate) }}
          </bxs-row>
        </div>
        @if (licenceIds().length < minimum()) {
          <p class="soft" role="status">{{ 'createsfx.minimum' | translate: { count: minimum() } }}</p>
        }
      }
      <section class="card fields">
        <bxs-checkbox
          [text]="'createsfx.qualifications.experienceeducation' | translate"
          [value]="needsExperience()"
          (valueChanged)="needsExperience.set(!!$event)"
        />
        @if (needsExperience()) {
          <bxs-textarea
            required
            [label]="'createsfx.qualifications.details' | translate"
            [charLimit]="1000"
            [rows]="3"
            [ngModel]="details()"
            (ngModelChange)="details.set($event ?? '')"
          />
        }
      </section>
      @if (asksGoodConduct()) {
        <section class="card fields">
          <h2>{{ 'createsfx.certifications.title' | translate }}</h2>
          <bxs-checkbox
            [text]="'createsfx.qualifications.goodconduct' | translate"
            [value]="needsGoodConduct()"
            (valueChanged)="needsGoodConduct.set(!!$event)"
          />
        </section>
      }
    </brx-create-sfx-step>
  `,
})
export class QualificationsCreateSfx extends CreateSfxStepBase {
  readonly stepKeyType = 'qualifications';
  private readonly references = inject(ReferenceService);
  private readonly selectorService = inject(BrxSelectorService);

  private readonly licences = signal<readonly Licence[]>([]);
  private readonly certificateIds = signal<readonly number[]>([]);
  readonly licenceIds = signal<readonly Licence['id'][]>([]);
  readonly needsExperience = signal(false);
  readonly details = signal('');
  readonly needsGoodConduct = signal(false);

  protected readonly minimum = computed(() => this.options()?.minimum ?? 0);
  protected readonly asksGoodConduct = computed(() => !!this.options()?.showCertificateOfGoodConduct);
  protected readonly licenceNames = computed(() =>
    this.licences()
      .filter(({ id }) => this.licenceIds().includes(id))
      .map(({ name }) => name)
      .join(', '),
  );

  readonly isValid = computed(
    () => (!this.needsExperience() || !!this.details().trim()) && this.licenceIds().length >= this.minimum(),
  );
  readonly result = computed(() => ({
    educationRequired: this.needsExperience(),
    experienceRequired: this.needsExperience(),
    qualificationDetails: this.needsExperience() ? this.details() : undefined,
    licenceIds: this.licenceIds(),
    certificateIds: this.certificateIds(),
    goodConductCertificateRequired: this.asksGoodConduct() ? this.needsGoodConduct() : undefined,
  }));

  protected override async fetchData(): Promise<void> {
    const id = this.sfxFlow.createFlowSubfunctionId;
    const [usual, licences, qualifications, certificates] = await Promise.all([
      this.subfunctionCtrl.getDriverLicences(id),
      this.subfunctionCtrl.getAllDriverLicences(),
      this.subfunctionCtrl.getQualifications(id),
      firstValueFrom(this.references.getCertificatesBySubfunctionId(id)),
    ]);
    const defaults = succeed(usual).results.filter(({ isDefault }) => isDefault);
    this.licences.set(licences);
    this.licenceIds.set(licences.map((one) => one.id).filter((one) => defaults.some(({ id }) => id === one)));
    this.certificateIds.set(certificates.map((one) => one.id));
    const details = succeed(qualifications).result?.qualificationDetails ?? '';
    this.details.set(details);
    this.needsExperience.set(!!details);
    this.needsGoodConduct.set(!!this.options()?.defaultCertificateOfGoodConduct);
  }

  protected async chooseLicences(): Promise<void> {
    const list = this.licences().map(({ id, name }) => ({ id, name, selected: this.licenceIds().includes(id) }));
    const title = this._('createsfx.qualifications.driverslicences');
    const { choice } = await this.selectorService.open(title, list, undefined, { multiSelect: true } as const);
    if (choice) this.licenceIds.set(choice.map(({ id }) => id));
  }
}
