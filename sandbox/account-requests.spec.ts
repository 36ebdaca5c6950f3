import type { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { SharedPromoService } from '../src/app/candidate/home/promos/shared-promo-service';
import { BrxService } from '../src/app/core/transport/brx-service';
import { CandidateService } from '../src/app/core/user/candidate-service';
import { CustomerService } from '../src/app/core/user/customer-service';
import { CandidateTaxService } from '../src/app/domain/profile/candidate-tax-service';
import { SharedCandidateQualityService } from '../src/app/domain/reviews/shared-candidate-quality-service';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openAppFor, serviceFor } from './testing/open-app';
import { plans, start } from './world/first-jobs';
import { bring } from './world/history';

const [emma, karim, lotte, sofie] = [1001, 1002, 1009, 2001];
const stars = { score1: 5, score2: 4, score3: 5, score4: 4, score5: 5, score: 0, feedback: 'Quick and kind' };

/** For requests that no service sends yet. */
class LegacyRoad extends BrxService {}

describe('requests of the account screens and the chat', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  const as = <T>(person: number, service: ProviderToken<T>) => serviceFor(sandbox, person, service);

  it('carry a rating from the customer to the candidate', async () => {
    const customer = await as(sofie, CustomerService);
    const pending = async () =>
      (await customer.getPendingReviews())['pendingReviews'] as { candidate: number; negotiation: number }[];
    const [first, ...others] = await pending();
    expect(first).toMatchObject({ candidate: emma, at: '2026-03-06', firstname: 'Emma', score1: 0 });
    expect(await customer.doUpdatePendingReview(stars, first.negotiation)).toMatchObject({ status: 'OK' });
    expect(await pending()).toEqual(others);

    const reviews = await firstValueFrom((await as(emma, SharedCandidateQualityService)).getCandidateReviews(emma));
    expect(reviews.at(-1)).toMatchObject({ feedback: 'Quick and kind', score: 4.6 });
  });

  it("keep a candidate's tax data, and change the tax number alone", async () => {
    const taxes = await as(emma, CandidateTaxService);
    const told = { maritalStatus: 'M', children: 2, officialChildren: 1, church: 'catholic', taxBracket: 3 } as const;
    await taxes.saveTaxInformation({ ...told, taxId: '12345678901' });
    await taxes.saveTaxId('');
    expect(await taxes.getTaxInformation()).toMatchObject({ status: 'OK', result: { ...told, taxId: '' } });
  });

  it('list what candidates say of a customer', async () => {
    const nego = sandbox.world.jobs.negotiations.find(({ job, hire }) => job.customer.id === sofie && hire)!;
    nego.hire!.byCandidate = { ...stars, score: 4.6 };
    const reviews = await (await as(sofie, CustomerService)).getMyReviews();
    expect(Array.isArray(reviews)).toBe(true);
    expect(reviews).toMatchObject({ status: 'OK', 0: { candidatename: 'Emma Peeters', score: 4.6 } });
  });

  it('remember what a customer has agreed with a favourite', async () => {
    const customer = await as(sofie, CustomerService);
    const { id: team } = (sandbox.world.dossiers.customer(sofie).teams = [{ id: 7, name: 'Terrace' }])[0];
    expect(await customer.saveFavoriteDetails({ link: emma, rgph: 9 })).toMatchObject({ status: 'NOK', gph: 12.5 });
    const wishes = { link: emma, rgph: 17.5, subfunction: 131, team, labels: [{ label: 2 }], type: 'P' };
    const { candidate } = await customer.saveFavoriteDetails(wishes);
    expect(candidate).toMatchObject({ rgph: 17.5, subfunctionname: 'Barista', teamname: 'Terrace', istopper: 'N' });
    expect((await customer.getFavoriteDetails(emma))['candidate']).toEqual(candidate);
    expect(await customer.getFavorites('peet')).toMatchObject({ totalfavs: 1, favorites: [{ id: emma, type: 'P' }] });
    expect(await customer.getFavorites('benali')).toMatchObject({ totalfavs: 0 });
    await customer.makeLink(`KAR${karim}`);
    expect(await customer.getFavorites('benali')).toMatchObject({ totalfavs: 1 });
  });

  it('tell whom somebody has invited, how far they are, and that the credit comes', async () => {
    const { world } = sandbox;
    Object.assign(world.candidate(karim), { invitation: { code: `emm${emma}`, at: '2026-02-01' } });
    Object.assign(world.customer(sofie), { invitation: { code: `EMM${emma}`, at: '2026-02-02' } });
    const missed = { ...plans[0], days: [-9] };
    const job = start(world, world.customer(sofie), 'Interim', missed, 0);
    bring(world, job, world.candidate(karim), NegoStatus.Accepted, HireStatus.Absent);
    const candidate = await as(emma, CandidateService);
    expect(await candidate.getCandidateLinks()).toMatchObject({
      links: [{ firstname: 'Karim', created: '2026-02-01', jobdate: '2026-03-06', jobendtime: 1020 }],
      linksCompanies: [{ commercialname: 'Brasserie Zon', created: '2026-02-02' }],
    });
    const paid = world.notifications.filter(({ person, type }) => person.id === emma && type === 'earningssent');
    expect(paid.map(({ message }) => message).sort()).toEqual(['Brasserie Zon', 'Karim Benali']);
  });

  it.each([
    [emma, true],
    [lotte, false],
  ])('know whether candidate %i has work that stops them from leaving', async (person, hasfuturejobs) => {
    const candidate = await as(person, CandidateService);
    expect(await candidate.hasCurrentMonthOrFutureJobs()).toMatchObject({ data: { hasfuturejobs } });
  });

  it('give a customer the job sheets, the bills and what keeps them from leaving', async () => {
    const customer = await as(sofie, CustomerService);
    const { results } = (await customer.getCustomerSubfunctions()) as { results?: object[] };
    expect((await customer.getCustomerSubfunctionDetail(121))['result']).toEqual(results![1]);
    const { invoices } = (await customer.getInvoices()) as { invoices?: object[] };
    expect(invoices![0]).toMatchObject({ duedate: '2026-03-20', remainingamount: 226.73 });

    const has = async () => [
      (await customer.checkFutureJobs())['hasjobs'],
      (await customer.hasContractInLastMonthOrFutureOrOpenJobs())['result'],
    ];
    expect(await has()).toEqual([true, { hasContractInLastMonthOrFutureOrOpenJobs: true }]);
    for (const job of sandbox.world.jobs.list) job.isOpen = false;
    sandbox.clock.stopAt('2026-03-30T08:00');
    expect(await has()).toEqual([false, { hasContractInLastMonthOrFutureOrOpenJobs: true }]);
  });

  it('carry messages between a customer and a candidate', async () => {
    const pair = { customer: sofie, candidate: emma };
    const open = async (person: number) => {
      await openAppFor(sandbox, person);
      const road = TestBed.runInInjectionContext(() => new LegacyRoad());
      return (request: string, payload: object = {}) => road.post<Record<string, never>>('chat', request, payload);
    };
    let ask = await open(sofie);
    expect(await ask('getuserstochat', { search: 'emma' })).toMatchObject({ users: [pair] });
    expect(await ask('sendmessage', { ...pair, content: 'See you at nine?' })).toMatchObject({ status: 'OK' });

    ask = await open(emma);
    const [row] = ((await ask('getchatsforusers')) as { chats?: object[] }).chats!;
    expect(row).toMatchObject({ ...pair, lastmessage: 'See you at nine?', unreadmsgcount: 1 });
    const { id } = sandbox.world.messages.at(-1)!;
    await ask('markread', { ids: [id] });
    expect(await ask('getunreadchatcount')).toMatchObject({ badge: 0 });
    expect(await ask('getmessages', { ...pair, candidate: karim })).toMatchObject({ status: 'NOK' });

    ask = await open(sofie);
    await ask('deletechat', pair);
    expect(await ask('getchatsforusers')).toMatchObject({ chats: [] });
    ask = await open(emma);
    const { chats } = (await ask('getmessages', pair)) as { chats?: { messages: object[] }[] };
    expect(chats!.at(-1)!.messages).toMatchObject([{ id, sender: sofie, seen: true, deletedbycustomer: 'Y' }]);
  });

  it('show a promotion to those whom it is meant for, once it is published', async () => {
    const titles = async (person: number) => {
      const promos = await firstValueFrom((await as(person, SharedPromoService)).getPromoCardsForUser(person));
      return promos.map(({ title }) => title);
    };
    const service = await as(sofie, SharedPromoService);
    const id = await firstValueFrom(
      service.createPromoCard({
        name: 'Exams',
        country: 'BE',
        isActive: false,
        startAt: new Date(2026, 2, 9),
        candidateTargets: ['Student'],
        messages: { nl: { title: 'Succes met je examens' }, fr: { title: 'Bonne chance' } },
        background: new File(['picture'], 'exams.png', { type: 'image/png' }),
      }),
    );
    expect(await titles(emma)).toEqual(['Neem een vriend mee']);
    await firstValueFrom((await as(sofie, SharedPromoService)).publish(id));
    expect(await titles(emma)).toEqual(['Neem een vriend mee', 'Succes met je examens']);
    expect(await titles(karim)).toEqual(['Amène un ami']);
  });
});
