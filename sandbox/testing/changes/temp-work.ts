import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { type Chapter, day, emma, evening, legacy, number, plan, rest, sofie, text, work } from './chapter';

const { Accepted, Interested } = NegoStatus;
const { ClockedOut, GrossBlocked } = HireStatus;

export const tempWork: Chapter = {
  pair: [emma, sofie],
  lost: { 'CustJob/rejectcandidate banremark': 'for the back office' },
  *changes(world) {
    const job = {
      type: 'N',
      subfunction: 121,
      function: 12,
      title: text(),
      description: text(),
      dress: text(),
      hasdress: 'Y',
      candidatecriteria: text(),
      practical: text(),
      rgph: number(),
      rgphnormal: number(),
      rgphstudent: number(),
      rgphflex: number(),
      allownormal: 'Y',
      allowstudent: 'Y',
      allowflex: 'Y',
      companyunit: number(),
      team: number(),
      contactpersonfirstname: text(),
      contactpersonlastname: text(),
      motive: text(),
      reason: text(),
      reasondetail: text(),
      carpooltime: number(),
      education: number(),
      possibletill: text(),
      sameloc: 'N',
      street: text(),
      nr: text(),
      bus: text(),
      zip: text(),
      city: text(),
      shifts: [{ ...plan, at: '2026-03-20', nr: 4 }],
      languages: [{ id: number(), level: text() }],
      software: [{ id: number(), level: text() }],
      programminglanguages: [{ id: number(), level: text() }],
      vehicles: [{ vehicle: text(), required: false }],
      equipments: [{ equipment: text(), required: false }],
      replacement: { initials: text(), function: text(), expectedReturnDate: day() },
    };
    yield legacy(sofie, 'CustJob/createjobv2', { job, candidates: [emma] });
    const [created] = world.jobs.list.slice(-1);
    yield legacy(sofie, 'CustJob/createjobandoffer', {
      candidates: [emma],
      job: { ...job, title: text(), shifts: [{ ...plan, at: '2026-03-21', nr: 1 }] },
    });
    yield legacy(sofie, 'AvailabilityJob/createjobv2', {
      inviteAll: true,
      candidates: [],
      job: { ...job, type: 'A', title: text(), languages: [] },
    });
    yield legacy(sofie, 'CustJob/editjob', { job: { ...job, id: created.id, description: text(), dress: text() } });

    const applied = work(world, 'Interim', Interested);
    const open = work(world, 'Interim', Interested);
    yield legacy(sofie, 'AvailabilityJob/createoffer', {
      job: open.job.id,
      candidate: emma,
      shifts: [{ at: open.shift.at, parts: [{ start: 600, stop: number() }] }],
    });
    const question = { vacancyid: applied.job.id, candidateid: emma };
    const vacancyCandidateCriteriaAnswerRequestInner = [{ questionId: number(), answer: text() }];
    yield rest(emma, 'candidatesVacancyCandidateCriteriaSaveVacancyCandidateCriteriaAnswers', {
      ...question,
      vacancyCandidateCriteriaAnswerRequestInner,
    });
    yield legacy(sofie, 'CustJob/setcandidatehighlightstatus', {
      negoIds: [applied.id],
      candHighlightStatus: text(),
    });
    yield legacy(sofie, 'CustShift/editshift', {
      shift: { id: applied.shift.id, at: applied.shift.at, nr: number(), parts: [{ start: 660, stop: number() }] },
    });
    const other = work(world, 'Interim', Interested).shift;
    yield legacy(sofie, 'CustShift/editshifts', {
      shifts: [{ id: other.id, at: other.at, nr: number(), parts: [{ start: 660, stop: number() }] }],
    });
    const meeting = {
      job: applied.job.id,
      candidates: [emma],
      at: '2026-03-12',
      start: 600,
      end: number(),
      type: 'I',
    };
    const where = {
      sameloc: false,
      street: text(),
      nr: text(),
      bus: text(),
      zip: text(),
      city: text(),
      country: 'BE',
    };
    yield legacy(sofie, 'Meeting/createmeeting', { interview: { ...meeting, ...where, customer: sofie } });
    yield legacy(sofie, 'Meeting/createmeeting', { interview: { ...meeting, ...where, customer: sofie } });
    const [first, second] = world.jobs.meetings.slice(-2);
    yield legacy(emma, 'Meeting/acceptdeclinemeeting', { meetingdetailid: first.id, status: 'D', reason: text() });
    const meetingdetail = {
      id: second.id,
      feedback: text(),
      rating2: number(),
      rating3: number(),
      rating4: number(),
    };
    yield legacy(sofie, 'Meeting/endmeeting', {
      status: 'S',
      meetingdetail: { ...meetingdetail, rating5: number() },
    });

    const ahead = work(world, 'Interim', Accepted, GrossBlocked);
    const shift = { at: ahead.shift.at, parts: [{ start: 660, stop: number() }] };
    yield legacy(sofie, 'CustJob/editnego', { negotiation: ahead.id, shift });
    yield legacy(sofie, 'CustJob/cancelnego', {
      negotiation: work(world, 'Interim', Accepted, GrossBlocked).id,
      reason: text(),
    });
    yield legacy(emma, 'candjob/cancelcontract', {
      negotiationid: [work(world, 'Interim', Accepted, GrossBlocked).id],
      cancelationdetails: text(),
    });
    yield legacy(sofie, 'CustJob/cancelnegos', {
      negotiationIds: [work(world, 'Interim', Accepted, GrossBlocked).id],
      reason: text(),
    });
    const running = work(world, 'Interim', Accepted, GrossBlocked, 0);
    running.terms = { ...running.terms!, parts: [{ start: 420, stop: 960 }] };
    yield rest(sofie, 'fixedContractBEExtend', {
      customerid: sofie,
      hireid: running.id,
      fixedContractBEExtendRequest: { newEndHourInMinutes: evening() },
    });
    yield legacy(sofie, 'CustJob/rejectcandidate', {
      negoId: work(world, 'Interim', Interested).id,
      banlink: 'N',
      banremark: text(),
    });
    yield legacy(emma, 'chat/sendmessage', { customer: sofie, candidate: emma, content: text() });

    const stars = () => ({
      score1: number(),
      score2: number(),
      score3: number(),
      score4: number(),
      score5: number(),
    });
    const [worked, rated] = [
      work(world, 'Interim', Accepted, ClockedOut, -4),
      work(world, 'Interim', Accepted, ClockedOut, -2),
    ];
    const hire = {
      negotiation: worked.id,
      status: 'E',
      parts: [{ start: 600, stop: evening() }],
      paidbreak: 'N',
      tip: number(),
    };
    const extras = { extratype: 'D', extraone: number(), extratwo: number() };
    yield legacy(sofie, 'payment/endshift', {
      hire: { ...hire, ...extras },
      score: { ...stars(), feedback: text() },
    });
    yield legacy(sofie, 'CustJob/submitrating', {
      hire: { negotiation: rated.id },
      score: { ...stars(), feedback: text() },
    });
    const opinion = { ...stars(), rating: number(), feedback: text(), showreview: 'Y' };
    yield legacy(emma, 'candjob/submitfeedback', { negotiationid: worked.id, feedback: opinion });
    yield legacy(sofie, 'customer/updatependingreview', {
      nego: work(world, 'Interim', Accepted, ClockedOut, -2).id,
      score: { ...stars(), feedback: text() },
    });
    const registered = work(world, 'Interim', Accepted, GrossBlocked, -5);
    yield legacy(emma, 'candjob/clockinout', {
      hire: {
        id: registered.id,
        negotiation: registered.id,
        newparts: [{ start: 600, stop: evening() }],
        extratype: 'T',
        ...stars(),
        extraone: number(),
        extratwo: number(),
        extrathree: number(),
        rating: number(),
        feedback: text(),
      },
    });
  },
};
