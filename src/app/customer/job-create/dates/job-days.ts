import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { quietly } from '#core/errors/quietly';
import { SharedCustomerSubfunctionsService } from '#domain/customers/shared-customer-subfunctions-service';
import { JobDraft } from '#domain/jobs/job-draft';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import { isMinor } from '#shared/work/shift-times/minor-breaks';
import type { DayRules } from './day-rules';

/** On which days the chosen people may do the work, or anybody. */
@Injectable({ providedIn: 'root' })
export class JobDays {
  private readonly draft = inject(JobDraft);
  private readonly masterData = inject(MasterDataController);
  private readonly subfunctions = inject(SharedCustomerSubfunctionsService);

  async getRules(lastDay: Date): Promise<DayRules> {
    const { job, isFixedFreelanceProlong, selectedFavorites } = this.draft.values();
    const years = [...new Set([new Date(), lastDay].map((day) => day.getFullYear()))];
    const [law, holidays] = await Promise.all([
      // The law for temporary work doesn't speak of freelancers.
      isFixedFreelanceProlong
        ? undefined
        : firstValueFrom(this.subfunctions.getValidationConfigForCustomerSubfx(job.subfunction)),
      quietly(this.masterData.getHolidays(years)),
    ]);
    const hasMinor = selectedFavorites.some((person) => isMinor(person.getAge()));
    return { allowSunday: true, allowHoliday: true, ...(hasMinor ? law?.minors : law?.adults), holidays };
  }
}
