import { defaultCustomerPicture } from '#core/common/app/default-pictures';
import { HireStatus, MissedHireStatus } from '#core/common/work/hire-status';
import { appearanceJointCommitees } from '#core/common/money/joint-committees';
import { NegoStatus } from '#core/common/work/nego-status';
import { forOnePerson, mostPay } from '#core/common/dates/shift-timing';
import { isNonEmptyString } from '#core/common/values/values';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { daysOf, isMissed } from '#domain/jobs/job-days';
import { shiftStatusText, uncheckedCertificate } from './job-header';
import { getJobKindFlags, hasOpenHours, isPaidPerHour } from './job-kind';
import type {
  CustomerTabViewModel,
  JobDetailActionsViewModel,
  JobTabViewModel,
  ShiftRow,
  ShiftsTabViewModel,
} from './job-view-models';

export function jobTabOf(job: CandidateJobDetails, features: Readonly<Record<string, boolean>>): JobTabViewModel {
  const link = job.informationDocumentUrl;
  const sector = appearanceJointCommitees[job.pc];
  return {
    isAvailabilityJob: getJobKindFlags(job).isAvailabilityJob,
    informationDoc: { isAvailable: Boolean(features['showjobsheetcandidate'] && link), link },
    description: job.description,
    clothing: { isAvailable: job.hasdress, description: job.dress },
    requiresShoes: job.requiresshoes,
    appearance: { isShown: Boolean(sector), sector },
    practicalText: isNonEmptyString(job.practical) ? job.practical : undefined,
    location: {
      sameLocation: job.sameloc,
      street: job.street,
      nr: job.nr,
      bus: job.bus,
      zip: job.zip,
      city: job.city,
      carpoolTime: job.carpooltime,
      distance: job.distance,
      latitude: job.latitude,
      longitude: job.longitude,
    },
  };
}

const worked: readonly (HireStatus | undefined)[] = [
  HireStatus.ConfirmedByCandidate,
  HireStatus.Paid,
  HireStatus.NotPaid,
  ...MissedHireStatus,
];

export function customerTabOf(job: CandidateJobDetails, contractType: 'Interim' | 'Freelance'): CustomerTabViewModel {
  const isFreelance = contractType === 'Freelance';
  const isUnknown = job.paymentspeed === -1 && !getJobKindFlags(job).isVolunteerJob;
  return {
    logoUrl: job.customerstorypict1url || defaultCustomerPicture,
    bannerPicture: {
      isAvailable: Boolean(job.customerstorypict2),
      url: job.customerstorypict2url || defaultCustomerPicture,
    },
    customerRating: job.customerrating,
    customerStory: { url: job.customerstoryurl, text: job.customerstorytext },
    paymentSpeed: {
      isShown: isUnknown && !isFreelance && !worked.includes(job.hirestatus),
      paymentSpeed: isFreelance ? null : (job.paymentspeed ?? null),
      automateAdvances: job.automateadvances,
    },
    legalBenefits: { isAvailable: job.haslegalbenefits, text: job.legalbenefitstext },
    previousFeedback: job.prevJobs.map(({ functionname, candidatename, feedback, ...previous }) => ({
      ...previous,
      functionName: functionname,
      candidateName: candidatename,
      feedback: feedback || undefined,
    })),
  };
}

/** Whether somebody can say yes to some of these days, but not to all: they are at the same time. */
export const hasAlternatives = (job: CandidateJobDetails): boolean =>
  (!job.status || job.status === NegoStatus.Offered) && forOnePerson(daysOf(job)).length < daysOf(job).length;

/**
 * Invites are chosen from, applications can be taken back day by day. Offers and contracts are as they are, unless
 * nobody can take all of an offer.
 */
const choosable: readonly (NegoStatus | undefined)[] = [undefined, NegoStatus.Interested];

export function shiftsTabOf(
  job: CandidateJobDetails,
  isSelected: (shift: CandidateJobShift) => boolean,
  canChoose = choosable.includes(job.status || undefined) || hasAlternatives(job),
): ShiftsTabViewModel {
  const { isJobDay, isVolunteerJob } = getJobKindFlags(job);
  const amountPerHour = isPaidPerHour(job);
  const isShown = !isVolunteerJob && !isJobDay;
  const isSummedUp = !job.status || job.status === NegoStatus.Offered;
  const days = daysOf(job);
  const isMixed = days.length < job.shifts.length;
  const shifts = job.shifts.map((shift): ShiftRow => {
    const { id, at, parts, status, nph, gph, nett } = shift;
    const isOpen = hasOpenHours(job, shift);
    const isHourly = job.showhourlywage || isOpen;
    return {
      id,
      at,
      parts,
      status,
      // What the whole screen says needs no second word.
      statusText: isMissed(shift)
        ? 'tk.absent'
        : status === NegoStatus.Offered && !isMixed
          ? undefined
          : shift.isCertificateUnchecked
            ? uncheckedCertificate
            : shiftStatusText(status, isJobDay, isSelected(shift)),
      isSelected: days.includes(shift) && isSelected(shift),
      canBeSelected: canChoose && !job.mustAcceptAllDays && days.includes(shift),
      hideSelectOption: status === NegoStatus.Accepted,
      showHours: !isOpen,
      wage: {
        isShown: isShown && !isMissed({ hirestatus: shift.hirestatus }),
        amountPerHour: isHourly,
        amount: isHourly ? nph || gph || 0 : nett,
      },
    };
  });
  const chosen = shifts.filter(({ isSelected }) => isSelected);
  return {
    isShown: true,
    mustAcceptAllDays: job.mustAcceptAllDays,
    hasAlternatives: canChoose && hasAlternatives(job),
    shifts,
    shiftTotals: {
      isShown: job.status !== NegoStatus.Interested,
      isTotalShown: isSummedUp && isShown,
      showSelectAllOptions: !job.status && shifts.filter(({ canBeSelected }) => canBeSelected).length > 1,
      areAllSelected: chosen.length >= forOnePerson(days).length,
      selectedShiftsWage: {
        isShown: isShown && isSummedUp,
        amountPerHour,
        amount: amountPerHour ? job.nph || job.gph : mostPay(chosen, ({ wage }) => wage.amount),
      },
    },
  };
}

/** Nothing to do but to call the company. */
export function actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
  return {
    interested: { isAvailable: false, transKey: '' },
    notInterested: { isAvailable: false },
    acceptOffer: { isAvailable: false, transKey: '' },
    acceptAutobackup: { isAvailable: false },
    callCustomer: {
      isAvailable: job.cancallcustomer,
      phoneNumber: job.customerphone,
      name: job.customerfirstname,
    },
  };
}

/** For an invite: the candidate says whether the job is of interest. */
export function inviteActionsOf(job: CandidateJobDetails, isAvailable = !job.status): JobDetailActionsViewModel {
  const transKey = getJobKindFlags(job).isJobDay ? 'jobdetail.showinterest.jobday' : 'jobdetail.showinterest';
  return { ...actionsOf(job), interested: { isAvailable, transKey }, notInterested: { isAvailable } };
}

/** For an offer, which becomes a contract with the candidate's yes. */
export function offerActionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
  const isAvailable = job.status === NegoStatus.Offered;
  return { ...actionsOf(job), acceptOffer: { isAvailable, transKey: 'jobdetail.acceptoffer' } };
}
