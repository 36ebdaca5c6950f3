import { Component, computed, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { Glyph } from '#design-system/icon/glyphs';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import type { AppNotification } from '#domain/notifications/notification-service';
import { Facts } from '#shared/formats/facts';
import { firstRows, ListEnd } from '#shared/frame/list-end';
import { Facts as Extra } from '#shared/phone/push/push-notification';

export interface ListedNotification extends AppNotification {
  readonly autoBackupNotification: boolean;
  readonly instantContractVacancyNotification: boolean;
}

const [hour, day] = [60, 24 * 60];

/** What somebody was told, as the backend orders it. What they haven't seen yet has a dot. */
@Component({
  selector: 'brx-notification-list',
  imports: [Facts, Icon, ListEnd, Row, TranslatePipe],
  template: `
    <div class="rows">
      @for (row of rows().slice(0, shownRows()); track row.entry.id) {
        <bxs-row [id]="row.id" [name]="row.name" [still]="row.isStill" (open)="open.emit(row.entry)">
          @if (row.entry.seen) {
            <i start></i>
          } @else {
            <i start class="new" role="img" [attr.aria-label]="'noti.new' | translate"></i>
          }
          @if (row.message) {
            <brx-facts [text]="row.message" />
          }
          <span>
            @if (row.mark; as mark) {
              <bxs-icon [name]="mark" />
            }
            {{ row.time }}
          </span>
        </bxs-row>
      }
    </div>
    <brx-list-end [(shown)]="shownRows" [of]="rows().length" />
  `,
  styles: `
    i {
      width: 10px;
      height: 10px;
      margin-top: 0.45em;
      border-radius: 50%;
      background: var(--line);
      font-size: var(--text-m);
    }

    .new {
      background: var(--brand);
    }
  `,
})
export class NotificationList {
  private readonly texts = inject(AppTranslateService);

  readonly notifications = input.required<readonly ListedNotification[]>();
  readonly open = output<ListedNotification>();
  protected readonly shownRows = signal(firstRows);

  protected readonly rows = computed(() =>
    this.notifications().map((entry) => {
      const { title, message, time, screen } = entry;
      const extra = new Extra(entry.extradata);
      return {
        entry,
        id: `noti${extra.text('negotiation')}`,
        name: title || message,
        message: title && message,
        mark: markOf(entry),
        time: this.calcTimePassed(time),
        isStill: !screen && !extra.text('url'),
      };
    }),
  );

  calcTimePassed(minutes: number): string {
    const translate = (key: string, count: number) => this.texts.translate(`noti.time.${key}`, { count });
    if (minutes < 2) return translate('now', minutes);
    if (minutes < hour) return translate('minutes', minutes);
    if (minutes < day) return translate('hours', Math.round(minutes / hour));
    const days = Math.round(minutes / day);
    return translate(days === 1 ? 'day' : 'days', days);
  }
}

function markOf({ autoBackupNotification, instantContractVacancyNotification }: ListedNotification): Glyph | undefined {
  if (instantContractVacancyNotification) return 'bolt';
  return autoBackupNotification ? 'parachute-box' : undefined;
}
