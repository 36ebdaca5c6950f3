import { Injectable } from '@angular/core';
import { StorageKey } from '../common/storage-keys';
import { apiHosts, outsideServices } from '../settings/build-settings';

/** Measures how the app runs for real people. Only production builds have the keys; others stay silent. */
@Injectable({ providedIn: 'root' })
export class MonitoringService {
  async start(): Promise<void> {
    const { applicationId, clientToken } = outsideServices.monitoring;
    if (!applicationId || !clientToken) return;
    const { datadogRum } = await import('@datadog/browser-rum');
    datadogRum.init({
      applicationId,
      clientToken,
      site: 'datadoghq.eu',
      service: 'mobile-app',
      env: 'production',
      version: localStorage.getItem(StorageKey.appVersion) ?? '0',
      sessionSampleRate: 1,
      sessionReplaySampleRate: 0,
      trackUserInteractions: true,
      trackResources: true,
      trackLongTasks: true,
      defaultPrivacyLevel: 'mask-user-input',
      allowedTracingUrls: [apiHosts.production, apiHosts.staging, apiHosts.test],
    });
  }
}
