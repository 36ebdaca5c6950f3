import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { quietly } from '#core/errors/quietly';
import { Candidate } from '#core/models/candidate';
import { SharedCustomerRelatedCandidatesService } from '#domain/candidates/shared-customer-related-candidates-service';
import { SharedCustomerSubfunctionsService } from '#domain/customers/shared-customer-subfunctions-service';
import { JobDraft } from '#domain/jobs/job-draft';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import { SharedCustomerOpeningHoursService } from '#domain/settings/shared-customer-opening-hours-service';
import { isMinor } from '#shared/work/shift-times/minor-breaks';
import type { DayRules } from './day-rules';

/** On which days the chosen people can do the work, or anybody. */
@Injectable({ providedIn: 'root' })
export class JobDays {
  private readonly candidates = inject(SharedCustomerRelatedCandidatesService);
  private readonly draft = inject(JobDraft);
  private readonly masterData = inject(MasterDataController);
  private readonly openingHours = inject(SharedCustomerOpeningHoursService);
  private readonly subfunctions = inject(SharedCustomerSubfunctionsService);

  async getRules(): Promise<DayRules> {
    const { job, isFixedFreelanceProlong } = this.draft.values();
    // The list is kept as it came first, so nobody may ask for fewer years.
    const year = new Date().getFullYear();
    const [law, holidays, openingHours] = await Promise.all([
      // The law for temporary work doesn't speak of freelancers.
      isFixedFreelanceProlong
        ? undefined
        : firstValueFrom(this.subfunctions.getValidationConfigForCustomerSubfx(job.subfunction)),
      quietly(this.masterData.getHolidays([year, year + 1])),
      quietly(this.openingHours.getKnownOpeningHours()),
      this.readAges(),
    ]);
    const hasMinor = this.draft.selectedFavorites().some((person) => isMinor(person.getAge()));
    const allowed = hasMinor ? law?.minors : law?.adults;
    return { allowSunday: true, allowHoliday: true, ...allowed, holidays, openingHours };
  }

  /** Not every list from which people are taken over tells how old they are. */
  private async readAges(): Promise<void> {
    const ids = this.draft.selectedFavorites().flatMap((person) => (person.getAge() ? [] : person.id));
    if (!ids.length) return;
    const people = await firstValueFrom(this.candidates.getCandidatesBasicInformation(ids));
    const selectedFavorites = this.draft.selectedFavorites().map((person) => {
      const age = people.find(({ id }) => id === person.id)?.age;
      return age ? Object.assign(new Candidate(person), { age }) : person;
    });
    this.draft.set({ selectedFavorites });
  }
}
