import { TestBed } from '@angular/core/testing';
import { BrxService } from '#core/transport/brx-service';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { GeoService } from './geo-service';

const post = vi.fn();
let service: GeoService;

beforeEach(() => {
  post.mockReset();
  vi.spyOn(BrxService.prototype, 'post').mockImplementation(post);
  setUpRequestRoads();
  service = TestBed.runInInjectionContext(() => new GeoService());
});

const answerWith = (status: string, sessionToken: string) =>
  post.mockResolvedValue({ status: 'OK', sessionToken, result: { status, data: [{ placeId: '7' }] } });
const sent = () => post.mock.lastCall?.[2];

it('sends the token of the last good search until it is cleared', async () => {
  await expect(service.getAddressDetailsByGoogleId('7')).rejects.toThrow('no google token');
  expect(post).not.toHaveBeenCalled();

  answerWith('OK', 'first');
  expect(await service.getAddressesByQuery('  rue de fer ')).toEqual([{ placeId: '7' }]);
  expect(sent()).toEqual({ searchText: 'rue de fer' });

  answerWith('NOK', 'lost');
  expect(await service.getAddressesByQuery('rue')).toEqual([]);
  await expect(service.getAddressDetailsByGoogleId('7')).rejects.toThrow('Status not ok');
  expect(sent()).toEqual({ placeId: '7', sessionToken: 'first' });

  service.clearToken();
  await expect(service.getAddressDetailsByGoogleId('7')).rejects.toThrow('no google token');
});
