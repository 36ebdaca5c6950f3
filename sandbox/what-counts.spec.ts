import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { type Answer, openSandbox } from './testing/ask';
import { plans, start } from './world/first-jobs';
import { bring } from './world/history';
import type { Negotiation } from './world/jobs';
import { clockOut, demandHire, endDay, rateCustomer } from './world/work/days';

const [emma, karim, daan, sofie, ruben] = [1001, 1002, 1006, 2001, 2002];
const { Accepted, Offered } = NegoStatus;
const { GrossBlocked } = HireStatus;

const { sandbox, ask } = await openSandbox('2026-03-09T08:00');

/** Six hours with Sofie. */
function inDay(day: number, candidate: number, status: NegoStatus = Accepted): Negotiation {
  const { world } = sandbox;
  const plan = { ...plans[0], days: [day], hours: [{ start: 600, stop: 960 }] };
  const job = start(world, world.customer(sofie), 'Interim', plan, 0);
  return bring(world, job, world.candidate(candidate), status, status === Accepted ? GrossBlocked : undefined)[0];
}

/** What people have done counts for what they are told and offered next. */
describe('what counts', () => {
  it('for an invitation is a day that the company has confirmed', async () => {
    const { world } = sandbox;
    world.jobs.negotiations.length = 0;
    Object.assign(world.candidate(karim), { invitation: { code: `EMM${emma}`, at: '2026-02-01' } });
    const day = inDay(-2, karim);
    const told = async () => {
      const { results } = await ask(emma, 'notification/getNotifications');
      const [friend] = (await ask(emma, 'candidate/getcandidatelinks')).links;
      return [results.some(({ message }: Answer) => message === 'Karim Benali'), friend.jobdate];
    };
    expect(await told()).toEqual([false, undefined]);
    endDay(world, demandHire(day));
    expect(await told()).toEqual([true, '2026-03-07']);
  });

  it('for students are the hours that were agreed on since they said how many are left', async () => {
    const left = async () => (await ask(emma, 'candidate/get')).candidate.studenthours;
    const { id } = inDay(3, emma, Offered);
    await ask(emma, 'candidate/updatefields', { candidate: { studenthours: 100 } });
    expect(await left()).toBe(100);
    await ask(emma, 'candjob/acceptoffer', { negotiations: [id] });
    expect(await left()).toBe(94);
    inDay(300, emma);
    expect(await left(), 'next year has its own').toBe(94);
    await ask(emma, 'candjob/cancelcontract', { negotiationid: [id], cancelationdetails: 'Exam' });
    expect(await left()).toBe(100);
  });

  it('for Dutch companies are the weeks that somebody has worked there before', async () => {
    const names = { firstName: 'Nina', lastName: 'Wouters', email: 'nina@example.com', language: 'nl_NL' };
    const phone = { countryPhone: 'NL', phoneNumber: '612345678', phoneVerificationCode: '12345' };
    const { id: _, ...address } = sandbox.world.candidate(daan).address;
    const workHistory = [{ subfunctionId: 311, weeks: 12 }];
    const referral = { referralCode: `POOL${ruben}`, workHistory };
    const given = { ...names, ...phone, address, dateOfBirth: '2000-05-06', referral };
    const { candidateId: candidateid } = await ask(daan, 'candidatesRegistrationNLRegisterCandidate', {
      candidatesRegistrationNLRegisterCandidateRequest: given,
    });
    const asked = { candidateid, subfunctionid: 311 };
    expect(await ask(ruben, 'candidatesWorkHistoriesNLGetCandidateWorkHistorySubfunction', asked)).toMatchObject({
      weeks: 12,
      customerId: ruben,
      confirmedByCustomer: false,
    });
  });

  it('for the pay is what the company confirms, and who has rated it already hears of other hours, too', async () => {
    const { world } = sandbox;
    const hears = async (stop: number) => {
      world.notifications.length = 0;
      const nego = demandHire(inDay(-2, karim));
      clockOut(world, nego);
      rateCustomer(nego, { score1: 5, score2: 5, score3: 5, score4: 5, score5: 5, score: 5, feedback: '' });
      endDay(world, nego, { parts: [{ start: 600, stop }] });
      world.jobs.negotiations.pop();
      return world.notifications.findLast(({ person }) => person.id === karim)?.message;
    };
    expect(await hears(900)).toMatch(/10:00.*15:00/);
    expect(await hears(960)).toBeUndefined();
  });

  it('for the way to work is the nearest place from which somebody leaves', async () => {
    const { world } = sandbox;
    const [model] = world.jobs.madeBy(world.customer(sofie));
    const address = { ...model.address, latitude: 0.8762, longitude: 0.103 };
    const shifts = [{ at: '2026-03-12', parts: [{ start: 600, stop: 960 }], nr: 1 }];
    const job = world.jobs.create({ ...model, address, shifts });
    const { company } = world.customer(ruben);
    Object.assign(company.locations[0], { country: 'BE', latitude: address.latitude, longitude: address.longitude });
    const suits = async () => {
      const near = await ask(ruben, 'customerPoolGetPoolSuggestions', { id: ruben });
      return [world.jobs.matching(job), near].map((people: Answer[]) =>
        people.some(({ id, candidateId = id }) => candidateId === emma),
      );
    };
    expect(await suits()).toEqual([false, false]);
    const place = {
      street: 'Rue Saint-Gilles',
      number: '3',
      zipcode: '4000',
      city: 'Liège',
      country: 'BE',
      radius: 20,
    };
    await ask(emma, 'candidatesLocationsCreateCandidateResidenceLocation', {
      candidateid: emma,
      candidatesLocationsCreateCandidateResidenceLocationRequest: place,
    });
    expect(await suits()).toEqual([true, true]);
  });
});
