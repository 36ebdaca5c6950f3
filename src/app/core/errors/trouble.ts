import { inject, Injectable } from '@angular/core';
import { type AlertAnswer, BrxAlertService } from '../navigation/brx-alert-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { Left, Refusal, SentBefore } from '../transport/refusal';
import { isSessionOver, isUnanswered } from '../transport/request-failure';
import { ErrorService } from './error-service';

/** Tells people what went wrong: once, in plain words, and without taking anything away from them. */
@Injectable({ providedIn: 'root' })
export class Trouble {
  private readonly alertService = inject(BrxAlertService);
  private readonly errorService = inject(ErrorService);
  private readonly translateService = inject(AppTranslateService);
  private readonly told = new WeakSet<object>();
  private isTelling = false;

  /**
   * After something that a person wanted was refused or did not get through. With `retry` they can repeat at once what
   * did not get through: a "no" stays one.
   */
  async tell(error: unknown, retry?: () => unknown): Promise<void> {
    if (error instanceof Left || !this.isNew(error)) return;
    console.error('Trouble', error);
    // The request roads have opened the login page by then.
    if (isSessionOver(error)) return;
    // One message is enough for requests that fail together, but each "no" has its own reason.
    if (this.isTelling && !(error instanceof Refusal)) return;
    this.isTelling = true;
    const translate = (key: string) => this.translateService.translate(key);
    // Nobody is told "no" for what may be done.
    const title = isUnanswered(error) ? 'trouble.noAnswer' : 'trouble.title';
    const header = error instanceof SentBefore ? undefined : translate(title);
    const message = this.errorService.getErrorMessage(error);
    const { value } = await this.alertService
      .alertP({
        header,
        message,
        ...(retry &&
          !(error instanceof Refusal) && {
            buttons: [
              { text: translate('tk.close'), cssClass: 'alert-button-outline' },
              { text: translate('tk.tryagain'), value: 'retry' },
            ],
          }),
      })
      // Right after the start, without a connection, the app's own alert can't be fetched.
      .catch(async (): Promise<AlertAnswer> => {
        // On iPhones it also fails when somebody reloads, and the next page would have to wait behind the browser's.
        await new Promise((resolve) => setTimeout(resolve, 3000));
        alert([header, message].join('\n').trim());
        return {};
      })
      .finally(() => (this.isTelling = false));
    if (value === 'retry') retry?.();
  }

  /** One failure can come by several roads: a caller that waits for it, and the handler of what nobody caught. */
  private isNew(error: unknown): boolean {
    if (typeof error !== 'object' || error === null) return true;
    const isNew = !this.told.has(error);
    this.told.add(error);
    return isNew;
  }
}
