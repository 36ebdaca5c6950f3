import { TestBed } from '@angular/core/testing';
import { Device } from '#core/platform/device-info';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { NotificationService } from './notification-service';

const phone = { manufacturer: 'Acme', model: 'One', osVersion: '15' };

it.each(['candidate', 'customer'])('the phone of a %s is known by its push token, if it has one', async (domain) => {
  vi.spyOn(Device, 'getInfo').mockResolvedValue(phone);
  const { backend, session } = setUpRequestRoads();
  const info: { notiToken?: string } = {};
  Object.assign(session, { getDomain: () => domain, getNotificationTokenInfo: () => info });
  const service = TestBed.inject(NotificationService);
  await service.addDevice();
  await service.unregisterDevice('');
  backend.verify();

  info.notiToken = 'abc';
  const added = service.addDevice();
  await Promise.resolve();
  const sent = backend.expectOne(`http://host/v1/fr/${domain}s/12/devices`);
  expect(JSON.parse(sent.request.body as string)).toMatchObject({ ...phone, notiToken: 'abc', brand: 'brellix' });
  sent.flush({});
  await added;
  const removed = service.unregisterDevice('abc');
  backend.expectOne(`http://host/v1/fr/${domain}s/12/devices/abc`).flush({});
  await removed;
});
