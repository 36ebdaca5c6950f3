import { inject, Injectable } from '@angular/core';
import { appStorage } from '#core/common/app/app-storage';
import type { StorageKey } from '#core/common/app/storage-keys';
import { BrxAlertService, type Question } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';

/** What candidates are asked before an answer to a job goes out. */
@Injectable({ providedIn: 'root' })
export class Questions {
  private readonly alerts = inject(BrxAlertService);
  private readonly texts = inject(AppTranslateService);

  isSure(question: Question): Promise<boolean> {
    return this.alerts.isSure(question);
  }

  /** Somebody has ticked that they needn't be asked again. */
  isKnown(key: StorageKey): boolean {
    return appStorage().getItem(key) === 'N';
  }

  /** Asks until somebody has said yes and ticked that it is enough: from then on the answer is yes. */
  async askUntilKnown(
    key: StorageKey,
    { box, ...question }: Question & { readonly box: string },
  ): Promise<'yes' | 'no' | 'other'> {
    if (this.isKnown(key)) return 'yes';
    const label = this.texts.translate(box);
    const { value, data } = await this.alerts.ask<readonly string[]>(question, {
      inputs: [{ name: 'showAgain', type: 'checkbox', label, value: 'true' }],
    });
    if (value !== 'OK') return value === 'other' ? 'other' : 'no';
    if (data?.length) appStorage().setItem(key, 'N');
    return 'yes';
  }

  async explain(message: string): Promise<undefined> {
    await this.alerts.alertOk(this.texts.translate(message));
  }
}
