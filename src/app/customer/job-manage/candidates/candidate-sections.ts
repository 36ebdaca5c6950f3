import { CandHighlightType } from '#core/common/work/candidate-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import type { Candidate } from '#core/models/candidate';
import type { ComponentStatusType } from '#design-system/component-status-type';
import type { Glyph } from '#design-system/icon/glyphs';
import { statusLabel } from '#domain/jobs/status-label';

interface Section {
  readonly status: NegoStatus;
  readonly icon: Glyph;
  readonly tone: ComponentStatusType;
}

/** In the order in which they matter to the customer. Candidates in other states aren't shown. */
const sections: readonly Section[] = [
  { status: NegoStatus.Interested, icon: 'hand-wave', tone: 'info' },
  { status: NegoStatus.Offered, icon: 'signature', tone: 'warning' },
  { status: NegoStatus.ChangeRequest, icon: 'calendar-clock', tone: 'warning' },
  { status: NegoStatus.CancelRequest, icon: 'calendar-xmark', tone: 'danger' },
  { status: NegoStatus.Accepted, icon: 'check', tone: 'success' },
  { status: NegoStatus.TooLate, icon: 'alarm-clock', tone: 'danger' },
  { status: NegoStatus.Revoked, icon: 'xmark', tone: 'danger' },
  { status: NegoStatus.Declined, icon: 'xmark', tone: 'danger' },
  { status: NegoStatus.CancelledByCustomer, icon: 'circle-xmark', tone: 'danger' },
  { status: NegoStatus.CancelledByCandidate, icon: 'user-minus', tone: 'danger' },
  { status: NegoStatus.Rejected, icon: 'user-xmark', tone: 'danger' },
  { status: NegoStatus.Frozen, icon: 'pause', tone: 'danger' },
];

/** How the state of somebody in a section is drawn. */
export const markOf = ({ status }: Candidate): Section => sections.find((one) => one.status === status)!;

const weights: Readonly<Record<string, number | undefined>> = {
  [CandHighlightType.Elite]: 200,
  [CandHighlightType.TopMatch]: 100,
};
const scoreOf = ({ highlight, mscore = 0 }: Candidate) => (weights[highlight ?? ''] ?? 0) + mscore;

/** Those of one state under each other, the best match first. */
export function toSections(candidates: readonly Candidate[], isJobDay: boolean) {
  return sections
    .map((section) => ({
      ...section,
      label: statusLabel(section.status, isJobDay),
      candidates: candidates
        .filter(({ status }) => status === section.status)
        .sort((first, second) => scoreOf(second) - scoreOf(first)),
    }))
    .filter((section) => section.candidates.length);
}
