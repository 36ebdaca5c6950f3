import { firstValueFrom, of } from 'rxjs';
import { enrichTogether } from './enrich-with';
import { enrichAllWithCustomer, enrichWithCustomer } from './enrich-with-customer';
import { enrichAllWithSubfunction, enrichWithSubfunction } from './enrich-with-subfunction';

describe('what records learn from other sources', () => {
  const found = (kind: string) => (ids: readonly number[]) =>
    of(ids.filter((id) => id < 100).map((id) => ({ id, name: `${kind} ${id}` })));
  const interim = { getInterimSubFunctionsById: vi.fn(found('temp')) };
  const freelance = { getFreelanceSubfunctionsById: vi.fn(found('freelancer')) };
  beforeEach(() => vi.clearAllMocks());

  it('is the sub-function, temps before freelancers and nothing else', async () => {
    const records = [
      { contractType: 'Freelance', subfunctionId: 7 },
      { contract: { contractType: 'Freelance', subfunctionId: 8 } },
      { contractType: 'InterimAndFreelance', subfunctionId: 9 },
      { contractType: 'Interim', subfunctionId: 7 },
    ];
    const enriched = await firstValueFrom(of(records).pipe(enrichAllWithSubfunction(interim, freelance)));
    const names = enriched.map(({ enrichedSubFunction }) => enrichedSubFunction.name);
    expect(names).toEqual(['temp 7', 'freelancer 7', 'freelancer 8']);
  });

  it('is from two sources what belongs to the same record, though one of them sorts', async () => {
    const records = [
      { contractType: 'Freelance', subfunctionId: 7, customerId: 3 },
      { contractType: 'InterimAndFreelance', subfunctionId: 8, customerId: 4 },
      { contractType: 'Interim', subfunctionId: 9, customerId: 5 },
    ];
    const getList = (ids: readonly number[]) => of(ids.map((id) => ({ id, commercialName: `bistro ${id}` }) as never));
    const enriched = await firstValueFrom(
      of(records).pipe(
        enrichTogether(enrichAllWithCustomer({ getList }), enrichAllWithSubfunction(interim, freelance)),
      ),
    );
    expect(enriched.map((one) => [one.enrichedCustomerBasicInfo?.name, one.enrichedSubFunction.name])).toEqual([
      ['bistro 5', 'temp 9'],
      ['bistro 3', 'freelancer 7'],
    ]);
  });

  it('needs no request for an empty list', async () => {
    expect(await firstValueFrom(of([]).pipe(enrichAllWithSubfunction(interim, freelance)))).toEqual([]);
    expect(interim.getInterimSubFunctionsById).not.toHaveBeenCalled();
    expect(freelance.getFreelanceSubfunctionsById).not.toHaveBeenCalled();
  });

  it('fails for a sub-function that nobody knows', async () => {
    const record = { contractType: 'Interim', subfunctionId: 100 };
    const enriched = firstValueFrom(of(record).pipe(enrichWithSubfunction(interim, freelance)));
    await expect(enriched).rejects.toThrow('Mismatch in subfunction while enriching');
  });

  it('is the customer by the name that people know, if there is one', async () => {
    const getList = () =>
      of([{ id: 3, cieName: 'Bistro Ltd', commercialName: 'Chez Sofie', logoUrl: null, showHourlyWage: true }]);
    const read = (customerId: number) => firstValueFrom(of({ customerId }).pipe(enrichWithCustomer({ getList })));
    expect(await read(3)).toEqual({
      customerId: 3,
      enrichedCustomerBasicInfo: { name: 'Chez Sofie', logoUrl: null },
    });
    expect(await read(4)).toEqual({ customerId: 4 });
  });
});
