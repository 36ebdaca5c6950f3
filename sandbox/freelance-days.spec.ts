import { NegoStatus } from '#core/common/work/nego-status';
import { type Answer, openSandbox } from './testing/ask';
import { plans, start } from './world/first-jobs';
import { bring } from './world/history';
import type { Job, Negotiation } from './world/jobs';

const [hugo, julien] = [1004, 2004];
const { Accepted, Interested, NotInterested, Offered } = NegoStatus;
const candidate = 'candidateFixedFreelance';
const ofComponent = `${candidate}ContractComponentsFRGetFixedFreelanceOfferForContractComponent`;
const ofVacancy =
  'customerFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCustomer';

const { sandbox, ask } = await openSandbox('2026-03-09T08:00');

/** Each day of freelance work has a state of its own, and the work stays freelance work wherever it is told of. */
describe('freelance days', () => {
  let job: Job;
  beforeEach(() => {
    const { world } = sandbox;
    job = start(world, world.customer(julien), 'Freelance', { ...plans[0], days: [2, 3] }, 0);
  });

  const bringHugo = (status: NegoStatus, days = job.shifts): Negotiation[] =>
    bring(sandbox.world, job, sandbox.world.candidate(hugo), status, status === Accepted ? 'S' : undefined, days);
  const callOff = ({ id }: Negotiation) =>
    ask(hugo, `${candidate}ContractDaysFRCancelFixedFreelanceContractDays`, {
      candidateid: hugo,
      cancelFixedFreelanceContractDaysRequest: { contractDayIds: [id], reason: 'Malade' },
    });

  it('are told as freelance work, and are no temp work on the older road', async () => {
    const [day] = bringHugo(Accepted);
    await callOff(day);
    const { jobcanceled } = await ask(julien, 'CustJob/gettodolistjobs');
    expect(jobcanceled.find((one: Answer) => one.job === job.id)).toMatchObject({ contractType: 'Freelance' });
    const { results } = await ask(julien, 'notification/getNotifications');
    const vacancy = { vacancyType: 'FF', vacancyId: job.id };
    expect(results).toContainEqual(expect.objectContaining({ extradata: JSON.stringify({ vacancy }) }));
    for (const request of ['getfull', 'jobcandsv2', 'softdeletejob'])
      await expect(ask(julien, `CustJob/${request}`, { id: job.id, jobId: job.id })).rejects.toThrow('trouble.gone');

    bringHugo(Interested, job.shifts.slice(1));
    const { customer } = await ask(julien, 'chat/getuserdetails', { customer: julien, candidate: hugo });
    expect(customer.freelancejobs).toContain(job.id);
  });

  it('have a state each: only what is agreed counts for the company and for the freelancer’s pay', async () => {
    const [first, second] = job.shifts;
    const [agreed] = bringHugo(Accepted, [first]);
    const [other] = bringHugo(Offered, [second]);
    const toText = ({ status, contractDays }: Answer) =>
      `${status}: ${contractDays.map((day: Answer) => [day.id, day.status])}`;
    const both = async () => {
      const ofJob: Answer[] = await ask(julien, ofVacancy, { customerid: julien, vacancyid: job.id });
      const ofHugo = [agreed, other].map(({ id }) => ask(hugo, ofComponent, { candidateid: hugo, componentid: id }));
      return [ofJob, await Promise.all(ofHugo)].map((components) => components.map(toText));
    };
    const offered = [`Accepted: ${agreed.id},Planned`, `Offered: ${other.id},Open`];
    expect(await both()).toEqual([offered, offered]);
    await ask(hugo, `${candidate}ContractComponentsFRDeclineOfferForFixedFreelanceContractComponent`, {
      candidateid: hugo,
      componentid: other.id,
    });
    const declined = [offered[0], `Declined: ${other.id},Open`];
    expect(await both()).toEqual([declined, declined]);
  });

  it('are offered together, or refused with the one that is full or taken back by now', async () => {
    const [{ id: applicationid }, second] = bringHugo(Interested);
    job.shifts[1].nr = 1;
    bring(sandbox.world, job, sandbox.world.candidate(1010), Accepted, 'S', job.shifts.slice(1));
    const accept = 'customerFixedFreelanceApplicationFRCustomerAcceptFixedFreelanceApplication';
    const offer = (days: Job['shifts']) =>
      ask(julien, accept, {
        customerid: julien,
        applicationid,
        fixedVacancyApplyOrAcceptRequest: { vacancyDayIds: days.map(({ id }) => id) },
      });
    await expect(offer(job.shifts)).rejects.toThrow('12/3');
    second.status = NotInterested;
    await expect(offer(job.shifts)).rejects.toThrow('12/3 – Cela a changé');
    expect(await offer(job.shifts.slice(0, 1))).toEqual({ contractComponentId: applicationid });
  });
});
