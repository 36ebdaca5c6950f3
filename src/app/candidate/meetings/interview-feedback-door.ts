import { Door } from '#core/navigation/door';
import type { CandidateMeeting } from '#domain/meetings/meeting-records';

type Ratings = Pick<CandidateMeeting, 'rating2' | 'rating3' | 'rating4' | 'rating5'>;

/** What the customer thought of the candidate. */
export interface InterviewFeedback extends Ratings {
  readonly commercialname: string;
  readonly subfunction: string;
  readonly status: CandidateMeeting['status'];
  readonly storypict1url: string;
  readonly feedback: string;
}

export const interviewFeedback = new Door<{ readonly meeting: InterviewFeedback }>('candidate/meetings/feedback');
