import { differenceInHours } from 'date-fns';
import type { ApiCandidate } from '#api/core/models/candidates';
import { setMinutes } from '#core/common/dates/clock-times';
import { isPastDay, sortedByDay } from '#core/common/dates/dates';
import { sum } from '#core/common/values/values';
import { NegoStatus } from '#core/common/work/nego-status';
import { CandidateType } from '#core/common/work/candidate-type';
import { JobType } from '#core/common/work/job-kinds';
import { ShiftStatus } from '#core/common/work/shift-status';
import { Candidate } from '#core/models/candidate';
import type { CandidateRecord } from '#core/models/candidate-record';
import type { Customer } from '#core/models/customer';
import type { JobShift } from '#core/models/job-shift';
import { Job } from '#domain/jobs/job';
import { toShiftPart } from '#domain/time-slots/time-slot';
import {
  getLegacyCandidateStatus,
  getLegacyCandidateType,
  getLegacyInstantContractType,
  getLegacystatute,
  getLegacyVacancyStatus,
  mapFromApplicationMatchLevelToVacancyApplicationMatchLevel,
} from '#domain/jobs/legacy-values';
import type { FreelanceVacancyData } from './freelance-jobs';

type Day = FreelanceVacancyData['vacancyDetails']['days'][number];
type ContractDay = FreelanceVacancyData['contracts'][number]['contractDays'][number];

/** Who called off a day. There are other reasons why nobody worked, and none of them is an application. */
const callers = ['CancelByCustomer', 'CancelByCandidate'];

/** A freelance vacancy in the shape of the older jobs, so that the screens know only one. */
export function mapToJob(data: FreelanceVacancyData, customer: Customer): Job {
  const { vacancyDetails: vacancy, subfunction } = data;
  const days = sortedByDay(vacancy.days);
  const isOpen = vacancy.status === 'Searching' || vacancy.status === 'NotSearching';
  const { address } = vacancy;
  const count = (name: 'currentAccepted' | 'totalInterested') => sum(days, (day) => day[name]);
  const shifts = days.map((day) => ({
    ...toShift(day, data),
    canedit: isOpen,
    caninvitenonfavs: isOpen && !vacancy.isSearch,
    hastimetoshare: day.expiry > new Date(),
  }));
  const job = new Job({
    id: vacancy.id,
    type: JobType.Normal,
    title: vacancy.title,
    description: vacancy.description,
    practical: days[0]?.practical,
    subfunction: vacancy.subfunctionId,
    function: subfunction?.function.id,
    functionname: subfunction && `${subfunction.function.name} : ${subfunction.name}`,
    hasdress: !!vacancy.dressCode,
    dress: vacancy.dressCode,
    applyToAllDays: vacancy.applyToAllDays,
    isInstantContract: vacancy.isInstantContract,
    instantcontracttype: getLegacyInstantContractType(vacancy.instantContractType),
    languages: vacancy.languageIds.flatMap((id) => customer.languages.filter((language) => language.id === id)),
    sameloc: 'N',
    street: address.street,
    nr: address.number,
    bus: address.bus,
    zip: address.zipcode,
    city: address.city,
    country: address.country,
    possibletill: vacancy.expiry,
    contactpersonfirstname: customer['firstname'],
    contactpersonlastname: customer['lastname'],
    canclosejob: isOpen,
    isSearch: vacancy.status === 'Searching',
    currentInterested: vacancy.currentInterested,
    offered: data.contracts.filter(({ status }) => status === 'Offered').length,
    accepted: count('currentAccepted'),
    selected: count('currentAccepted'),
    interested: vacancy.currentInterested,
    interacted: count('totalInterested'),
    toolate: 0,
    wanted: sum(days, ({ numberOfPeople }) => numberOfPeople),
    // A night's work ends on the next day.
    activeshifts: days.filter(({ at, slots }) => slots.some(({ to }) => !isPastDay(setMinutes(at, to)))).length,
    firstexpiry: shifts[0]?.expiry ?? 0,
    shifts,
    allShifts: shifts,
  });
  job.setCustomer(customer);
  job.candidates = candidatesOf(data, customer, days[0]);
  return job;
}

function toShift(day: Day, { vacancyDetails: vacancy, contracts }: FreelanceVacancyData): JobShift {
  const contractDays = contracts.flatMap((contract) => contract.contractDays);
  return {
    id: day.id,
    at: day.at,
    parts: day.slots.map(toShiftPart),
    hasbreak: sum(day.slots, (slot) => slot.break ?? 0) > 0,
    practical: day.practical,
    job: vacancy.id,
    type: JobType.Normal,
    status: day.isGivenUp ? ShiftStatus.NotSearching : getLegacyVacancyStatus(vacancy.status),
    wanted: day.numberOfPeople,
    accepted: day.currentAccepted,
    interested: day.currentInterested,
    offered: day.currentOffered,
    selected: 0,
    expiry: differenceInHours(day.expiry, new Date(), { roundingMethod: 'ceil' }),
    gross: sum(contractDays, (one) => (one.vacancyDayId === day.id ? one.wage : 0)),
    candidate: 0,
    chosen: true,
    saturated: false,
  };
}

