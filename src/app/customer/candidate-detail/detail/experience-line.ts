import { ExperienceLevel } from '#core/common/work/candidate-kinds';
import type { Candidate } from '#core/models/candidate';
import type { Job } from '#domain/jobs/job';
import type { Formats } from '#shared/formats/formats';

type Place = Pick<Job, 'function' | 'subfunction'> & { readonly id?: number };
type Translate = (key: string, params?: object) => string;

const { jobsperfx25, hoursperfx, jobsperfxbwt5and24, jobspersubfx10, hourspersubfx, jobspersubfxbwt5and9 } =
  ExperienceLevel;

interface Experience {
  readonly count?: number;
  readonly name?: string;
  /** The function or sub-function that it was gained in, and that of the job. */
  readonly of?: number;
  readonly wanted: number;
  readonly least: number;
  readonly most?: number;
  readonly isTime?: boolean;
}

/** How much somebody has worked in what the job asks for; without a job anything counts. */
function getJobsInfo(
  level: ExperienceLevel,
  candidate: Candidate,
  job: Place | undefined,
  formats: Formats,
  translate: Translate,
): string {
  const fx = (kind: 'jobs' | 'hours') => ({
    count: candidate[`nr${kind}perfx`],
    name: candidate[`nr${kind}perfxname`],
    of: candidate[`nr${kind}perfxid`],
    wanted: job?.function ?? 0,
  });
  const subfx = (kind: 'jobs' | 'hours') => ({
    count: candidate[`nr${kind}persubfx`],
    name: candidate[`nr${kind}persubfxname`],
    of: candidate[`nr${kind}persubfxid`],
    wanted: job?.subfunction ?? 0,
  });
  const experiences: Record<ExperienceLevel, Experience> = {
    [jobsperfx25]: { ...fx('jobs'), least: 25 },
    [hoursperfx]: { ...fx('hours'), least: 100 * 60, isTime: true },
    [jobsperfxbwt5and24]: { ...fx('jobs'), least: 5, most: 24 },
    [jobspersubfx10]: { ...subfx('jobs'), least: 10 },
    [hourspersubfx]: { ...subfx('hours'), least: 50 * 60, isTime: true },
    [jobspersubfxbwt5and9]: { ...subfx('jobs'), least: 5, most: 9 },
  };
  const { count = 0, name, of, wanted, least, most = Infinity, isTime } = experiences[level];
  if ((job && of !== wanted) || count < least || count > most || !name) return '';
  return isTime
    ? translate('canddetail.workas.name', { hours: formats.duration(count, 'hour'), name })
    : translate('canddetail.jobsworkedas.name', { jobs: formats.number(count), name });
}

/** What says most of somebody's experience, or how much of it there is at all. */
export function experienceLine(
  candidate: Candidate,
  job: Place | undefined,
  formats: Formats,
  translate: Translate,
): string {
  const levels = Object.values(ExperienceLevel);
  const [first] = levels.flatMap((level) => getJobsInfo(level, candidate, job, formats, translate) || []);
  if (first) return first;
  const { nrjobs, workedminutes } = candidate;
  const hours = formats.duration(workedminutes ?? 0, 'hourminute');
  if (nrjobs) return formats.count('canddetail.workedjobs', nrjobs, { hours, jobs: formats.number(nrjobs) });
  // Not every record counts the jobs.
  return workedminutes ? translate('canddetail.worked', { hours }) : translate('canddetail.expstart');
}
