import { computed, Directive, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Platform } from '@ionic/angular/platform';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiCommunicationSettings } from '#api/core/models/accounts';
import type { BaseController } from '#core/pages/base-controller';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { timeToMinutes } from '#core/common/dates/time-texts';
import { NativeSettingsService } from '#shared/phone/native-settings-service';
import { PushPermissionService } from '#shared/phone/push-permission-service';
import {
  getBannedNotificationTypes,
  haveSameSwitches,
  type NotificationGroups,
  readGroups,
} from './notification-groups';

const noQuietHours = { start: 0, stop: 0 };

/** Text messages, quiet hours and kinds of notification. What the screen doesn't show is sent back as it came. */
@Directive()
export abstract class NotificationPreferencesPage extends BasePage {
  abstract override readonly ctrl: BaseController;
  private readonly nativeSettingsService = inject(NativeSettingsService);
  private readonly pushPermissionService = inject(PushPermissionService);

  readonly originalCommunicationSettings = signal<ApiCommunicationSettings | undefined>(undefined);
  readonly modifiedCommunicationSettings = signal<ApiCommunicationSettings | undefined>(undefined);
  readonly notificationGroupStatuses = signal<NotificationGroups>({});
  /** The phone lets the app show notifications. */
  readonly osNotisEnabled = signal(true);
  readonly saving = action();
  readonly quietHours = computed(() => this.modifiedCommunicationSettings()?.quietHours ?? noQuietHours);
  readonly hasChanged = computed(() => this.hasCommunicationSettingsChanged());

  /** The groups with a switch, in the order of the screen. */
  abstract readonly shownGroups: () => readonly string[];
  protected abstract readonly groups: NotificationGroups;
  protected abstract readSettings(): Observable<ApiCommunicationSettings>;
  protected abstract saveSettings(settings: ApiCommunicationSettings): Observable<unknown>;

  constructor() {
    super();
    // People come back from the settings of their phone.
    inject(Platform)
      .resume.pipe(takeUntilDestroyed())
      .subscribe(() => void this.checkDeviceNotiPermission());
  }

  protected override async brxGetData(): Promise<void> {
    void this.checkDeviceNotiPermission();
    if (this.loaded()) return;
    const settings = await firstValueFrom(this.readSettings());
    this.originalCommunicationSettings.set(settings);
    this.modifiedCommunicationSettings.set(settings);
    this.notificationGroupStatuses.set(readGroups(this.groups, settings.bannedNotifications));
  }

  async checkDeviceNotiPermission(): Promise<void> {
    this.osNotisEnabled.set(await this.pushPermissionService.isGranted());
  }

  openOSNotificationSettings(): void {
    void this.nativeSettingsService.openSettings();
  }

  toggleSms(): void {
    this.modifiedCommunicationSettings.update((settings) => settings && { ...settings, canSMS: !settings.canSMS });
  }

  toggleGroup(name: string): void {
    this.notificationGroupStatuses.update((groups) => ({
      ...groups,
      [name]: { ...groups[name], status: !groups[name].status },
    }));
  }

  /** They may run over midnight. */
  fromHhMm(end: 'start' | 'stop', time: string): void {
    const quietHours = { ...this.quietHours(), [end]: timeToMinutes(time) };
    this.modifiedCommunicationSettings.update((settings) => settings && { ...settings, quietHours });
  }

  updateNotiPreferences(): Promise<void> {
    const settings = this.settingsToSave();
    return this.saving.run(
      () => this.saveSettings(settings!),
      () => this.ctrl.saved(this),
    );
  }

  private settingsToSave(): ApiCommunicationSettings | undefined {
    const settings = this.modifiedCommunicationSettings();
    if (!settings) return undefined;
    const groups = this.notificationGroupStatuses();
    return { ...settings, bannedNotifications: getBannedNotificationTypes(groups, settings.bannedNotifications) };
  }

  private hasCommunicationSettingsChanged(): boolean {
    const [before, now] = [this.originalCommunicationSettings(), this.settingsToSave()];
    if (!before || !now) return false;
    return (
      before.canSMS !== now.canSMS ||
      before.quietHours?.start !== now.quietHours?.start ||
      before.quietHours?.stop !== now.quietHours?.stop ||
      !haveSameSwitches(readGroups(this.groups, before.bannedNotifications), this.notificationGroupStatuses())
    );
  }
}
