import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { BrxApp } from '../app-context/brx-app';
import { setUpRequestRoads } from '../transport/request-roads.testing';
import { CandidateLocationService, type CandidateLocation } from './candidate-location-service';
import { CandidateService } from './candidate-service';
import { CustomerService } from './customer-service';

const rest = 'http://host/v1/fr';
const legacy = 'http://host/fr_FR/customer';
const settle = () => new Promise((done) => setTimeout(done));

describe('The services of the logged-in user', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  beforeEach(() => (roads = setUpRequestRoads()));

  const entry = (id: number, subfunction: number, functionId: number) => ({
    id,
    function: { id: functionId, name: `Function ${functionId}` },
    subfunction: { id: subfunction, name: `Sub-function ${subfunction}` },
    pc: `pc of ${id}`,
    sectorName: 'Events',
    workplace: id === 1 ? { id: 70 } : null,
  });

  const load = async (customer: object, extended: object) => {
    const answer = TestBed.inject(CustomerService).getCustomer();
    await settle();
    roads.backend.expectOne(`${legacy}/getv2`).flush({ customer });
    roads.backend.expectOne(`${legacy}/getcustomersubfunctionsextended`).flush(extended);
    await settle();
    roads.backend.match('http://host/fr_FR/features/get').forEach((request) => request.flush({ features: [] }));
    return answer;
  };

  it('gives a customer each function once and all sub-functions', async () => {
    const results = [entry(1, 101, 12), entry(2, 102, 12), entry(3, 301, 30)];
    const { customer } = await load({ id: 7 }, { results });
    expect(customer).toMatchObject({
      id: 7,
      functions: [
        { id: 12, name: 'Function 12', pc: 'pc of 1', selected: true, sectorName: 'Events' },
        { id: 30, name: 'Function 30', pc: 'pc of 3' },
      ],
      subfunctions: [
        { customerSubfunctionId: 1, id: 101, functionId: 12, workplaceId: 70, certificates: [] },
        { customerSubfunctionId: 2, id: 102, functionId: 12, workplaceId: undefined },
        { customerSubfunctionId: 3, id: 301, functionId: 30 },
      ],
    });
  });

  it('leaves a customer alone who is nobody, and goes on without functions', async () => {
    expect((await load({ id: -1 }, { results: [] })).customer).toEqual({ id: -1 });
    expect((await load({ id: 7 }, { status: 'NOK' })).customer).toEqual({ id: 7, functions: [], subfunctions: [] });
  });

  it.each([
    [true, true, 'InterimAndFreelance'],
    [true, false, 'Interim'],
    [false, true, 'Freelance'],
  ])('tells whom a customer hires (interim %s, freelance %s)', async (isInterimEnabled, isFreelanceEnabled, type) => {
    const statute = TestBed.inject(CustomerService).getCustomerStatute(7);
    roads.backend.expectOne(`${rest}/customers/7/settings/statute`).flush({ isInterimEnabled, isFreelanceEnabled });
    expect(await statute).toBe(type);
  });

  const home: CandidateLocation = {
    kind: 'W',
    candidate: -1,
    name: 'Room',
    additionalInformation: 'Ring twice',
    street: 'Meir',
    nr: '1',
    zip: '2000',
    city: 'Antwerpen',
    country: 'BE',
    longitude: 4.4,
    latitude: 51.2,
    radius: 20,
  };

  it.each([
    [{}, 'POST', 'residence'],
    [{ id: 55 }, 'PUT', 'residence'],
    [{ id: 55, kind: 'O' }, 'PUT', 'official'],
  ])('saves the place %j with %s to %s', (change, method, kind) => {
    Object.assign(TestBed.inject(BrxApp), { candidate: { id: 9 } });
    TestBed.inject(CandidateService)
      .updateLocation({ ...home, ...change })
      .subscribe();
    const sent = roads.backend.expectOne({ method, url: `${rest}/candidates/9/locations/${kind}` });
    sent.flush(null);
    expect(JSON.parse(sent.request.body)).toMatchObject({
      number: '1',
      zipcode: '2000',
      candidateId: 9,
      name: 'Room',
      additionalInformation: 'Ring twice',
    });
  });

  it('saves no place without a country', () => {
    Object.assign(TestBed.inject(BrxApp), { candidate: { id: 9 } });
    const save = () => TestBed.inject(CandidateLocationService).saveLocation({ ...home, country: null });
    expect(save).toThrow('Country must exist on location');
  });

  it('finds pictures by candidate', async () => {
    const pictures = firstValueFrom(TestBed.inject(CandidateService).getCandidatesPictUrls([4, 5]));
    roads.backend.expectOne(`${rest}/candidates/list/card`).flush([
      { id: 4, pictureUrl: 'four' },
      { id: 5, pictureUrl: 'five' },
    ]);
    expect([...(await pictures)]).toEqual([
      [4, 'four'],
      [5, 'five'],
    ]);
  });
});
