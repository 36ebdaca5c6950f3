import { inject, Injectable } from '@angular/core';
import type { AlertButton, AlertOptions } from '@ionic/angular';
import { listOf } from '../common/values/values';
import { AlertController } from '../feedback/overlay-controllers';
import { AppTranslateService } from '../texts/app-translate-service';

export interface AlertAnswer<Data = unknown> {
  /** The pressed button's value; nothing when the alert was closed without a button. */
  readonly value?: string;
  readonly data?: Data;
}

type ButtonWithValue = AlertButton & { readonly value?: string };
export type BrxAlertOptions = Omit<AlertOptions, 'buttons'> & {
  readonly buttons?: readonly (ButtonWithValue | string)[];
};

/** Keys of texts. The answers say what they do, so that people needn't read the question again. */
export interface Question {
  readonly header?: string;
  readonly message: string;
  readonly params?: Record<string, unknown>;
  readonly no: string;
  readonly yes: string;
  /** A third way, between the two. */
  readonly other?: string;
  /** What opens a window goes with the press: once the question has gone, Safari lets none open. */
  readonly onYes?: () => Promise<void>;
  readonly onOther?: () => Promise<void>;
  /** Yes takes away what nobody can bring back: its button is red. */
  readonly isFinal?: true;
}

/** The app's alerts. Each resolves with the pressed button, also when it is closed by back or the backdrop. */
@Injectable({ providedIn: 'root' })
export class BrxAlertService {
  private readonly alertController = inject(AlertController);
  private readonly translateService = inject(AppTranslateService);

  async alertP<Data = unknown>(given: BrxAlertOptions | string): Promise<AlertAnswer<Data>> {
    const options = typeof given === 'string' ? { message: given } : given;
    let answer: AlertAnswer<Data> = {};
    const buttons = (options.buttons ?? [this.translateService.translate('tk.ok')])
      .map((button): ButtonWithValue => (typeof button === 'string' ? { text: button } : button))
      .map(({ value, handler, ...button }) => ({
        ...button,
        handler: (data: Data) => {
          answer = { value: value ?? button.text, data };
          void handler?.(data);
        },
      }));

    const alert = await this.alertController.create({
      ...options,
      cssClass: ['brellix-alert', ...listOf(options.cssClass)],
      buttons,
    });
    // Before it opens, as for modals: it may be closed at once.
    const end = alert.onDidDismiss();
    await alert.present();
    await end;
    return answer;
  }

  async isSure(question: Question): Promise<boolean> {
    return (await this.ask(question)).value === 'OK';
  }

  /** Before people delete or remove something: the one question for all, with a red answer. */
  isSureToDelete({
    yes = 'tk.delete',
    ...question
  }: Pick<Question, 'header' | 'message' | 'params'> & { yes?: string }) {
    return this.isSure({ ...question, no: 'tk.cancel', yes, isFinal: true });
  }

  /** Its value is "OK" for yes, and "other". */
  ask<Data>(
    { header, message, params, no, yes, other, onYes, onOther, isFinal }: Question,
    options?: BrxAlertOptions,
  ): Promise<AlertAnswer<Data>> {
    const say = (key: string) => this.translateService.translate(key, params);
    return this.alertP({
      header: header && say(header),
      message: say(message),
      buttons: [
        { text: say(no), value: 'NOK', cssClass: 'alert-button-outline' },
        ...(other ? [{ text: say(other), value: 'other', cssClass: 'alert-button-outline', handler: onOther }] : []),
        { text: say(yes), value: 'OK', handler: onYes, ...(isFinal && { cssClass: 'alert-button-warning' }) },
      ],
      ...options,
    });
  }

  async alertOk(options: BrxAlertOptions | string): Promise<void> {
    await this.alertP(options);
  }

  async alertYesNo(given: BrxAlertOptions | string): Promise<boolean> {
    const options = typeof given === 'string' ? { message: given } : given;
    const buttons = [
      { text: this.translateService.translate('tk.no'), value: 'NOK', cssClass: 'alert-button-outline' },
      { text: this.translateService.translate('tk.yes'), value: 'OK' },
    ];
    return (await this.alertP({ buttons, ...options })).value === 'OK';
  }

  showAlertSomethingWentWrong(message: string): void {
    void this.alertOk({ header: this.translateService.translate('somethingwentwrong.message'), message });
  }
}