function candidatesOf(data: FreelanceVacancyData, customer: Customer, firstDay?: Day): Candidate[] {
  const { vacancyDetails: vacancy, vacancyApplications, contracts, daysAskedOff, daysAskedAnew } = data;
  const shiftOf = (dayId: number | null, fields: Partial<JobShift>): JobShift[] =>
    vacancy.days
      .filter(({ id }) => id === dayId)
      .map((day) => {
        // An offer takes what is ticked, and fails as a whole where a day is full or over.
        const saturated = day.currentAccepted >= day.numberOfPeople;
        return { ...toShift(day, data), saturated, chosen: !saturated && day.expiry > new Date(), ...fields };
      });
  const person = (candidateId: number, fields: Partial<CandidateRecord>) =>
    new Candidate({
      ...personOf(data.candidates.find(({ id }) => id === candidateId)),
      id: candidateId,
      country: customer.country,
      type: getLegacyCandidateType(data.customerPool.find((one) => one.candidateId === candidateId)?.type),
      negotiationInfo: { expiresAt: vacancy.expiry, appliedAt: firstDay?.at ?? null },
      ...fields,
    });

  const applied = vacancyApplications.map(({ id, candidateId, status, matchLevel, days }) =>
    person(candidateId, {
      applicationId: id,
      status: getLegacyCandidateStatus(status),
      highlight: matchLevel ? mapFromApplicationMatchLevelToVacancyApplicationMatchLevel(matchLevel) : undefined,
      shifts: days.flatMap(({ vacancyDay, fee }) => shiftOf(vacancyDay, { candidate: candidateId, gross: fee })),
    }),
  );
  const hired = contracts.flatMap(({ id, status, workInfo, contract, contractDays }) => {
    const { candidateId, feePerHour, distanceToWork = 0 } = contract;
    const caller = callers.find((one) => one === workInfo);
    const letterOf = (day: ContractDay) => {
      if (daysAskedOff.includes(day.id)) return NegoStatus.CancelRequest;
      if (daysAskedAnew.includes(day.id)) return NegoStatus.ChangeRequest;
      if (day.status === 'NotWorked') return getLegacyCandidateStatus(caller ?? 'CancelByCandidate');
      return getLegacyCandidateStatus(status === 'Declined' ? (caller ?? status) : status);
    };
    const canedit = status === 'Offered' || status === 'Accepted';
    // Somebody who comes on some days only stands there twice.
    return [...new Set(contractDays.map(letterOf))].map((letter) => {
      const days = contractDays.filter((day) => letterOf(day) === letter);
      return person(candidateId, {
        componentId: id,
        contract,
        distancetowork: Math.round(distanceToWork),
        status: letter,
        contractDays: days.flatMap((day) => (day.vacancyDayId ? { ...day, vacancyDayId: day.vacancyDayId } : [])),
        shifts: days.flatMap((day) =>
          shiftOf(day.vacancyDayId, {
            // What was agreed with this person may differ from the plan.
            parts: day.slots.map(toShiftPart),
            candidate: candidateId,
            gross: day.wage,
            fee: feePerHour,
            canedit,
          }),
        ),
      });
    });
  });
  return withoutOldOffers(applied, hired);
}

/** An offer that was taken back is only told of somebody about whom there is nothing newer. */
function withoutOldOffers(applied: readonly Candidate[], hired: readonly Candidate[]): Candidate[] {
  const shown = [...applied];
  for (const one of hired) {
    const isOld =
      one.status === NegoStatus.Revoked &&
      [...shown, ...hired.filter(({ status }) => status === NegoStatus.Offered)].some(({ id }) => id === one.id);
    if (!isOld) shown.push(one);
  }
  return shown;
}

function personOf(person?: ApiCandidate): Partial<CandidateRecord> {
  if (!person) return { type: CandidateType.None };
  const { firstName, lastName, name, pictureUrl, aboutText, age, score } = person;
  return {
    firstname: firstName,
    lastname: lastName,
    callingname: name,
    abouttext: aboutText ?? '',
    age: age ?? undefined,
    totalscore: score ?? 0,
    statute: getLegacystatute(person.statute),
    aboutpicturl: pictureUrl ?? undefined,
    aboutpicttinyurl: pictureUrl ?? undefined,
    allActivitiesDisallowed: person.allActivitiesDisallowed,
    searchActivitiesDisallowed: person.searchActivitiesDisallowed,
  };
}
