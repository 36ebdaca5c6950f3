import { inject, Injectable } from '@angular/core';
import { map, type Observable, shareReplay } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import { UserDomain } from '#core/common/identity/user-domain';

/** The pictures of people and companies, each read once. */
@Injectable({ providedIn: 'root' })
export class AvatarService {
  private readonly candidatesApi = inject(CandidatesCoreApi);
  private readonly customersApi = inject(CustomersCoreApi);
  private readonly pictures = new Map<string, Observable<string | undefined>>();

  getAvatarByUserDomain(id: number, domain: UserDomain): Observable<string | undefined> {
    const key = `${domain} ${id}`;
    const picture = this.pictures.get(key) ?? this.read(id, domain).pipe(shareReplay(1));
    this.pictures.set(key, picture);
    return picture;
  }

  private read(id: number, domain: UserDomain): Observable<string | undefined> {
    const address: Observable<string | null | undefined> =
      domain === UserDomain.candidate
        ? this.candidatesApi.candidatesGetCandidateCard({ id }).pipe(map(({ pictureUrl }) => pictureUrl))
        : this.customersApi.customersGetCard({ id }).pipe(map(({ logoUrl }) => logoUrl));
    return address.pipe(map((url) => url || undefined));
  }
}
