import type { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import type { ApiDaySlots } from '#api/core/models/shared';

/** A job that somebody takes over when another falls out. */
export interface ApiAutoBackupContract {
  readonly id: number;
  readonly status: string;
  readonly autoBackupDayInviteId: number;
  readonly autoBackupDayInviteStatus: 'Invited' | 'Accepted' | 'Rejected' | 'Declined';
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly customerSubfunctionId?: number | null;
  readonly contractType: ApiContractType;
  readonly day: ApiDaySlots & { readonly at: string };
  readonly wage?: number | null;
  readonly description?: string | null;
  readonly dressCode?: string | null;
  readonly location?: ApiAutoBackupLocation | null;
  readonly distanceToWork?: number | null;
  /** "Regular", "Flexi" or "Student"; only Belgium tells it. */
  readonly workStatute?: string | null;
  readonly hasSchoolDayShift: boolean;
  readonly infoDocNeedsSigning: boolean;
}

interface ApiAutoBackupLocation {
  readonly isCarpoolAddress: boolean;
  readonly carpoolTime?: number | null;
  readonly street: string;
  readonly number: string;
  readonly bus?: string | null;
  readonly zipcode: string;
  readonly city: string;
  readonly latitude: number;
  readonly longitude: number;
}

/** A day for which the backend looks for somebody else, as the customer sees it. */
export interface ApiAutoBackupDay {
  readonly id: number;
  readonly status: 'Filled' | 'Active' | 'Closed' | 'Expired';
  readonly title?: string | null;
  readonly day: { readonly at: string };
  readonly location: { readonly city: string };
  readonly customerSubfunctionId?: number | null;
  /** Who has cancelled. */
  readonly originalCandidateId: number;
  readonly replacement?: {
    readonly candidateId: number;
    readonly wage: number;
    readonly distanceToWork: number;
  } | null;
}
