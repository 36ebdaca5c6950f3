import { inject, Injectable } from '@angular/core';
import { from, map, type Observable, tap } from 'rxjs';
import { CandidateType } from '#core/common/work/candidate-type';
import { escapeMarkup } from '#core/errors/escape-markup';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { CandidateDetailActionsService } from '#customer/shared/candidate-detail-actions-service';
import { PoolRemoval } from '#customer/shared/pool-removal';
import { SeenCandidate } from './seen-candidate';

/** Takes somebody into the customer's pool, or out of it. */
@Injectable()
export class FavoriteChange {
  private readonly alertService = inject(BrxAlertService);
  private readonly candidateDetailService = inject(CandidateDetailActionsService);
  private readonly ctrl = inject(AppController);
  private readonly customerService = inject(CustomerService);
  private readonly removal = inject(PoolRemoval);
  private readonly seen = inject(SeenCandidate);

  /** The change, once the customer has said yes to it. */
  async confirm(): Promise<(() => Observable<void>) | undefined> {
    const { type, hasfuturejobsforcust } = this.seen.candidate();
    const isFavorite = !!this.seen.isFavorite();
    if (isFavorite && type === CandidateType.Payroll && hasfuturejobsforcust) {
      await this.alertService.alertOk(this.ctrl._('People.cannotremovepoolfav'));
      return undefined;
    }
    const name = this.seen.name();
    const question = { candidate: escapeMarkup(name) };
    const isSure = isFavorite
      ? await this.removal.isSure(name)
      : await this.alertService.alertYesNo(
          this.ctrl.translateService.translate('PeopleManage.addToFavorites', question),
        );
    return isSure ? () => this.setFavorite(!isFavorite) : undefined;
  }

  /** Leaving the pool also ends what holds for its members only, such as contracts without an offer. */
  private setFavorite(isFavorite: boolean): Observable<void> {
    return from(this.customerService.setFavoriteUncaught(this.seen.candidate().id, isFavorite)).pipe(
      this.candidateDetailService.alertOnLegacySetFavorite401(isFavorite),
      map((answer) => void succeed(answer)),
      tap(() => {
        const { Favorite: type, None } = CandidateType;
        const nothing = { type: None, sendinstantcontract: false, istopper: false, meexception: false };
        this.seen.change(isFavorite ? { type } : nothing);
        this.seen.isFavorite.set(isFavorite);
      }),
    );
  }
}
