import { inject, Injectable } from '@angular/core';
import { appStorage } from '#core/common/app/app-storage';
import type { StorageKey } from '#core/common/app/storage-keys';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';

/** Keys of texts. */
export interface Wording {
  readonly header?: string;
  readonly message: string;
  readonly params?: Record<string, unknown>;
  readonly no?: string;
  readonly yes?: string;
  /** A third way, between the two. */
  readonly other?: string;
}

/** What candidates are asked before an answer to a job goes out. */
@Injectable({ providedIn: 'root' })
export class Questions {
  private readonly alerts = inject(BrxAlertService);
  private readonly texts = inject(AppTranslateService);

  async isSure(wording: Wording): Promise<boolean> {
    return (await this.alerts.alertP(this.inWords(wording))).value === 'OK';
  }

  /** Asks until somebody has said yes and ticked that it is enough: from then on the answer is yes. */
  async askUntilKnown(
    key: StorageKey,
    { box, ...wording }: Wording & { readonly box: string },
  ): Promise<'yes' | 'no' | 'other'> {
    if (appStorage().getItem(key) === 'N') return 'yes';
    const label = this.texts.translate(box);
    const { value, data } = await this.alerts.alertP<readonly string[]>({
      ...this.inWords(wording),
      inputs: [{ name: 'showAgain', type: 'checkbox', label, value: 'true' }],
    });
    if (value !== 'OK') return value === 'other' ? 'other' : 'no';
    if (data?.length) appStorage().setItem(key, 'N');
    return 'yes';
  }

  async explain(message: string): Promise<undefined> {
    await this.alerts.alertOk(this.texts.translate(message));
  }

  private inWords({ header, message, params, no = 'tk.cancel', yes = 'tk.ok', other }: Wording) {
    const say = (key: string) => this.texts.translate(key, params);
    return {
      header: header && say(header),
      message: say(message),
      buttons: [
        { text: say(no), value: 'NOK', cssClass: 'alert-button-outline' },
        ...(other ? [{ text: say(other), value: 'other', cssClass: 'alert-button-outline' }] : []),
        { text: say(yes), value: 'OK' },
      ],
    };
  }
}
