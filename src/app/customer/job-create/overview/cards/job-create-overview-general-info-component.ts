import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Row } from '#design-system/row/row';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { OverviewSection } from '../overview-section';
import type { GeneralInfo } from '../vacancy-overview';

/** What the work is, and where. */
@Component({
  selector: 'brx-job-create-overview-general-info',
  imports: [DurationPipe, JobLocationOneLinerPipe, OverviewSection, Row, TranslatePipe],
  template: `
    <brx-overview-section
      [heading]="'CreateJob.jobinfo' | translate"
      [link]="'CreateJob.Edit' | translate"
      [linkName]="'CreateJob.adjustInfo' | translate"
      (edit)="edit.emit()"
    >
      <div class="rows">
        @if (info().title) {
          <bxs-row still [name]="'CreateJob.title' | translate">{{ info().title }}</bxs-row>
        }
        <bxs-row still [name]="'tk.function' | translate">{{ info().functionName }}</bxs-row>
        <bxs-row still [name]="'tk.subfunction' | translate">{{ info().subfunctionName }}</bxs-row>
        <bxs-row still [name]="'tk.description' | translate">{{ info().description }}</bxs-row>
        @if (info().hasdress) {
          <bxs-row still [name]="'CreateJob.specialclothing' | translate">{{ info().dress }}</bxs-row>
        }
        <bxs-row still [name]="'tk.location' | translate">
          {{ address() | jobLocationOneLiner }}
          @if (info().sameloc === 'C') {
            <span class="dotted">
              <span>{{ 'CreateJob.carpool' | translate }}</span>
              <span>{{ 'CreateJob.come' | translate: { time: info().carpooltime | duration: 'hourminutes' } }}</span>
            </span>
          }
        </bxs-row>
      </div>
    </brx-overview-section>
  `,
})
export class JobCreateOverviewGeneralInfoComponent {
  readonly info = input.required<GeneralInfo>();
  readonly edit = output();

  protected address() {
    const { street = '', nr = '', bus = '', zip = '', city = '' } = this.info();
    return { street, nr, bus, zip, city };
  }
}
