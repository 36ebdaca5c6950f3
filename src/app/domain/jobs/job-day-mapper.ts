import { parseApiDate, type DateValue } from '#core/common/dates/dates';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { JobType, StatuteTarget } from '#core/common/work/job-kinds';
import { PaidBreak } from '#core/common/money/paid-break';
import { letterOf } from './requirement-codes';

interface ApiJobShift {
  readonly id: number;
  readonly inviteId?: number;
  readonly at: DateValue;
  readonly parts: readonly Pick<ShiftPart, 'start' | 'stop'>[];
}

/** A job day as REST knows it. */
interface ApiJobDay {
  readonly paidBreak?: string | null;
  readonly nett?: number | null;
  readonly grossPerHour?: number | null;
  readonly nettPerHour?: number | null;
  readonly jobType?: string | null;
  readonly jobTarget?: string | null;
  readonly jobTitle?: string | null;
  readonly isFlexJob?: boolean;
  readonly isInstantContract?: boolean;
  readonly shifts?: readonly ApiJobShift[] | null;
}

export interface InvitedJobDay {
  readonly id: number;
  readonly inviteId?: number;
  readonly at: Date;
  readonly wage?: number;
  readonly nett?: number;
  readonly slots: readonly { id?: number; from: number; to: number; break?: number }[];
}

export class JobDayMapper {
  static mapJobDay<Target extends { readonly id?: number }>(source: ApiJobDay, target: Target) {
    return {
      ...target,
      id: source.shifts?.[0]?.inviteId ?? target.id,
      paidBreakType: JobDayMapper.mapPaidBreakType(source.paidBreak),
      nett: source.nett,
      wagePerHour: source.grossPerHour,
      nettPerHour: source.nettPerHour || undefined,
      jobType: JobDayMapper.mapJobType(source.jobType),
      jobTarget: JobDayMapper.mapJobTarget(source.jobTarget),
      jobTitle: source.jobTitle || undefined,
      isFlexJob: source.isFlexJob,
      days: JobDayMapper.mapShiftsToDays(source.shifts),
      isInstantContract: source.isInstantContract,
    };
  }

  static mapShiftsToDays(shifts: ApiJobDay['shifts']): InvitedJobDay[] | undefined {
    return shifts?.map(({ id, inviteId, at, parts }) => ({
      id,
      inviteId,
      at: parseApiDate(at),
      slots: parts.map(({ start, stop }) => ({ from: start, to: stop })),
    }));
  }

  static mapPaidBreakType(text: string | null | undefined): PaidBreak | undefined {
    return letterOf(PaidBreak, text);
  }

  static mapJobType(text: string | null | undefined): JobType | undefined {
    return letterOf(JobType, text);
  }

  static mapJobTarget(text: string | null | undefined): StatuteTarget | undefined {
    return letterOf(StatuteTarget, text);
  }
}
