import type { ComponentStatusType } from '#design-system/component-status-type';
import type { Glyph } from '#design-system/icon/glyphs';
import type { MeetingStatus } from '#domain/meetings/meeting-records';

interface MeetingState {
  /** The key of a text. */
  readonly text: string;
  readonly icon: Glyph;
  readonly status: ComponentStatusType;
}

/** How far an interview has come, in a candidate's words. */
export const meetingStates: Readonly<Record<MeetingStatus, MeetingState>> = {
  I: { text: 'meeting.invited', icon: 'circle-question', status: 'warning' },
  A: { text: 'tk.accepted', icon: 'circle-check', status: 'success' },
  S: { text: 'meeting.selected', icon: 'circle-check', status: 'success' },
  R: { text: 'meeting.notchosen', icon: 'circle-xmark', status: 'danger' },
  D: { text: 'meeting.declinedbyyou', icon: 'circle-xmark', status: 'danger' },
  K: { text: 'meeting.cancelled', icon: 'circle-xmark', status: 'danger' },
  P: { text: 'meeting.plannedOtherInterview', icon: 'calendar', status: 'warning' },
  T: { text: 'jobdetail.toolate', icon: 'clock', status: 'warning' },
};
