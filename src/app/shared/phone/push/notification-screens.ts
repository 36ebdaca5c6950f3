import { inject } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import type { Facts } from './push-notification';

export interface NotificationFacts {
  /** Its own number. */
  readonly id: number | undefined;
  readonly hasAnswer: boolean;
  /** What stands beside the extra data. */
  readonly own: Facts;
  readonly extra: Facts;
}

/** Opens what a notification speaks of. Runs where services can be injected. */
export type NotificationScreen = (notification: NotificationFacts) => unknown;

/** By the key that the backend gives. */
export type NotificationScreens = Readonly<Record<string, NotificationScreen>>;

/** Says that nothing is left to do. */
export function tellAnswered(): Promise<void> {
  return inject(BrxAlertService).alertOk(inject(AppController)._('noti.answered'));
}

/** A few send the record's number beside the extra data. In a push all of it stands there, which is no number. */
export const findOwnData = ({ own, extra }: NotificationFacts): number | undefined =>
  own.findId('data') ?? extra.findId('data');
