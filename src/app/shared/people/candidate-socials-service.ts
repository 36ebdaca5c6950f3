import { inject, Injectable } from '@angular/core';
import { OpenUrlService } from '../phone/open-url-service';
import { toWebAddress } from '../phone/link-address';

/** Opens what candidates say of themselves elsewhere. */
@Injectable({ providedIn: 'root' })
export class CandidateSocialsService {
  private readonly openUrlService = inject(OpenUrlService);

  async socialLink({ url }: { readonly url?: string | null }): Promise<void> {
    await this.openUrlService.openUrl(toWebAddress(url ?? '') ?? '');
  }
}
