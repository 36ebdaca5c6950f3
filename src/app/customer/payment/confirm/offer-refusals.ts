import { inject, Injectable } from '@angular/core';
import type { DateValue } from '#core/common/dates/dates';
import { ErrorService } from '#core/errors/error-service';
import { escapeMarkup } from '#core/errors/escape-markup';
import type { BrxAlertOptions } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { Refusal, ServerError } from '#core/transport/refusal';
import { JobDraft } from '#domain/jobs/job-draft';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { Formats } from '#shared/formats/formats';
import type { FavoriteWithShifts } from '../offered-people';

/** What an offer that can't go out comes back with. */
interface OfferRefusal {
  readonly validation?: object;
  readonly msg?: string;
  readonly message?: string;
  readonly minimum?: number;
  readonly notAvailable?: readonly {
    readonly candidate: number;
    readonly at: DateValue;
    readonly status: string;
    readonly reason: string;
  }[];
  readonly candidates?: readonly { readonly candidate: number; readonly reason: string }[];
  readonly data?: { readonly candidates?: readonly number[] };
  readonly errors?: readonly ServerError[];
  readonly validationMessages?: readonly ServerError[];
}

interface Explanation {
  readonly alert: BrxAlertOptions;
  /** Those who are the reason. */
  readonly candidates: readonly number[];
}

const statuses: Readonly<Record<string, string | undefined>> = {
  A: 'CreateJob.notallowed',
  W: 'CreateJob.notavailable',
  M: 'CreateJob.notavailable',
};

/** Says who can't have an offer, and why. */
@Injectable({ providedIn: 'root' })
export class OfferRefusals {
  private readonly colon = inject(ColonPipe);
  private readonly draft = inject(JobDraft);
  private readonly errors = inject(ErrorService);
  private readonly formats = inject(Formats);
  private readonly texts = inject(AppTranslateService);

  explain(refusal: Refusal, people: readonly FavoriteWithShifts[]): Explanation {
    const answer = (refusal.answer ?? {}) as OfferRefusal;
    const { validation, msg, message, notAvailable = [], candidates = [], data } = answer;
    const nameOf = (id: number) => `<strong>${escapeMarkup(people.find((one) => one.id === id)?.name ?? '')}</strong>`;
    const say = (text: string, header = '', ids: readonly number[] = []): Explanation => ({
      alert: { message: text, ...(header && { header: this.say(header) }) },
      candidates: [...new Set(ids)],
    });

    if (validation) return say(this.errors.getErrorMessage(validation));
    if (msg === 'priceTooLow') return say(this.explainPrice(answer, people), 'CreateJob.pricetoolowtitle');
    if (msg === 'notAvailable' && notAvailable.length) {
      const lines = notAvailable.map(({ candidate, at, status, reason }) => {
        const facts = [this.formats.date(at, 'DD d Mx'), statuses[status] && this.say(statuses[status])].filter(
          Boolean,
        );
        return `${nameOf(candidate)}<br/>${facts.join(' – ')}<br/>${this.because(reason)}`;
      });
      const ids = notAvailable.map(({ candidate }) => candidate);
      return say(lines.join('<br/><br/>'), 'CreateJob.favnotavailabletitle', ids);
    }
    if (msg === 'overlap') return say(this.say('sendOffer.overlappingShifts'), 'sendOffer.overlappingShifts.title');
    if (msg === 'consecutivedays') {
      // The text of each reason speaks to the candidate; this one is true for all.
      const lines = candidates.map((one) => `${nameOf(one.candidate)}<br/>${this.because('consecutivedays.sixdays')}`);
      return say(
        lines.join('<br/><br/>'),
        '',
        candidates.map(({ candidate }) => candidate),
      );
    }
    if (message === 'err.nego.error.candidatesnotcontractready') {
      const ids = data?.candidates ?? [];
      const lines = ids.map((id) => `${nameOf(id)}<br/>${this.say('err.nego.error.notcontractready')}`);
      return say(lines.join('<br/><br/>'), '', ids);
    }
    return say(this.errors.getErrorMessage(refusal));
  }

  private explainPrice({ minimum = 0 }: OfferRefusal, [first]: readonly FavoriteWithShifts[]): string {
    const amount = (value: number) => ({ amount: this.formats.amount(value) });
    const wage = this.requestedWage();
    return [
      this.say('CreateJob.favpricetoolow.name', { name: escapeMarkup(first.name) }),
      ...(wage ? [this.say('CreateJob.favpricetoolowrequested.amount', amount(wage))] : []),
      // Rounding down would propose less than the law asks.
      this.say('CreateJob.favpricetoolowminimum.amount', amount(Math.ceil(minimum * 100 - 1e-6) / 100)),
    ].join('<br/>');
  }

  /** A new job has one for each work status. The lowest is the one that was refused. */
  private requestedWage(): number | undefined {
    const { rgph, rgphnormal, rgphflex, rgphstudent } = this.draft.job();
    return rgph || [rgphnormal, rgphflex, rgphstudent].filter((wage) => wage > 0).sort((one, other) => one - other)[0];
  }

  private because(reason: string): string {
    return `<small>${this.colon.transform(this.say('CreateJob.reason'), escapeMarkup(this.say(reason)))}</small>`;
  }

  private say(key: string, params?: object): string {
    return this.texts.translate(key, { ...params });
  }
}
