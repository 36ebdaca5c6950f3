import type { MeetingDetail } from '../../../domain/meetings/meeting-records';

export type Ratings = Pick<MeetingDetail, 'rating2' | 'rating3' | 'rating4' | 'rating5'>;

/** In whole stars. What has not been rated doesn't count. */
export function averageRating({ rating2, rating3, rating4, rating5 }: Ratings): number {
  const given = [rating2, rating3, rating4, rating5].filter((rating) => rating > 0);
  return given.length ? Math.round(given.reduce((sum, rating) => sum + rating, 0) / given.length) : 0;
}
