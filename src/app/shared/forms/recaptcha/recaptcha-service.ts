import { DOCUMENT, inject, Injectable } from '@angular/core';
import { outsideServices } from '#core/settings/build-settings';

interface Recaptcha {
  ready(callback: () => void): void;
  execute(key: string, options: { readonly action: string }): Promise<string>;
}

declare global {
  interface Window {
    grecaptcha?: Recaptcha;
  }
}

/** Proves to the backend that a person asks, without a question. Its script loads with the first use. */
@Injectable({ providedIn: 'root' })
export class RecaptchaService {
  private readonly document = inject(DOCUMENT);
  private script?: Promise<Recaptcha>;

  /** Without a key there is no proof, and the token is empty. */
  async execute(action: string): Promise<string> {
    const { recaptchaKey } = outsideServices;
    if (!recaptchaKey) return '';
    this.script ??= this.load(recaptchaKey);
    const recaptcha = await this.script;
    return recaptcha.execute(recaptchaKey, { action });
  }

  private async load(key: string): Promise<Recaptcha> {
    try {
      return await new Promise((resolve, reject) => {
        const script = this.document.createElement('script');
        script.src = `https://www.google.com/recaptcha/api.js?render=${encodeURIComponent(key)}`;
        script.onload = () => window.grecaptcha!.ready(() => resolve(window.grecaptcha!));
        script.onerror = () => reject(new Error('reCAPTCHA cannot be reached'));
        this.document.head.append(script);
      });
    } catch (error) {
      this.script = undefined;
      throw error;
    }
  }
}
