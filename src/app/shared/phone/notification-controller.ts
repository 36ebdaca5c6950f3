import { inject, Injectable } from '@angular/core';
import { firstValueFrom, from, map, type Observable, timeout } from 'rxjs';
import type { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { succeed } from '#core/transport/refusal';
import { AutobackupContractService } from '#domain/contracts/autobackup-contract-service';
import { type AppNotification, NotificationService } from '#domain/notifications/notification-service';
import { groupedVacancies } from '../doors/messaging';
import { readText } from './push/push-notification';

export interface AutoBackupNavigation {
  readonly canNavigate: boolean;
  readonly inviteStatus?: string;
  readonly autoBackupDayInviteStatus?: string | null;
}

/** Milliseconds for the question whether a notification still holds. Without an answer it opens. */
const patience = 3000;

/** Gives the notifications to their screens, and leads on from there. */
@Injectable({ providedIn: 'root' })
export class NotificationController extends BaseController {
  private readonly autoBackupService = inject(AutobackupContractService);
  private readonly doors = inject(Doors);
  private readonly notificationService = inject(NotificationService);

  openNotifications(domain: UserDomain): Promise<boolean> {
    return this.navigate([domain, 'notifications']);
  }

  getNotifications(): Observable<AppNotification[]> {
    return from(this.notificationService.getNotifications()).pipe(
      map((answer) => (succeed(answer).results ?? []).map((one) => ({ ...one, extradata: readText(one.extradata) }))),
    );
  }

  /** Whether a replacement is still to be had. If that can't be found out, the screen behind it tells. */
  async canCandidateAutoBackupNavigateToDetail({
    extradata,
  }: Pick<AppNotification, 'extradata'>): Promise<AutoBackupNavigation> {
    const { candidate } = this.brxApp;
    const { autoBackupDayId } = Object(extradata) as { readonly autoBackupDayId?: number };
    if (!candidate || !autoBackupDayId) return { canNavigate: true };
    const read$ = this.autoBackupService.getAutoBackupContractInvite(autoBackupDayId, candidate.id);
    const invite = await quietly(firstValueFrom(read$.pipe(timeout(patience))));
    if (!invite) return { canNavigate: true };
    const { status: inviteStatus, autoBackupDayInviteStatus, autoBackupDayInviteId } = invite;
    const isMine = inviteStatus === 'Filled' && autoBackupDayInviteStatus === 'Accepted';
    const canNavigate = inviteStatus === 'Active' || autoBackupDayInviteId === candidate.id || isMine;
    return { canNavigate, inviteStatus, autoBackupDayInviteStatus };
  }

  goToGroupedVacanciesNotificationPage(inviteIds: readonly number[]): Promise<void> {
    return this.doors.open(groupedVacancies, { inviteIds });
  }

  goToGroupedBlanketVacanciesNotificationPage(inviteIds: readonly number[]): Promise<boolean> {
    return this.navManager.candidate.goToGroupedBlanketVacancies({ inviteIds });
  }

  goToFollowCustomerPage(customerIds: readonly number[]): Promise<boolean> {
    return this.navManager.candidate.goToFollowCustomer({ type: 'ids', data: { customerIds } });
  }

  goToVacaCalendarPage(initialDate?: Date): Promise<boolean> {
    return this.navManager.candidate.goToVacancies({ type: 'view', data: { forceView: 'calendar', initialDate } });
  }
}
