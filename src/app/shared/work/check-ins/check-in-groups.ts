import type { CheckIn } from '#domain/jobs/clock-records';

/** T is a registration that somebody else made. */
export type LoggedCheckIn = Omit<CheckIn, 'type'> & { readonly type: CheckIn['type'] | 'T' };

export interface CheckInGroup extends Pick<CheckIn, 'companyunit' | 'companyunitname' | 'team' | 'teamname'> {
  readonly checkins: readonly LoggedCheckIn[];
}

/** What was registered, by place. An early start is two lines: the arrival, and the agreed time. */
export function groupCheckinsByCompanyUnitAndTeam(checkins: readonly LoggedCheckIn[], start: number): CheckInGroup[] {
  const [first, ...others] = checkins;
  const isEarly = !!first && first.time < start;
  const shown = isEarly ? [first, { ...first, time: start }, ...others] : checkins;
  return shown.reduce<CheckInGroup[]>((groups, checkin) => {
    const { companyunit, companyunitname, team, teamname } = checkin;
    const last = groups.at(-1);
    if (last && last.companyunit === companyunit && last.team === team)
      return [...groups.slice(0, -1), { ...last, checkins: [...last.checkins, checkin] }];
    return [...groups, { companyunit, companyunitname, team, teamname, checkins: [checkin] }];
  }, []);
}

/** The text of a registration depends on the one before it at the same place. */
export function describeCheckIn({ type, time }: LoggedCheckIn, before: LoggedCheckIn | undefined, start: number) {
  if (type === 'B') return 'checkin.pauseStartAt';
  if (type === 'F') return 'checkin.changeLocationAt';
  if (type === 'O') return 'checkin.endAt';
  if (type === 'I' && !before && time < start) return 'checkin.arrivedBeforeStartAt';
  return type === 'I' && before && before.type !== 'I' ? 'checkin.pauseEndAt' : 'checkin.checkInAt';
}
