import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Formats } from '#shared/formats/formats';
import type { EmploymentTabViewModel, JobHeaderViewModel, JobTabViewModel } from './strategies/job-view-models';

/** The recourse motives of French law that mean the same for who comes. */
const motives: Readonly<Record<string, readonly number[]>> = {
  replacement: [2, 5],
  position: [3, 6, 7],
  increase: [1, 4],
};
const statutes: Readonly<Record<string, string | undefined>> = {
  B: 'CreateJob.categoryTypeB',
  W: 'CreateJob.categoryTypeW',
};

type Fact = readonly [label: string, value: string | undefined];

/** What French law has people read before they sign for a job. */
@Component({
  selector: 'brx-employment-tab',
  imports: [Button, TranslatePipe],
  template: `
    @for (employment of employments(); track $index) {
      @for (group of employment; track group.title) {
        <h2>{{ group.title | translate }}</h2>
        <dl>
          @for (fact of group.facts; track fact[0]) {
            <dt>{{ fact[0] | translate }}</dt>
            <dd>{{ fact[1] }}</dd>
          }
        </dl>
      }
    }
    @if (job().informationDoc.link; as link) {
      <h2>{{ 'jobdetail.employment.jobsheet' | translate }}</h2>
      <p>{{ 'jobdetail.employment.jobsheetinfo' | translate }}</p>
      <bxs-button class="text-only no-padding" (click)="openJobSheet.emit(link)">
        {{ 'jobdetails.employment.viewjobsheet' | translate }}
      </bxs-button>
    }
  `,
  styleUrl: './job-tab.scss',
  styles: `
    dl {
      display: grid;
      grid-template-columns: minmax(0, 2fr) minmax(0, 3fr);
      gap: var(--space-2) var(--space-4);
      width: 100%;
      margin: 0;
    }

    dt {
      color: var(--ink-soft);
    }

    dd {
      margin: 0;
      overflow-wrap: anywhere;
    }
  `,
})
export class EmploymentTab {
  private readonly formats = inject(Formats);
  private readonly texts = inject(AppTranslateService);

  readonly tab = input.required<EmploymentTabViewModel>();
  readonly header = input.required<JobHeaderViewModel>();
  readonly job = input.required<JobTabViewModel>();
  readonly openJobSheet = output<string>();

  protected readonly employments = computed(() =>
    this.tab().employments.map((employment) => {
      const { subfunctionStatute, wtCategoryDescription, grossPerHour } = this.tab();
      const { street, nr: number, bus, zip: zipcode, city } = this.job().location;
      const address = formatAddressOneLine({ street, number, bus, zipcode, city }, true);
      const wage = this.formats.amount(grossPerHour);
      return [
        group('generalinfo', [
          ['worklocation', `${this.header().subTitle}, ${address}`],
          ['motive', employment.motive.name],
          ...this.reasonOf(employment),
        ]),
        group('workandqualification', [
          ['job', this.header().title],
          ['category', wtCategoryDescription],
          ['statute', this.nameOf(subfunctionStatute)],
          ['startdate', this.formats.date(employment.first_day, 'numeric')],
          ['enddate', this.formats.date(employment.last_day, 'numeric')],
          ['hours', this.formats.number(employment.hours, 2)],
          ['grosswage', wage],
          ['referencewage', wage],
          ['ifm', this.texts.translate(employment.IFM > 0 ? 'tk.yes' : 'tk.no')],
          ['probation', String(employment.probation_days)],
          ['clothing', this.job().clothing.description],
        ]),
      ];
    }),
  );

  /** The law wants to know why there is no permanent contract. */
  private reasonOf(employment: EmploymentTabViewModel['employments'][number]): Fact[] {
    const name = Object.keys(motives).find((one) => motives[one].includes(employment.motive.id));
    const why = name && this.texts.translate(`jobdetail.employment.why.${name}`);
    const type = this.getTypeOfContractValueString(employment, this.tab().employments);
    return [
      ['why', why],
      [name === 'replacement' ? 'replaces' : 'typeofcontract', type],
    ];
  }

  /** Blue-collar or white-collar, which the server tells by a letter. */
  private nameOf(statute = ''): string {
    const key = statutes[statute];
    return key ? this.texts.translate(key) : '';
  }

  /** Whom the candidate replaces, once the contract is about replacing anybody. */
  getTypeOfContractValueString(
    employment: EmploymentTabViewModel['employments'][number],
    all: EmploymentTabViewModel['employments'],
  ): string {
    const key = `jobdetail.employment.${all.some((one) => one.replacement_function) ? 'nofunction' : 'typeofcontractvalue'}`;
    return employment.replacement_function || this.texts.translate(key);
  }
}

function group(title: string, facts: readonly Fact[]) {
  const key = (name: string) => `jobdetail.employment.${name}`;
  return { title: key(title), facts: facts.filter(([, value]) => value).map(([name, value]) => [key(name), value]) };
}
