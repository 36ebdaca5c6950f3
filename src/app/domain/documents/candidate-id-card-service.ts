import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import type { ApiIdCard, ApiIdCardAnswer } from '#api/core/models/papers';
import { CandidatesFRApi } from '#api/fr/candidates-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { dateTimeToDateString, type DateValue } from '#core/common/dates/dates';
import { isDefined } from '#core/common/values/values';
import { onlyIn } from '../country/only-in';
import { withDates, type WithDates } from '../with-dates';

const dateFields = ['dateOfBirth', 'issueDate', 'expiryDate'] as const;
type DateField = (typeof dateFields)[number];

export type IdCardInfo = WithDates<ApiIdCardAnswer, DateField>;
/** As a screen holds it: its dates are dates or texts. */
export type IdCardUpdateRequest = Omit<ApiIdCard, DateField> & Partial<Readonly<Record<DateField, DateValue | null>>>;

/** The identity card of a candidate. Its dates are days of the calendar, wherever the phone is. */
@Injectable({ providedIn: 'root' })
export class CandidateIdCardService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CandidatesBEApi);
  private readonly frenchApi = inject(CandidatesFRApi);

  getIdCard(id: number): Observable<IdCardInfo> {
    return this.api.candidatesIdCardGetIdCard({ id }).pipe(map((card) => withDates(card, ...dateFields)));
  }

  updateIdCardDeprecated(id: number, idCard: IdCardUpdateRequest): Observable<unknown> {
    return this.api.candidatesIdCardUpdateIdCard({ id, candidatesIdCardUpdateIdCardRequest: toRequest(idCard) });
  }

  /** In France the form has another name for the card. */
  updateIdCard(id: number, idCard: IdCardUpdateRequest, front?: Blob, back?: Blob): Observable<unknown> {
    const card = toRequest(idCard);
    return this.activeUser.country === Country.France
      ? this.frenchApi.candidatesIdCardFRUpdateIdCardWithFiles({ id, updateIdCardRequest: card, front, back })
      : this.api.candidatesIdCardUpdateIdCardWithFiles({ id, idCard: card, front, back });
  }

  updateResidenceCardInfo(id: number, nature: string, comment: string | null): Observable<unknown> {
    const request = this.frenchApi.candidatesIdCardFRUpdateResidenceCardInfo({
      id,
      candidatesIdCardFRUpdateResidenceCardInfoRequest: { residenceCardNature: nature, residenceCardComment: comment },
    });
    return onlyIn(Country.France, this.activeUser, request);
  }

  deleteIdCard(id: number, request: object): Observable<unknown> {
    return this.api.candidatesIdCardDeleteCardFiles({ id, candidatesIdCardDeleteCardFilesRequest: request });
  }
}

function toRequest(card: IdCardUpdateRequest): ApiIdCard {
  const days = dateFields.flatMap((field) => {
    const date = card[field];
    return isDefined(date) ? [[field, dateTimeToDateString(date)]] : [];
  });
  return { ...card, ...Object.fromEntries(days) };
}
