import type { InterviewSlot } from '../world/interview-slots';
import type { World } from '../world/world';
import type { Area } from './area';

const toSlot = ({ id, at, start }: InterviewSlot) => ({ id, at, start });

const isToCome = ({ at, start }: InterviewSlot, { jobs }: World) =>
  !jobs.hasBegun({ at, parts: [{ start, stop: start }] });

/** Interviews that candidates book themselves. */
export const appointment: Area = {
  getopenslots: ({ jobId }: { jobId: number }, { world }) => ({
    openSlots: world.interviewSlots
      .filter((slot) => slot.job === jobId && !slot.candidate && isToCome(slot, world))
      .map(toSlot),
  }),

  booktimeslot: ({ timeSlotId }: { timeSlotId: number }, { candidate, world }) => {
    const slot = world.interviewSlots.find(({ id }) => id === timeSlotId);
    if (!slot || slot.candidate || !isToCome(slot, world)) return { approved: false };
    slot.candidate = candidate.id;
    return { approved: true, interview: toSlot(slot) };
  },

  getfutureinterviews: (_, { candidate, world }) => ({
    interviews: world.interviewSlots
      .filter((slot) => slot.candidate === candidate.id && isToCome(slot, world))
      .map(toSlot),
  }),

  cancel: ({ interviewId }: { interviewId: number }, { candidate, world }) => {
    const slot = world.interviewSlots.find((one) => one.id === interviewId && one.candidate === candidate.id);
    if (slot) slot.candidate = undefined;
  },
};
