/*
 * Declares the vacancy from which a new one can be filled in, along with the motive for hiring.
 * Much of it may be missing or null, so a form that copies a template has to supply its own
 * defaults.
 */
import type { ApiStatute } from '#core/common/wire/rest-models/contract-models';
import type { ApiNeed, ApiSkill } from '#api/fr/models/freelance-vacancies';
import type { ApiAddress } from './shared';

/** An earlier vacancy to begin a new one from. */
export interface ApiVacancyTemplate {
  readonly id: number;
  readonly functionId: number;
  readonly subfunctionId: number;
  readonly jobTitle?: string | null;
  readonly description: string;
  /**
   * Typed as any string, so it must be checked before it is used where one of the vacancyType
   * literals is required.
   */
  readonly vacancyType: string;
  readonly languages: readonly ApiSkill[];
  readonly educationId?: number | null;
  readonly educationFields?: readonly { readonly category: number; readonly subcategory?: number | null }[] | null;
  readonly vehicles?: readonly ApiNeed[] | null;
  readonly equipments?: readonly ApiNeed[] | null;
  readonly programmingLanguages?: readonly ApiSkill[] | null;
  readonly software?: readonly ApiSkill[] | null;
  readonly address: ApiAddress & {
    readonly carpoolTime?: number | null;
    readonly isCarpoolAddress: boolean;
    readonly sameLocationAsCompany: boolean;
  };
  /**
   * Can be null as a whole or in either name, so both levels need a check.
   */
  readonly contact?: { readonly firstName?: string | null; readonly lastName?: string | null } | null;
  readonly clothes?: { readonly dressCode?: string | null } | null;
  readonly allowedStatutes: readonly { readonly statute: ApiStatute; readonly requestedGrossPerHour: number }[];
  readonly companyUnit?: number | null;
  readonly motiveInfo?: ApiTemplateMotive | null;
  readonly created?: string | null;
  readonly from: string;
  readonly to: string;
}

interface ApiTemplateMotive {
  readonly motiveId?: number | null;
  readonly reasonId?: number | null;
  readonly reasonDetails?: string | null;
  /**
   * Either absent or null, or complete: once there is a replacement, all three fields are
   * required.
   */
  readonly replacement?: {
    readonly initials: string;
    readonly function: string;
    readonly expectedReturnDate: string;
  } | null;
}
