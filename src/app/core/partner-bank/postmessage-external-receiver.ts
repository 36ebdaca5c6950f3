import { DOCUMENT, inject, Injectable } from '@angular/core';
import type { PartnerBankMessage } from './partner-bank-message';
import { getPartnerBankOrigins } from './partner-bank-origins';

type Parse = (event: MessageEvent) => PartnerBankMessage;

/** Hears the partner bank's page, and nobody else. Each listener hears its own kind of message. */
@Injectable({ providedIn: 'root' })
export class PostmessageExternalReceiver {
  private readonly window = inject(DOCUMENT).defaultView;

  addPublicEventListener(callback: (api: string, data: unknown, version?: string, hash?: string) => void): () => void {
    return this.listen(this.parsePublicPayload, ({ api, data, version, hash }) => callback(api, data, version, hash));
  }

  addPublicEventResponseListener(callback: (api: string, response: unknown, version?: string) => void): () => void {
    return this.listen(this.parsePublicPayloadResponse, ({ api, response, version }) =>
      callback(api, response, version),
    );
  }

  addTokenEventListener(callback: (api: string, token?: string, version?: string) => void): () => void {
    return this.listen(this.parseTokenPayload, ({ api, token, version }) => callback(api, token, version));
  }

  allowOrigin({ origin }: MessageEvent): boolean {
    return getPartnerBankOrigins().includes(origin);
  }

  parseEventData(data: unknown): PartnerBankMessage {
    return (typeof data === 'string' ? JSON.parse(data) : data) as PartnerBankMessage;
  }

  parsePublicPayload = ({ data }: MessageEvent): PartnerBankMessage => {
    const message = this.parseEventData(data);
    return demand(message, !!message.api && !message.token && !message.response);
  };

  parsePublicPayloadResponse = ({ data }: MessageEvent): PartnerBankMessage => {
    const message = this.parseEventData(data);
    return demand(message, !!message.api && message.api !== 'init' && !message.token && !!message.response);
  };

  /** The answer to "init" brings its token as an authorization code. */
  parseTokenPayload = ({ data }: MessageEvent): PartnerBankMessage => {
    const { response, ...message } = JSON.parse(String(data)) as PartnerBankMessage;
    const code = message.api === 'init' && (response as { authorizationCode?: string } | undefined)?.authorizationCode;
    const token = code || message.token;
    return demand({ ...message, token }, !!message.api && !!token);
  };

  private listen(parse: Parse, hear: (message: PartnerBankMessage) => void): () => void {
    const listener = (event: MessageEvent) => {
      if (!this.allowOrigin(event)) return;
      let message: PartnerBankMessage;
      try {
        message = parse(event);
      } catch {
        return;
      }
      hear(message);
    };
    this.window?.addEventListener('message', listener);
    return () => this.window?.removeEventListener('message', listener);
  }
}

function demand(message: PartnerBankMessage, isOfThisKind: boolean): PartnerBankMessage {
  if (!isOfThisKind) throw new Error('Another kind of message');
  return message;
}
