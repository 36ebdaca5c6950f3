import { Injectable } from '@angular/core';
import type { ApiPublicTransportRequest } from '#api/fr/models/candidates';
import { CandidateRequests } from '#core/common/wire/requests/candidate-requests';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { Candidate } from '#core/models/candidate';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import type { LicenceEntry } from './licence-entries';

interface GivenLicences {
  readonly entries: readonly LicenceEntry[];
  readonly hasowncar: boolean;
  readonly signedDate?: string | null;
  /** New pictures only. */
  readonly front?: File | null;
  readonly back?: File | null;
}

/** Papers that travel as forms: their files beside a record as text. */
@Injectable({ providedIn: 'root' })
export class LegacyPapersService extends BrxService {
  updateLicences(
    candidate: Candidate,
    { entries, hasowncar, signedDate, front, back }: GivenLicences,
  ): Promise<RpcAnswer> {
    const form = formFor(CandidateRequests.Updatelicences, candidate.id);
    if (front) form.set('licencefront', front);
    if (back) form.set('licenceback', back);
    const licences = {
      hasowncar,
      driverslicencedateofterms: signedDate ?? undefined,
      licences: entries.filter(({ selected }) => selected).map((entry) => ({ ...entry, licence: entry.id })),
      oldlicencefront: candidate.licencefront,
      oldlicenceback: candidate.licenceback,
      dateOfTermsChanged: (signedDate ?? undefined) !== (candidate.driverslicencedateofterms ?? undefined),
    };
    form.set('licences', JSON.stringify(licences));
    return this.post('candidate', CandidateRequests.Updatelicences, form);
  }

  updatePublicTransport(id: number, { subscription, ...record }: ApiPublicTransportRequest): Promise<RpcAnswer> {
    const form = formFor(CandidateRequests.Updatefields, id);
    const publictransport = { subscription: toServerValue(subscription), ...record };
    form.set('candidate', JSON.stringify({ publictransport }));
    return this.post('candidate', CandidateRequests.Updatefields, form);
  }
}

function formFor(request: string, id: number): FormData {
  const form = new FormData();
  form.set('request', request);
  form.set('id', String(id));
  return form;
}
