import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidatesNLApi } from '#api/nl/candidates-nl-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { dateSortCallback, parseApiDate } from '#core/common/dates/dates';

/** From a day on, whether a Dutch candidate pays less tax at once. */
export interface TaxBreak {
  readonly breakEnabled: boolean;
  readonly breakStartDate: Date;
}

@Injectable({ providedIn: 'root' })
export class CandidateTaxNlService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CandidatesNLApi);

  /** Earliest first. Moments, not days, bound the period. */
  getTaxes({ from = new Date(), to }: { from?: Date; to?: Date } = {}): Observable<TaxBreak[]> {
    const byStart = dateSortCallback();
    return this.api
      .candidatesTaxNLGet({ id: this.activeUser.id, from: from.toISOString(), to: to?.toISOString() })
      .pipe(
        map((periods) =>
          periods
            .map(({ isTaxBreakEnabled, taxBreakStartDate }) => ({
              breakEnabled: isTaxBreakEnabled,
              breakStartDate: parseApiDate(taxBreakStartDate),
            }))
            .sort((first, second) => byStart(first.breakStartDate, second.breakStartDate)),
        ),
      );
  }

  saveTaxes(isTaxBreakEnabled: boolean): Observable<void> {
    return this.api
      .candidatesTaxNLSave({ id: this.activeUser.id, candidatesTaxNLRequest: { isTaxBreakEnabled } })
      .pipe(map(() => undefined));
  }
}
