import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { JobTarget } from '#core/common/work/job-kinds';
import type { Customer } from '#core/models/customer';
import type { Job } from '#domain/jobs/job';
import type { WageStatute } from '../wizard/job-editing';

/** Each has a wage of its own. */
export const statutes: readonly { readonly statute: WageStatute; readonly name: string }[] = [
  { statute: 'normal', name: 'CreateJob.Normal' },
  { statute: 'flex', name: 'CreateJob.Flex' },
  { statute: 'student', name: 'tk.student' },
];

type Statutes = Readonly<Pick<Job, StatuteFlag>>;

/** The keys of their names; none if the job is for nobody else. */
export function namesOfSome(chosen: readonly WageStatute[], job: Statutes): string[] {
  const isForOthers = statutes.some(({ statute }) => job[`allow${statute}`] && !chosen.includes(statute));
  return isForOthers ? statutes.filter(({ statute }) => chosen.includes(statute)).map(({ name }) => name) : [];
}

/** Work for students alone is a student job. */
export function targetFor({ target, allownormal, allowflex, allowstudent }: Statutes & Pick<Job, 'target'>): JobTarget {
  if (target === JobTarget.Volunteer) return target;
  return allowstudent && !allownormal && !allowflex ? JobTarget.Student : JobTarget.Normal;
}

type Features = Readonly<Record<string, boolean>>;
export type StatuteFlag = `allow${WageStatute}`;

const letters = {
  normal: CandidateStatute.Normal,
  flex: CandidateStatute.Flex,
  student: CandidateStatute.Student,
} as const;

/** Who may do this work for this customer. A job that is out keeps the statutes that it has. */
export function selectableStatutes(
  job: Readonly<Pick<Job, 'id' | 'subfunction' | StatuteFlag>>,
  customer: Customer,
  features: Features,
): Readonly<Record<WageStatute, boolean>> {
  const work = customer.subfunctions.find(({ id }) => id === job.subfunction);
  const isAllowed = (statute: WageStatute) => {
    const { allowedstatutes } = customer;
    const isOwn = !allowedstatutes?.length || allowedstatutes.includes(letters[statute]);
    return features[`allow${statute}`] && (isOwn || (job.id > 0 && job[`allow${statute}`]));
  };
  return {
    normal: isAllowed('normal'),
    flex: isAllowed('flex') && canFlex(work, customer),
    student: isAllowed('student') && !!work?.allowStudent,
  };
}

/** Some committees let their customers decide it. */
export function canFlex(work: Customer['subfunctions'][number] | undefined, customer: Customer): boolean {
  const committee = customer.jcs.find(({ code }) => code === work?.pc);
  return !!committee && (!!work?.canFlex || (!!committee.hasFlag('allowoverruleflex') && !!customer.overruleflex));
}
