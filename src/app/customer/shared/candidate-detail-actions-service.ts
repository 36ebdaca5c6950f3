import { inject, Injectable } from '@angular/core';
import { catchError, type MonoTypeOperatorFunction, throwError } from 'rxjs';
import { escapeMarkup } from '#core/errors/escape-markup';
import type { Candidate } from '#core/models/candidate';
import type { Customer } from '#core/models/customer';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { awaitsVerification, type FavoriteProfile, getMissingItems } from '#domain/pool/missing-settings';
import { PoolController } from '#domain/pool/pool-controller';
import { createJobFor } from '#shared/doors/customer/job-create';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { CallNumberService } from '#shared/phone/call-number-service';

/** Invites people to jobs, and says what stands in the way. The screen that shows a candidate provides it. */
@Injectable()
export class CandidateDetailActionsService {
  private readonly colon = inject(ColonPipe);
  private readonly alertService = inject(BrxAlertService);
  private readonly callNumberService = inject(CallNumberService);
  private readonly doors = inject(Doors);
  private readonly poolController = inject(PoolController);
  private readonly translateService = inject(AppTranslateService);

  async inviteCandidateForNewJob(candidate: Candidate): Promise<void> {
    const { customer, features } = this.poolController;
    if (features['signcommercialagreement'] && !customer['signedcommercialagreement'])
      return this.alertService.alertOk(this._('customer.commercialagreementnotsigned'));
    await this.doors.open(createJobFor, { candidates: [candidate] });
  }

  /** Only a complete profile can be invited. Else it says what is missing. */
  async inviteForJob(candidate: Candidate, customer: Customer): Promise<void> {
    if (!customer.ready) return this.alertService.alertOk(this._('People.custmsgprofilenotcomplete'));
    if (candidate.ready) await this.inviteCandidateForNewJob(candidate);
    else await this.showMissingItems(candidate);
  }

  /** Offers to call them, where that is allowed. Nothing has been sent. */
  async showMissingItems(candidate: Candidate): Promise<false> {
    const name = escapeMarkup(candidate.fullName.trim());
    const call = this.poolController.canCall(candidate) && {
      text: this.translateService.translate('tk.call.name', { name: candidate.firstname }),
      value: 'call',
    };
    const reason = this.reasonOf(candidate);
    const { value } = await this.alertService.alertP({
      message: reason ? this.colon.transform(name, reason) : name,
      buttons: [{ text: this._('tk.close'), value: 'NOK', cssClass: 'alert-button-outline' }, ...(call ? [call] : [])],
    });
    if (value === 'call') await this.callNumberService.callNumber(candidate.phone ?? '');
    return false;
  }

  /** Behind the request for a favourite: says who may choose them. The error goes on to the caller. */
  alertOnLegacySetFavorite401<Value>(isFavorite: boolean): MonoTypeOperatorFunction<Value> {
    return catchError((error: unknown) => {
      const key = isFavorite
        ? 'tk.candidatedetail.notallowedtoaddtofavorites'
        : 'tk.candidatedetail.notallowedtoremovefavorite';
      if ((error as { statusCode?: unknown } | null)?.statusCode === 401) void this.alertService.alertOk(this._(key));
      return throwError(() => error);
    });
  }

  private reasonOf(candidate: FavoriteProfile): string {
    if (awaitsVerification(candidate)) return this._('People.candawaitsverification');
    if (candidate.profilecomplete) return '';
    const items = getMissingItems(candidate).map((key) => `<br/> - ${this._(key)}`);
    return `${this._('People.msgprofilenotcomplete')}<br/><br/>${this._('People.candmissingsection')}${items.join('')}`;
  }

  private _(key: string): string {
    return this.translateService.translate(key);
  }
}
