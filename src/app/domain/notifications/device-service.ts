import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiDevice } from '#api/core/models/accounts';

export type DeviceRegistration = ApiDevice;

/** The phones of a person that take their notifications. */
interface DeviceService {
  registerDevice(device: DeviceRegistration, userId: number): Promise<unknown>;
  /** A phone goes by its push token. */
  unregisterDevice(token: string, userId: number): Promise<unknown>;
}

const once = { defaultValue: undefined };

@Injectable({ providedIn: 'root' })
export class CandidateDeviceService implements DeviceService {
  private readonly api = inject(CandidatesCoreApi);

  registerDevice(device: DeviceRegistration, id: number): Promise<unknown> {
    return firstValueFrom(this.api.candidatesDevicesAddDevice({ id, candidatesDevicesAddDeviceRequest: device }), once);
  }

  unregisterDevice(deviceid: string, id: number): Promise<unknown> {
    return firstValueFrom(this.api.candidatesDevicesDeletionRemoveDevice({ id, deviceid }), once);
  }
}

@Injectable({ providedIn: 'root' })
export class CustomerDeviceService implements DeviceService {
  private readonly api = inject(CustomersCoreApi);

  registerDevice(device: DeviceRegistration, id: number): Promise<unknown> {
    return firstValueFrom(this.api.customersDevicesAddDevice({ id, candidatesDevicesAddDeviceRequest: device }), once);
  }

  unregisterDevice(deviceid: string, id: number): Promise<unknown> {
    return firstValueFrom(this.api.customersDevicesDeletionRemoveDevice({ id, deviceid }), once);
  }
}
