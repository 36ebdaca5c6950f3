import { inject, Injectable } from '@angular/core';
import { formatDate } from '../common/dates/date-texts';
import { joinName } from '../common/identity/join-name';
import { isDefined, isNonEmptyString } from '../common/values/values';
import { AppTranslateService } from '../texts/app-translate-service';
import { ClientApiError, Refusal } from '../transport/refusal';
import { isMissingFile, RequestFailure } from '../transport/request-failure';
import type { AppError, Reason } from './app-error';
import { escapeMarkup } from './escape-markup';

const unknownError = 'error.unknown';

const failures = {
  unreachable: 'trouble.unreachable',
  late: 'trouble.late',
  broken: 'trouble.broken',
  session: unknownError,
  unsure: 'trouble.unsure',
} as const;

/** Makes one text for an alert or a toast out of any failure. Several lines are joined by markup. */
@Injectable({ providedIn: 'root' })
export class ErrorService {
  private readonly translateService = inject(AppTranslateService);

  getErrorMessage(given: unknown, translate = true, fallbackKey = fallbackOf(given)): string {
    if (given instanceof RequestFailure) return this.translateService.translate(failures[given.reason]);
    if (isMissingFile(given)) return this.translateService.translate(failures.unreachable);
    // An answer that refuses may say more than one thing.
    if (given instanceof Refusal && given.answer) return this.getErrorMessage(given.answer, translate, fallbackKey);
    // What our own code or the browser says of a fault is not for people.
    if (given instanceof Error && !(given instanceof Refusal)) return this.translateService.translate(fallbackKey);
    const error = ((Array.isArray(given) && given.length ? given[0] : given) ?? {}) as AppError;
    const message = this.getOwnMessage(error) ?? fallbackKey;
    try {
      return this.getGroupedMessages(error, translate) ?? this.getSingleMessage(error, message, translate);
    } catch (failure) {
      console.error('ErrorService', failure);
      return translate ? this.translateService.translate(message) : message;
    }
  }

  getFormattedTextForAlert(texts: readonly string[]): string {
    return texts.join('<br/>');
  }

  getReasonFromValidationMessage({ messageText, reason }: Reason): string {
    const isSentence = messageText && this.hasBeenTranslated(messageText);
    return this.translateService.translate(isSentence ? messageText : reason);
  }

  /** Keys have no blanks. The few that have some count as sentences, which are looked up all the same. */
  hasBeenTranslated(text: string): boolean {
    return text.trim().includes(' ');
  }

  private getOwnMessage({ messageText, message, msg, code, errors }: AppError): string | undefined {
    return [errors?.[0]?.message, [messageText, message, msg, code].find(isDefined)].find(isNonEmptyString);
  }

  /** One group of lines for each shift or candidate that has its own reason. */
  private getGroupedMessages(error: AppError, translate: boolean): string | undefined {
    const { shifts, reasons, data, message } = error;
    const candidates = error.candidates?.filter((refused) => refused.message);
    if (shifts?.length)
      return this.getFormattedTextForAlert(
        shifts.map((entry) => `${this.getDay(entry.shift.at)}<br/>${this.getErrorMessage(entry, translate)}`),
      );
    if (reasons?.length)
      return this.getFormattedTextForAlert(
        reasons.map((entry) => {
          const shift = entry.shift ? `${escapeMarkup(entry.shift)}<br/>` : '';
          return `${shift}${bold(entry.candidate)}<br/>${this.getReasonFromValidationMessage(entry)}<br/>`;
        }),
      );
    if (candidates?.length)
      return this.getFormattedTextForAlert(
        candidates.map(({ shift, candidate: { firstname, lastname }, message: reason = '' }) => {
          const name = bold(joinName(firstname, lastname));
          return `${this.getDay(shift.at)}<br/>${name}<br/>${this.translateService.translate(reason)}`;
        }),
      );
    if (data && isNonEmptyString(message) && message.includes('candidateNotEligible'))
      return this.getFormattedTextForAlert(
        data.map(({ at, reason }) => `${this.getDay(at)}<br/>${this.translateService.translate(reason)}`),
      );
    return undefined;
  }

  /** Days come as a date or as a text for people. */
  private getDay(at: string): string {
    const isDate = /^\d{4}-\d{1,2}-\d{1,2}/.test(at);
    return isDate ? formatDate(at, 'DD d Mx', this.translateService.language()) : escapeMarkup(at);
  }

  private getSingleMessage(error: AppError, own: string, translate: boolean): string {
    const { validationMessages } = error;
    if (validationMessages?.length) return this.getErrorMessage(validationMessages, translate);
    const message = own;
    if (message === unknownError) console.error('ErrorService', error);
    return translate ? this.translateService.translate(message) : message;
  }
}

/** A refusal without words still says who may not, or what there is no more. */
function fallbackOf(error: unknown): string {
  const status = error instanceof ClientApiError ? error.statusCode : undefined;
  if (status === 404) return 'trouble.gone';
  return status === 401 || status === 403 ? 'core.nosufficientrights.message' : unknownError;
}

function bold(name: string): string {
  return `<b>${escapeMarkup(name)}</b>`;
}
