import { inject, Injectable, Injector } from '@angular/core';
import { AppEvent } from '../common/app/app-event';
import { AppPlatform } from '../common/app/app-platform';
import { isDefined } from '../common/values/values';
import { EventService } from '../events/event-service';
import { NativePluginService, PluginErrorLevel } from '../native/native-plugin-service';
import { AuthenticationService } from '../session/authentication-service';
import { developerConfig } from '../settings/build-settings';
import { PHONE_ANALYTICS } from './phone-analytics';
import { WebTracker } from './web-tracker';

interface AnalyticsEvent {
  readonly name: string;
  readonly params?: Record<string, unknown>;
}

interface Location {
  readonly zip?: unknown;
}

interface AnalyticsCandidate {
  readonly statute?: string;
  readonly officiallocation?: Location;
  readonly everbeenpayroll?: boolean;
}

interface AnalyticsCustomer {
  readonly jcs?: readonly { readonly name: string }[];
  readonly officiallocation?: Location;
  readonly everusedpayroll?: boolean;
}

/** Tells the phone's analytics which screens and actions people use. Elsewhere it only writes console lines. */
@Injectable({ providedIn: 'root' })
export class AnalyticsService extends NativePluginService {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly events = inject(EventService);
  private readonly phone = inject(PHONE_ANALYTICS);
  private readonly webTracker = inject(WebTracker);
  private hasReportedPayroll = false;

  constructor() {
    super(inject(Injector), 'Analytics', [AppPlatform.ios, AppPlatform.android]);
  }

  initialize(): void {
    this.events.subscribe<AnalyticsCandidate | undefined>(AppEvent.candidateStored, (candidate) => {
      if (!candidate) return;
      this.setAnalyticsCandidateProperties(candidate);
      this.reportPayroll(candidate.everbeenpayroll);
    });
    this.events.subscribe<AnalyticsCustomer | undefined>(AppEvent.customerStored, (customer) => {
      if (!customer) return;
      this.reportPayroll(customer.everusedpayroll);
      this.setAnalyticsCustomerProperties(customer);
    });
  }

  setScreen(screen: { readonly screenName: string }): void {
    if (screen.screenName && this.isSupported(PluginErrorLevel.log))
      void this.attempt(() => this.phone.plugin.setCurrentScreen(screen));
  }

  logEvent(event: AnalyticsEvent): void {
    const { name, params = {} } = event;
    if (!name) return;
    if (!this.brxPlatformService.isNative()) this.logToConsole(event, 'Fake');
    if (!this.isSupported(PluginErrorLevel.log)) return;
    if (name.includes('-')) {
      console.warn(
        "Analytics don't support - (dashes) in their name, please remove them, since it won't be logged anyway",
      );
      return;
    }
    this.phone.plugin.logEvent({ name, params }).then(
      () => this.logToConsole(event),
      (failure: unknown) => this.logToConsole(failure, name, true),
    );
  }

  setUserProp({ name, value }: { readonly name: string; readonly value: string | null | undefined }): void {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    if (isDefined(value)) void this.attempt(() => this.phone.plugin.setUserProperty({ key: name, value }));
    else this.handleError(`no value for ${name}`, PluginErrorLevel.logWarning);
  }

  setUserID(user: { readonly userId: string }): void {
    if (this.isSupported(PluginErrorLevel.log)) void this.attempt(() => this.phone.plugin.setUserId(user));
  }

  /** Names the person to the tracker of the web app. */
  setTrackedUser(id: number): void {
    this.webTracker.setUserId(String(id));
  }

  setAnalyticsUserProperties(): void {
    const id = this.authenticationService.getUserId();
    if (!this.brxPlatformService.isNative() || id <= 0) return;
    const userId = String(id);
    this.setUserID({ userId });
    this.setUserProp({ name: 'brellix_user_id', value: userId });
    this.setUserProp({ name: 'domain', value: this.authenticationService.getDomain() });
  }

  setAnalyticsCandidateProperties({ statute, officiallocation }: AnalyticsCandidate): void {
    if (!this.brxPlatformService.isNative()) return;
    this.setUserProp({ name: 'statute', value: statute });
    this.setZipCode(officiallocation);
  }

  setAnalyticsCustomerProperties({ jcs = [], officiallocation }: AnalyticsCustomer): void {
    if (!this.brxPlatformService.isNative()) return;
    this.setUserProp({ name: 'joint_comittees', value: jcs.map(({ name }) => name).join(', ') });
    this.setZipCode(officiallocation);
  }

  logToConsole(data: unknown, label = '', isError = false): void {
    if (!developerConfig.logging.analytics) return;
    if (isError) console.error('AnalyticsService', label, data);
    else console.log('AnalyticsService', label, data);
  }

  private setZipCode(location?: Location): void {
    this.setUserProp({ name: 'official_zip_code', value: location?.zip as string | undefined });
  }

  private reportPayroll(didPayroll = false): void {
    if (!didPayroll || this.hasReportedPayroll || !this.brxPlatformService.isNative()) return;
    this.hasReportedPayroll = true;
    this.setUserProp({ name: 'everdidpayroll', value: 'true' });
  }
}
