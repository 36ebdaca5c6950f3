import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { demandHire } from '#sandbox/world/work/days';
import { confirmDay, dispute } from '#sandbox/world/work/timesheets';
import { amount, type Chapter, evening, hugo, julien, number, place, rest, text, work } from './chapter';

const { Accepted, Interested } = NegoStatus;
const { GrossBlocked } = HireStatus;

export const freelanceWork: Chapter = {
  pair: [hugo, julien],
  *changes(world) {
    const [his, hers] = [
      { id: hugo, candidateid: hugo },
      { id: julien, customerid: julien },
    ];
    const slots = (to = evening()) => [{ id: 1, from: 540, to, break: null }];
    const skills = () => [{ id: number(), level: 'Beginner' as never }];
    const vacancy = {
      subfunctionId: 412,
      title: text(),
      description: text(),
      dressCode: text(),
      externalReference: '',
      address: place('FR'),
      educationId: number(),
      educationFields: [],
      tool: 'None' as const,
      feePerHour: number(),
      software: skills(),
      programmingLanguages: skills(),
      languages: skills(),
      isInstantContract: false,
      vehicles: [],
      equipments: [],
      applyToAllDays: false,
      days: [{ at: '2026-03-20', slots: slots(), numberOfPeople: number(), practical: '' }],
    };
    yield rest(julien, 'customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancyForCandidates', {
      ...hers,
      fixedFreelanceVacancyForCandidatesCreationData: { vacancy, candidateIds: [hugo] },
    });
    yield rest(julien, 'customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancy', {
      ...hers,
      fixedFreelanceVacancyCreationData: {
        ...vacancy,
        title: text(),
        days: [{ ...vacancy.days[0], slots: slots() }],
      },
    });
    const vacancyid = work(world, 'Freelance', Interested).job.id;
    yield rest(julien, 'customerFixedFreelanceVacancyFRUpdateVacancy', {
      ...hers,
      vacancyid,
      fixedFreelanceVacancyUpdateData: {
        title: text(),
        description: text(),
        isInstantContract: false,
        address: place('FR'),
        languages: skills(),
        software: skills(),
        programmingLanguages: skills(),
        educationId: number(),
      },
    });
    const contract = {
      subfunctionId: 412,
      title: text(),
      description: text(),
      dressCode: text(),
      externalReference: '',
      address: place('FR'),
      feePerHour: number(),
      contractDays: [{ at: '2026-03-21', slots: slots() }],
    };
    yield rest(julien, 'customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer', {
      ...hers,
      createFixedFreelanceDirectOfferRequestBody: { candidateId: hugo, contract },
    });
    const ahead = work(world, 'Freelance', Accepted, GrossBlocked, 5);
    yield rest(julien, 'customerFixedFreelanceContractsCreatorFRProlongFixedFreelanceContract', {
      ...hers,
      contractid: ahead.id,
      createFixedFreelanceDirectOfferContractDaysRequestBody: {
        contractDays: [{ at: '2026-03-22', slots: slots() }],
      },
    });
    yield rest(julien, 'customerFixedFreelanceContractEditFRRequestEdit', {
      ...hers,
      contractdayid: ahead.id,
      contractDayEditRequestInput: { updateSlots: slots() },
    });
    const why = 'Other' as never;
    yield rest(julien, 'customerFixedFreelanceContractDaysFRRequestCancelFixedFreelanceContractDays', {
      ...hers,
      cancelFixedFreelanceContractDaysRequest: {
        why,
        reason: text(),
        contractDayIds: [work(world, 'Freelance', Accepted, GrossBlocked, 6).id],
      },
    });
    yield rest(hugo, 'candidateFixedFreelanceContractDaysFRCancelFixedFreelanceContractDays', {
      ...his,
      cancelFixedFreelanceContractDaysRequest: {
        why,
        reason: text(),
        contractDayIds: [work(world, 'Freelance', Accepted, GrossBlocked, 7).id],
      },
    });

    const days = [2, 4, 7, 8].map((distance) => work(world, 'Freelance', Accepted, GrossBlocked, -distance).id);
    const [disputed, tipped, absent, approved] = days.map((id) => ({
      contractid: id,
      contractdayid: id,
      timesheetid: id,
    }));
    const expense = () => ({ amount: amount(), description: text(), fileIds: [text()] });
    for (const sheet of [disputed, tipped, absent, approved])
      yield rest(hugo, 'candidateContractDaysConfirmAndChange', {
        ...his,
        ...sheet,
        contractDayConfirmAndChangeRequest: {
          slots: slots(),
          remark: text(),
          expenses: [expense()],
        },
      });
    const confirmed = work(world, 'Freelance', Accepted, GrossBlocked, -5).id;
    yield rest(hugo, 'candidateContractDaysConfirm', {
      ...his,
      contractid: confirmed,
      contractdayid: confirmed,
      contractDayConfirmRequest: { expenses: [expense()] },
    });
    yield rest(julien, 'customerTimesheetsEditTimesheet', {
      ...hers,
      ...tipped,
      timesheetEditRequest: { bonus: number() },
    });
    const [{ id: expenseId }] = world.jobs.negotiations.find(({ id }) => id === days[0])!.hire!.sheet!.expenses;
    yield rest(julien, 'customerTimesheetsDisputeTimesheet', {
      ...hers,
      ...disputed,
      timesheetDisputeWorkedRequest: {
        slots: slots(),
        comment: text(),
        expenses: [{ id: expenseId, comment: text() }],
      },
    });
    yield rest(julien, 'customerTimesheetsDisputeTimesheetNotWorked', {
      ...hers,
      ...absent,
      timesheetDisputeNotWorkedRequest: { reason: text() as never, comment: text() },
    });
    const again = work(world, 'Freelance', Accepted, GrossBlocked, -6);
    confirmDay(world, demandHire(again));
    dispute(world, demandHire(again), { hasWorked: true, comment: '', expenses: [] });
    yield rest(hugo, 'candidateTimesheetsDisagreeDispute', {
      ...his,
      timesheetid: again.id,
      disputeid: again.hire!.sheet!.dispute!.id,
      timesheetDisputeDisagreeRequest: {
        slots: slots(),
        answer: text(),
        expenses: [{ ...expense(), temporaryFileIds: [text()] }],
      },
    });
    yield rest(julien, 'customerTimesheetsApproveTimesheet', {
      ...hers,
      ...approved,
      timesheetApproveRequest: { bonus: number() },
    });
  },
};
