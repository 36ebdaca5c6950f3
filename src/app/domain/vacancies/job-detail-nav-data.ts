import type { DateValue } from '#core/common/dates/dates';
import { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';

/** What the job detail opens, and by which ids. */
type Target =
  | { readonly type: 'fixedVacancy' | 'blanketVacancyViaInvite'; readonly inviteId: number }
  | { readonly type: 'fixedFreelance'; readonly jobId: number; readonly inviteId: number }
  | {
      readonly type: 'fixedFreelanceVacancyViaApplication';
      readonly vacancyId: number;
      readonly applicationId: number;
    }
  | { readonly type: 'fixedFreelanceContract'; readonly componentId: number }
  | { readonly type: 'fixedContract'; readonly negoId: number }
  | { readonly type: 'blanketVacancyViaApplication'; readonly applicationId: number }
  | { readonly type: 'blanketContract'; readonly contractId: number }
  | { readonly type: 'autoBackupContract'; readonly autobackupId: number };

export type JobDetailsStrategyType = Target['type'];
export type JobDetailNavData = Target & {
  /** Where it was opened from. */
  readonly originView?: string;
  readonly date?: DateValue;
};

interface Invite {
  readonly id: number;
  readonly vacancyId: number;
}

/** From a card of an invite to the job detail. */
export const VacancyNavDataMapper = {
  mapNavigationData(invite: Invite & { readonly vacancyType: string }): JobDetailNavData {
    return toNavData(invite, invite.vacancyType, 'calendar');
  },
  mapNavigationCarouselData(invite: Invite, vacancyType: string): JobDetailNavData {
    return toNavData(invite, vacancyType, 'carousel');
  },
};

function toNavData({ id, vacancyId }: Invite, vacancyType: string, originView: string): JobDetailNavData {
  return vacancyType === CandidateInviteVacancyType.FixedFreelance
    ? { type: 'fixedFreelance', jobId: vacancyId, inviteId: id, originView }
    : { type: 'fixedVacancy', inviteId: id, originView };
}
