import { Door } from '#core/navigation/door';

/** Whether the candidate has the certificates that the work asks for. Says what is missing. */
export const checkCertificates = new Door<
  { readonly candidateId: number; readonly subfunctionId: number; readonly isFreelance: boolean },
  boolean
>('customer/candidate-detail/check-certificates');
