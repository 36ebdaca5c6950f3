import { format, parse } from 'date-fns';
import type { Availability } from '../world/availabilities';
import type { Area } from './area';

interface Day {
  readonly at: string;
  readonly type: Availability['type'];
  readonly timeslots: readonly Pick<Availability, 'from' | 'to'>[];
}

export const candidateAvailabilities: Area = {
  getavailabilities: ({ from, to }: { from: string; to: string }, { candidate, world }) => ({
    occupancies: world.availabilities.filter(
      (one) => one.candidate === candidate.id && one.at >= toDay(from) && one.at <= toDay(to),
    ),
  }),

  updateavailabilities: ({ availabilities }: { availabilities: readonly Day[] }, { candidate, world }) => {
    const days = availabilities.map(({ at }) => toDay(at));
    const others = world.availabilities.filter((one) => one.candidate !== candidate.id || !days.includes(one.at));
    const changed = availabilities.flatMap(({ at, type, timeslots }) =>
      timeslots.map(({ from, to }) => ({ id: world.newId(), candidate: candidate.id, at: toDay(at), from, to, type })),
    );
    world.availabilities = [...others, ...changed];
  },

  deleteavailabilities: ({ ids }: { ids: readonly number[] }, { candidate, world }) => {
    world.availabilities = world.availabilities.filter(
      (one) => one.candidate !== candidate.id || !ids.includes(one.id),
    );
  },
};

/** Days travel on this road without leading zeros. */
function toDay(text: string): string {
  return format(parse(text, 'yyyy-M-d', 0), 'yyyy-MM-dd');
}
