import { Door } from '#core/navigation/door';
import type { InterviewInfo } from '#domain/meetings/interview-info';

export const scheduleInterview = new Door<InterviewInfo>('customer/meetings/schedule');
export const interviewFeedback = new Door<{ readonly meetingdetailid: number }>(
  'customer/meetings/feedback?meetingdetailid',
);
