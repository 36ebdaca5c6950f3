import { inject, Injectable } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import { apiHosts, outsideServices } from '../settings/build-settings';

/** Measures how the production app runs for real people; silent without its keys. */
@Injectable({ providedIn: 'root' })
export class MonitoringService {
  private readonly brxApp = inject(BrxApp);

  async start(): Promise<void> {
    const { applicationId, clientToken } = outsideServices.monitoring;
    if (!applicationId || !clientToken || !this.brxApp.isProductionApp()) return;
    const { datadogRum } = await import('@datadog/browser-rum');
    datadogRum.init({
      applicationId,
      clientToken,
      site: 'datadoghq.eu',
      service: 'mobile-app',
      env: 'production',
      version: this.brxApp.getVersion(),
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
