import { inject, Injectable } from '@angular/core';
import { HttpStatus } from '#core/common/wire/http-status';
import type { LegacyLocation } from '#core/models/legacy-location';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import type { City } from '#domain/start/start-answers';
import { StartService } from '#domain/start/start-service';
import type { AddressDetails, AddressSuggestion } from './address-suggestion';

interface SearchResult<Data> {
  readonly status: HttpStatus;
  readonly data?: Data;
}

type Located = RpcAnswer<{ location: Partial<LegacyLocation> }>;

/** The place search of the legacy road. Those who provide it share the token of one search. */
@Injectable()
export class GeoService extends BrxService {
  private readonly startService = inject(StartService);
  private latestRequestToken?: string;

  getCoords(location: Partial<LegacyLocation>): Promise<Located> {
    return this.post('geo', 'getcoords', { location });
  }

  /** In the Netherlands a zip code and a house number make an address. */
  getLocationFromZipAndHouse(location: LegacyLocation): Promise<Located> {
    return this.post('geo', 'getlocationfromzipandhouse', { location });
  }

  getCities(country: string, query: string): Promise<readonly City[]> {
    return this.startService.getCities(country, query);
  }

  async getAddressesByQuery(text: string): Promise<readonly AddressSuggestion[]> {
    const answer = await this.post<{ result: SearchResult<AddressSuggestion[]>; sessionToken?: string }>(
      'geo',
      'getaddressautocompletelocations',
      { searchText: text.trim(), ...this.token },
    );
    if (answer.status !== HttpStatus.OK || answer.result.status !== HttpStatus.OK) return [];
    this.latestRequestToken = answer.sessionToken;
    return answer.result.data ?? [];
  }

  async getAddressDetailsByGoogleId(placeId: string): Promise<AddressDetails> {
    if (!this.latestRequestToken) throw new Error('no google token');
    const { status, result } = await this.post<{ result: SearchResult<AddressDetails> }>(
      'geo',
      'getaddressautocompletelocationdetails',
      { placeId, ...this.token },
    );
    if (status !== HttpStatus.OK || result?.status !== HttpStatus.OK || !result.data) throw new Error('Status not ok');
    return result.data;
  }

  clearToken(): void {
    this.latestRequestToken = undefined;
  }

  private get token() {
    return this.latestRequestToken ? { sessionToken: this.latestRequestToken } : {};
  }
}
