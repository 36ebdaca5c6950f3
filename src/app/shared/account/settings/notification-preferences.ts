import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Toggle } from '#design-system/toggle/toggle';
import { TimePicker } from '#shared/forms/date-pickers/time-picker';
import { HhMmPipe } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { NotificationPreferencesPage } from './notification-preferences-page';

/** What both roles see when they say what they want to hear, and when. */
@Component({
  selector: 'brx-notification-preferences',
  imports: [Alert, Button, HhMmPipe, ScreenFrame, TimePicker, Toggle, TranslatePipe],
  templateUrl: './notification-preferences.html',
  styleUrl: './notification-preferences.scss',
})
export class NotificationPreferences {
  /** The page itself: `[page]="this"`. */
  readonly page = input.required<NotificationPreferencesPage>();
  protected readonly minutes = Array.from({ length: 12 }, (_, index) => index * 5);
}
