import { type Chapter, day, hugo, julien, number, place, rest, text } from './chapter';

export const regularWork: Chapter = {
  pair: [hugo, julien],
  *changes(world) {
    const hers = { id: julien, customerid: julien };
    const [from, to] = ['2026-03-16', '2026-12-24'];
    const { company } = world.customer(julien);
    const roster = { type: 'fixed', monday: { parts: [{ start: 540, stop: number() }], hasBreak: false } };
    const temp = {
      title: text(),
      description: text(),
      customerSubfunctionId: company.subfunctions[0].id,
      address: place('FR'),
      allowedStatutes: [{ statute: 'Normal', requestedGrossPerHour: number() }],
      languageIds: [number()],
      from,
      to,
      requiredPeople: number(),
      roster,
      clothes: { dressCode: text() },
    };
    yield rest(julien, 'customersBlanketVacancyFRCreateVacancy', {
      ...hers,
      customersBlanketVacancyFRGetPricingRequest: temp,
    });
    const { id: vacancy, applications } = world.blanketVacancies.at(-1)!;
    yield rest(julien, 'customersBlanketVacancyUpdateVacancy', {
      ...hers,
      vacancy,
      customersBlanketVacancyUpdateVacancyRequest: { description: text() },
    });
    const application = applications.find(({ candidate }) => candidate.id === hugo)!;
    application.status = 'Interested';
    // Those days are further ahead than any paper holds.
    Object.assign(world.dossiers.candidate(hugo).idCard, { expiryDate: '2041-01-01' });
    const period = () => ({ start: `${day()}`, end: '2041-01-01' });
    yield rest(julien, 'customersBlanketApplicationAcceptApplication', {
      ...hers,
      application: application.id,
      customersBlanketApplicationAcceptApplicationRequest: period(),
    });
    const contract = world.blanketContracts.at(-1)!;
    contract.status = 'TooLate';
    const resendBlanketContractRequest = period();
    yield rest(julien, 'customerBlanketContractsFRResendContract', {
      ...hers,
      id: contract.id,
      resendBlanketContractRequest,
    });
    yield rest(julien, 'customerBlanketContractsFRCreate', {
      ...hers,
      customerBlanketContractsFRCreateRequest: { ...temp, title: text(), candidateIds: [hugo] },
    });
    const running = world.blanketContracts.at(-1)!;
    running.status = 'Accepted';
    const week = { tuesday: null, wednesday: null, thursday: null, friday: null, saturday: null, sunday: null };
    const plan = { ...week, monday: { parts: [{ start: 540, stop: 1000 }], hasBreak: false } };
    yield rest(julien, 'customerBlanketContractPlanningsCreatePlanning', {
      ...hers,
      id: running.id,
      yearweek: 202612,
      customerBlanketContractPlanningsCreatePlanningRequest: plan,
    });

    const common = {
      subfunctionId: 412,
      description: text(),
      dressCode: text(),
      externalReference: '',
      address: place('FR'),
      educationFields: [],
      software: [],
      programmingLanguages: [],
      languages: [],
      tool: 'None' as const,
      feePerHour: number(),
      amountOfPeople: number(),
      start: from,
      end: to,
      hoursPerWeek: number(),
    };
    yield rest(julien, 'customerBlanketStableFreelanceVacancyCreationFRCreate', {
      ...hers,
      blanketStableFreelanceVacancyCreationRequest: {
        ...common,
        title: text(),
        roster: { ...week, monday: [{ from: 540, to: number(), break: null }] },
      },
    });
    yield rest(julien, 'customerBlanketStableFreelanceVacancyCreationFRCreateForCandidates', {
      ...hers,
      blanketStableFreelanceVacancyCreationForCandidatesRequest: {
        candidateIds: [hugo],
        vacancy: { ...common, title: text(), roster: week as never },
      },
    });
    const free = { includesNightWork: true, includesWorkOnWeekday: true, includesWorkInWeekend: true };
    yield rest(julien, 'customerBlanketUnstableFreelanceVacancyCreationFRCreate', {
      ...hers,
      blanketUnstableFreelanceVacancyCreationRequest: {
        ...common,
        ...free,
        title: text(),
        rosterDescription: text(),
        startHour: number(),
      },
    });
    yield rest(julien, 'customerBlanketUnstableFreelanceVacancyCreationFRCreateForCandidates', {
      ...hers,
      blanketUnstableFreelanceVacancyCreationForCandidatesRequest: {
        candidateIds: [hugo],
        vacancy: { ...common, ...free, title: text(), rosterDescription: text(), startHour: 1 },
      },
    });
  },
};
