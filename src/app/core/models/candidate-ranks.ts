import { CandidateBadge } from '../common/work/candidate-kinds';
import type { CandidateRecord } from './candidate-record';

/** What the platform knows of a candidate's work so far. */
export type CandidateStatistics = Partial<
  Pick<
    CandidateRecord,
    | 'nrjobs'
    | 'nrjobspersector'
    | 'nrjobspersectorid'
    | 'nrjobspersectorname'
    | 'nrhourspersector'
    | 'nrhourspersectorid'
    | 'nrhourspersectorname'
    | 'favforcust'
    | 'tooperforcust'
    | 'distancetowork'
    | 'attendanceratio'
    | 'goodworkexp'
    | 'writtenreviews'
    | 'cand2'
  >
>;

interface Translator {
  translate(key: string, params?: Record<string, unknown>): string;
}
type HoursFormatter = (minutes: number, form: 'hour') => string;

export interface CandidateRank {
  readonly type: CandidateBadge;
  readonly value: string;
}

const badges: readonly CandidateBadge[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** The reasons for which a candidate stands out, in words. A sector of 0 means any. */
export function getRanks(
  statistics: CandidateStatistics,
  translator: Translator,
  formatHours: HoursFormatter,
  excluded: readonly CandidateBadge[] = [],
  sectorId = 0,
): CandidateRank[] {
  return badges
    .filter((type) => !excluded.includes(type))
    .map((type) => ({ type, value: getRankValue(type, statistics, translator, formatHours, sectorId) }))
    .filter(({ value }) => value);
}

export function getRankValue(
  badge: CandidateBadge,
  statistics: CandidateStatistics,
  translator: Translator,
  formatHours: HoursFormatter,
  sectorId = 0,
): string {
  const {
    favforcust = 0,
    nrjobspersector = 0,
    nrhourspersector = 0,
    distancetowork = 0,
    nrjobs = 0,
    attendanceratio = 0,
    goodworkexp = 0,
    writtenreviews = 0,
    cand2 = 0,
    tooperforcust = 0,
  } = statistics;
  const text = (holds: boolean, key: string, params?: Record<string, unknown>) =>
    holds ? translator.translate(key, params) : '';
  const isSector = (id?: number) => !sectorId || id === sectorId;

  switch (badge) {
    case CandidateBadge.favfiveormore:
      return text(favforcust >= 5, 'canddetail.favforcustomers', { times: favforcust });
    case CandidateBadge.jobsspecificsector:
      return isSector(statistics.nrjobspersectorid) && nrjobspersector >= 3
        ? `${nrjobspersector} ${translator.translate('canddetail.jobsworkedin')} ${statistics.nrjobspersectorname}`
        : '';
    case CandidateBadge.hoursspecificsector:
      return isSector(statistics.nrhourspersectorid) && nrhourspersector >= 600
        ? `${formatHours(nrhourspersector, 'hour')} ${translator.translate('canddetail.hoursworkedin')} ${statistics.nrhourspersectorname}`
        : '';
    case CandidateBadge.distancetowork:
      return text(distancetowork > 0 && distancetowork <= 5, 'canddetail.distancetowork', { km: distancetowork });
    case CandidateBadge.attendance:
      return text(nrjobs > 0 && attendanceratio === 1, 'canddetail.navercancelled');
    case CandidateBadge.goodworkexp:
      return text(goodworkexp >= 5, 'canddetail.goodworkexp', { cus: goodworkexp });
    case CandidateBadge.attendancegrt95:
      return text(nrjobs > 0 && attendanceratio >= 0.95, 'canddetail.veryreliable');
    case CandidateBadge.favbtw2or4:
      return text(favforcust >= 2 && favforcust <= 4, 'canddetail.favforcustomers', { times: favforcust });
    case CandidateBadge.grtwrittenreviews:
      return text(writtenreviews >= 3, 'canddetail.greatwrittenreviews', { times: writtenreviews });
    case CandidateBadge.nevertoolate:
      return text(cand2 === 5, 'canddetail.nevertoolate');
    case CandidateBadge.topper:
      return text(tooperforcust >= 2, 'canddetail.topperforcustomer', { times: tooperforcust });
    default:
      return '';
  }
}
