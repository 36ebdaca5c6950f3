import type { GeolocationAddressDetail } from '../creation/geolocation-records';
import { fixDetailBusAsNumber } from './fix-detail-bus-as-number';

it.each([
  ['12B', null, '12', 'B'],
  ['7bis', 'old', '7', 'bis'],
  ['4a-6b', null, '46', 'ab'],
  ['B', null, null, 'B'],
  ['12', '3', '12', '3'],
  [null, null, null, null],
])('reads %s with box %s as number %s, box %s', (number, bus, fixedNumber, fixedBus) => {
  const detail = { number, bus } as GeolocationAddressDetail;
  expect(fixDetailBusAsNumber(detail)).toEqual({ number: fixedNumber, bus: fixedBus });
});
