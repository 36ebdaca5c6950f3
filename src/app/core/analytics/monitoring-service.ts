import { inject, Injectable } from '@angular/core';
import type { RumEvent } from '@datadog/browser-rum';
import { BrxApp } from '../app-context/brx-app';
import { withoutQuery } from '../common/app/without-query';
import { apiHosts, outsideServices } from '../settings/build-settings';

/**
 * Addresses of screens and requests go out without what stands behind their path, and presses without the words of what
 * was pressed: they name people, and why somebody can't come.
 */
export function hideQueries(event: RumEvent): true {
  event.view.url = withoutQuery(event.view.url);
  if (event.view.referrer) event.view.referrer = withoutQuery(event.view.referrer);
  if (event.type === 'resource') event.resource.url = withoutQuery(event.resource.url);
  if (event.type === 'error' && event.error.resource) event.error.resource.url = withoutQuery(event.error.resource.url);
  if (event.type === 'action' && event.action.target) event.action.target.name = event.action.type;
  return true;
}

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
      beforeSend: hideQueries,
      allowedTracingUrls: [apiHosts.production, apiHosts.staging, apiHosts.test],
    });
  }
}
