import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Customer } from '#core/models/customer';
import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Alert } from '#design-system/alert/alert';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { joinFacts } from '#shared/formats/join-facts';
import { Missing } from '#shared/forms/missing';
import { hasCommittee, isBlue, namesOf } from './joint-committees';
import type { Scales } from './scales';

type Choices = readonly (readonly [value: string | number, text: string])[];

const bakeries: Choices = [
  ['B', 'company.bigscale'],
  ['M', 'company.midscale'],
  ['S', 'company.smallscale'],
];
const life: Choices = [
  ['H', 'company.hair'],
  ['B', 'company.beauty'],
  ['F', 'company.fitness'],
];
const hours: Choices = [
  [36, 'company.36h'],
  [38, 'company.38h'],
  [40, 'company.40h'],
];
const collars: Partial<Record<string, string>> = { B: 'CreateJob.categoryTypeB', W: 'CreateJob.categoryTypeW' };
/** French, Dutch or both are spoken on stage, by the region of the company. */
const entertainment = (region?: string): Choices => [
  ...(region === 'NL' ? [] : [['01', 'company.performingarts01'] as const]),
  ...(region === 'FR' ? [] : [['02', 'company.performingarts02'] as const]),
  ['03', 'company.Musicartists03'],
];

/** What some joint committees ask beside their number: the size of a bakery, the kind of salon, the week. */
@Component({
  selector: 'brx-committee-scales',
  imports: [Alert, FormRadioGroupComponent, Missing, TranslatePipe],
  template: `
    @for (question of questions(); track question.name) {
      <section class="card fields">
        <tbx-form-radio-group [config]="question.config" (checkedChange)="choose(question.name, $event)" />
        <brx-missing [when]="!question.config.value">{{ 'company.scale.missing' | translate }}</brx-missing>
        @if (question.note) {
          <bxs-alert type="info">{{ question.note | translate }}</bxs-alert>
        }
      </section>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    :host:empty {
      display: none;
    }
  `,
})
export class CommitteeScales {
  private readonly translateService = inject(AppTranslateService);
  readonly customer = input.required<Customer>();
  readonly scales = input.required<Scales>();
  readonly hasNoCao = input.required<boolean>();
  readonly changed = output<Partial<Scales>>();

  protected readonly questions = computed(() => {
    const { jcs, olocation } = this.customer();
    const [blue, white] = [jcs.filter(isBlue), jcs.filter((one) => !isBlue(one))];
    const stage = entertainment(olocation);
    return [
      ...this.ask('entertainmentblue', blue, ['entertainmentsubjc', 'scaleentertainment'], stage),
      ...this.ask('entertainmentwhite', white, ['entertainmentsubjc', 'scaleentertainment'], stage),
      ...this.ask('scalebakeries', jcs, ['scalebakeries'], bakeries, this.bakeryNote()),
      ...this.ask('scalelifeblue', blue, ['scalelife'], life, this.lifeNote()),
      ...(this.hasNoCao() ? this.ask('nojcOption', jcs, ['nocaonl'], hours) : []),
    ];
  });

  protected choose(name: keyof Scales, value: string | number | null): void {
    if (value !== null && value !== this.scales()[name]) this.changed.emit({ [name]: value });
  }

  private bakeryNote(): string | undefined {
    const { overruleflex, flexdocument } = this.customer();
    const isSmall = ['M', 'S'].includes(this.scales().scalebakeries);
    return isSmall && (!overruleflex || !flexdocument) ? 'company.bakeriesoverruleflexmessage' : undefined;
  }

  private lifeNote(): string | undefined {
    return ['H', 'B'].includes(this.scales().scalelifeblue) ? 'company.hairbeatuycontmsgsun' : undefined;
  }

  private ask(
    name: keyof Scales,
    committees: readonly CustomerJointCommittee[],
    flags: readonly string[],
    choices: Choices,
    note?: string,
  ) {
    const concerned = committees.filter((one) => flags.some((flag) => hasCommittee([one], flag)));
    if (!concerned.length) return [];
    // Both collars can have this committee, each with a scale of its own.
    const collar = name.startsWith('entertainment') && collars[concerned[0].type];
    const committee = joinFacts(namesOf(concerned), collar && this.translateService.translate(collar));
    const config: RadioGroupConfig<string | number> = {
      name,
      required: true,
      label:
        name === 'nojcOption'
          ? this.translateService.translate('company.nocao')
          : this.translateService.translate('company.scale', { committee }),
      value: this.scales()[name] || null,
      options: choices.map(([value, text]) => ({ value, label: this.translateService.translate(text) })),
    };
    return [{ name, config, note }];
  }
}
