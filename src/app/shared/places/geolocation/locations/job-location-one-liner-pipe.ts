import { inject, Pipe, type PipeTransform } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import type { Job } from '#domain/jobs/job';

type AddressOfJob = Pick<Job, 'street' | 'nr' | 'bus' | 'zip' | 'city'>;

/** Where a job is. Jobs change in place while they are made, so it looks each time. */
@Pipe({ name: 'jobLocationOneLiner', pure: false })
export class JobLocationOneLinerPipe implements PipeTransform {
  private readonly activeUser = inject(BX_ACTIVE_USER);

  transform({ street, nr, bus, zip, city }: AddressOfJob): string {
    const isFrench = this.activeUser.country === Country.France;
    return formatAddressOneLine({ street, number: nr, bus, zipcode: zip, city }, isFrench);
  }
}
