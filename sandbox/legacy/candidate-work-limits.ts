import { getISOWeek, getISOWeekYear } from 'date-fns';
import { sum } from '#core/common/values/values';
import { CandidateStatute, CandidateSubStatuteDE } from '#core/common/work/candidate-kinds';
import type { Call } from '../call';
import { isAccepted, startOf, workedHours, type Terms } from '../world/jobs';
import { isFromEconomicArea } from '../world/identity';
import { hoursOf } from '../world/pay';
import { isMissed } from '../world/work/days';
import type { Area } from './area';

interface Week {
  readonly year: number;
  readonly week: number;
}

/** Days in a year and hours in a week, worked through the app and, as the candidate says, for others. */
export const candidateWorklog: Area = {
  getforyear: ({ year }: { year: number }, call) => ({
    result: {
      counter: new Set(work(call, ({ at }) => at.startsWith(String(year))).map(({ at }) => at)).size,
      counterOthers: log(call).days.get(year) ?? 0,
    },
  }),
  getforweek: ({ year, week }: Week, call) => {
    const isThen = (date: Date) => getISOWeekYear(date) === year && getISOWeek(date) === week;
    const days = work(call, (terms) => isThen(startOf(terms)));
    return {
      result: {
        counter: sum(days, hoursOf),
        counterOthers: log(call).hours.get(`${year} ${week}`) ?? 0,
      },
    };
  },
  updateotheremployers: ({ year, days }: { year: number; days: number }, call) => {
    log(call).days.set(year, days);
  },
  updateweeklyhours: ({ year, week, hours }: Week & { hours: number }, call) => {
    log(call).hours.set(`${year} ${week}`, hours);
  },
};

/** How the law counts somebody's work, and whether the candidate means to go on working. */
export const candidateLegalInfo: Area = {
  getyearlyinformation: (_, call) => ({ result: { substatute: substatute(call), allowedToWork: true } }),
  getyearlyintention: ({ year }: { year: number }, call) => ({ result: { intention: log(call).intentions.get(year) } }),
  updateworkintent: ({ year, intention }: { year: number; intention: boolean }, call) => {
    log(call).intentions.set(year, intention);
  },
};

function substatute({ candidate, world }: Call): CandidateSubStatuteDE {
  if (!isFromEconomicArea(world.dossiers.candidate(candidate.id))) return CandidateSubStatuteDE.NonEEAWorkDays;
  const isStudent = candidate.profile['statute'] === CandidateStatute.Student;
  return isStudent ? CandidateSubStatuteDE.EEATwentyHourStudent : CandidateSubStatuteDE.EEAWorkDays;
}

const log = ({ candidate, world }: Call) => world.dossiers.candidate(candidate.id).worklog;

const work = ({ candidate, world }: Call, test: (terms: Terms) => boolean) =>
  world.jobs
    .ofCandidate(candidate)
    .filter((nego) => isAccepted(nego) && !isMissed(nego))
    .map(workedHours)
    .filter(test);
