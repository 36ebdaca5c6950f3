import { inject } from '@angular/core';
import { CertificateCheckService } from './certificate-check-service';

interface Offer {
  readonly candidateId: number;
  readonly subfunctionId: number;
  readonly isFreelance: boolean;
}

export const checkCertificates = ({ isFreelance, candidateId, subfunctionId }: Offer): Promise<boolean> =>
  inject(CertificateCheckService).checkCertificate(isFreelance, candidateId, subfunctionId);
