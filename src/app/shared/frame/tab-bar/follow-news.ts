import { inject, Injector } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { AppEvent } from '#core/common/app/app-event';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { ActiveViews } from '#core/navigation/active-views';
import { BrxRouter } from '#core/navigation/brx-router';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { UnseenNotifications } from '#shared/phone/unseen-notifications';

/**
 * For what lives as long as the tabs. News can be about whatever is on screen, and counts on the tabs, the bell and the
 * app's icon. The home reads the counts itself.
 */
export function followNews(news: AppEvent, home: string, readCounts: () => Promise<unknown>): void {
  const router = inject(BrxRouter);
  const unseen = inject(UnseenNotifications);
  inject(EventService)
    .on(news)
    .pipe(takeUntilDestroyed())
    .subscribe(() => {
      const route = router.getNavigationStack().at(-1)?.route ?? '';
      // Conversations hear of their messages by themselves.
      if (!route.includes('/chat')) void ActiveViews.readAnew(router.top());
      if (route === home) return;
      void quietly(readCounts());
      void unseen.read();
    });
  // A reload and a login can lead elsewhere than home.
  const injector = inject(Injector);
  if (inject(BrxPlatformService).isNative())
    setTimeout(() => void quietly(listenToPushes(injector).then(() => unseen.showOnIcon())));
}

async function listenToPushes(injector: Injector): Promise<void> {
  const { NotiEvents } = await import('#shared/phone/push/noti-events');
  await injector.get(NotiEvents).initPushNotifications();
}
