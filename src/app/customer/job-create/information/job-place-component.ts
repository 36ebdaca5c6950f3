import { Component, computed, inject, input, type OnInit, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { minutesToTime, timeToMinutes } from '#core/common/dates/time-texts';
import { quietly } from '#core/errors/quietly';
import { AppController } from '#core/pages/app-controller';
import { Alert } from '#design-system/alert/alert';
import { Row } from '#design-system/row/row';
import { Toggle } from '#design-system/toggle/toggle';
import { JobDraft } from '#domain/jobs/job-draft';
import { type Job, JobPlace } from '#domain/jobs/job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { TimePicker } from '#shared/forms/date-pickers/time-picker';
import {
  CustomerLocationService,
  type ValidLocation,
} from '#shared/places/geolocation/locations/customer-location-service';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { isCarpoolOK, isPlaceKnown } from '../wizard/job-info-rules';
import { Missing } from '#shared/forms/missing';
import { CompanyUnits } from './company-units';
import { EditLocationComponent } from './edit-location-component';
import { toJobAddress } from './job-address';
import type { DisabledFields } from './job-locks';

const usualCarpoolTime = 60;

/** Where people work, for which branch, and how they get there. */
@Component({
  selector: 'brx-job-place',
  imports: [Alert, JobLocationOneLinerPipe, Missing, Row, TimePicker, Toggle, TranslatePipe],
  template: `
    @if (!hasValidAddress()) {
      <bxs-alert type="warning">{{ 'CreateJob.location.invalid' | translate }}</bxs-alert>
    }
    <div class="rows">
      @if (companyUnits.hasChoice) {
        <bxs-row
          [name]="'CreateJob.companyunit' | translate"
          [still]="disabledFields().companyUnit"
          (open)="chooseCompanyUnit()"
        >
          {{ companyUnitName() }}
        </bxs-row>
      }
      <bxs-row [name]="'CreateJob.where' | translate" [still]="disabledFields().location" (open)="openLocationPicker()">
        {{ job() | jobLocationOneLiner }}
        @if (job().additionalInformation) {
          <span>{{ job().additionalInformation }}</span>
        }
      </bxs-row>
      <div class="carpool">
        <bxs-toggle
          labelLeft
          spaceBetween
          [label]="'tk.createjob.carpool.label' | translate"
          [value]="isCarpool()"
          [disabled]="isAlwaysCarpool || disabledFields().carpool"
          (change)="toggleCarpool()"
        />
        @if (disabledFields().carpool) {
          <p class="soft">{{ 'editjob.fixed' | translate }}</p>
        }
        @if (isCarpool()) {
          <brx-time-picker
            fieldId="carpooltime"
            [label]="'tk.createjob.carpool.time.label' | translate"
            [disabled]="disabledFields().carpool"
            [time]="carpoolTime()"
            (timeChange)="setCarpoolTime($event)"
          />
          <brx-missing [when]="lacksCarpoolTime()">{{ 'CreateJob.missing.carpool' | translate }}</brx-missing>
        }
      </div>
      @if (contact()) {
        <bxs-row still [name]="'CreateJob.localcontactperson.title' | translate">{{ contact() }}</bxs-row>
      }
    </div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    .carpool {
      display: grid;
      gap: var(--space-3);
      padding: var(--space-3) var(--space-4);
    }
  `,
})
export class JobPlaceComponent implements OnInit {
  private readonly app = inject(AppController);
  private readonly draft = inject(JobDraft);
  private readonly locations = inject(CustomerLocationService);
  private readonly modals = inject(BrxModalService);
  protected readonly companyUnits = inject(CompanyUnits);

  readonly disabledFields = input.required<DisabledFields>();
  readonly changed = output();

  protected readonly job = this.draft.job;
  protected readonly isAlwaysCarpool = !!this.app.customer.isalwayscarpool;
  protected readonly contact = computed(() => {
    const { contactpersonfirstname, contactpersonlastname } = this.job();
    const names = this.app.features['jobscontactperson'] ? [contactpersonfirstname, contactpersonlastname] : [];
    return names.filter(Boolean).join(' ');
  });
  protected readonly companyUnitName = computed(() => this.companyUnits.nameOf(this.job().companyunit));
  protected readonly isCarpool = computed(() => this.job().sameloc === JobPlace.Carpool);
  protected readonly carpoolTime = computed(() => minutesToTime(this.job().carpooltime));
  protected readonly lacksCarpoolTime = computed(() => !isCarpoolOK(this.job()));
  /** From before carpool was switched off, to begin with when it is switched on again. */
  private readonly lastCarpoolTime = signal(usualCarpoolTime);
  /** The number of the address is being looked up: until then nothing is said against it. */
  private readonly isSearching = signal(true);
  protected readonly hasValidAddress = computed(() => {
    const { street, city, zip, country, latitude, longitude } = this.job();
    const isWhole = [street, city, zip].every((part) => part !== '') && !!country && latitude !== 0 && longitude !== 0;
    return isWhole && (isPlaceKnown(this.job()) || this.isSearching());
  });

  ngOnInit(): void {
    void this.findLocation();
  }

  /** An address that the company keeps has a number, which stands for it. */
  private async findLocation(): Promise<void> {
    const job = this.job();
    if (!job.locationId) {
      const address = this.locations.mapJobLocationToCustomerLocation(job);
      const locationId = await quietly(this.locations.getLocationId(address));
      if (locationId && !this.job().locationId) this.draft.change((changed) => (changed.locationId = locationId));
    }
    this.isSearching.set(false);
  }

  protected async chooseCompanyUnit(): Promise<void> {
    const before = this.job().companyunit;
    await this.companyUnits.choose();
    if (before !== this.job().companyunit) this.changed.emit();
  }

  protected async openLocationPicker(): Promise<void> {
    const { locationId } = this.job();
    const chosen = await this.modals.openModal<ValidLocation>(EditLocationComponent, { locationId });
    if (!chosen) return;
    this.draft.change((job) => {
      Object.assign(job, toJobAddress(chosen));
      if (job.sameloc !== JobPlace.Carpool) job.sameloc = JobPlace.Elsewhere;
    });
    this.changed.emit();
  }

  protected toggleCarpool(): void {
    const isOn = !this.isCarpool();
    if (!isOn) this.lastCarpoolTime.set(this.job().carpooltime || usualCarpoolTime);
    const carpooltime = isOn ? this.lastCarpoolTime() : 0;
    const sameloc = isOn ? JobPlace.Carpool : JobPlace.Elsewhere;
    this.draft.change((job) => Object.assign(job, { sameloc, carpooltime } satisfies Partial<Job>));
    this.changed.emit();
  }

  protected setCarpoolTime(time: string): void {
    this.draft.change((job) => (job.carpooltime = timeToMinutes(time)));
    this.changed.emit();
  }
}
