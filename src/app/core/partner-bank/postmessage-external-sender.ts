import { DOCUMENT, inject, Injectable } from '@angular/core';
import type { PartnerBankMessage } from './partner-bank-message';
import { getPartnerBankOrigins } from './partner-bank-origins';

const protocolVersion = '3.28.0';
const dataUrl =
  /^data:([a-z]+\/[a-z0-9\-+.]+(;[a-z0-9\-.!#$%*+{}|~`]+=[a-z0-9\-.!#$%*+{}|~`]+)*)?(;base64)?,[a-z0-9!$&'()*+;=\-._~:@/?%\s]+$/i;

type Fields = Readonly<Record<string, unknown>>;

export interface CameraOptions {
  /** 1 is the camera, 0 the photo library. */
  readonly sourceType?: number;
  readonly allowEdit: boolean;
  readonly encodingType: number;
  readonly destinationType: number;
}

interface NotificationInput extends Fields {
  readonly geolocationIndicator?: unknown;
  readonly geolocation?: Fields;
}

/** Asks the partner bank's page for what only it can do. */
@Injectable({ providedIn: 'root' })
export class PostmessageExternalSender {
  private readonly host = inject(DOCUMENT).defaultView?.parent;

  close = (force = false) => this.send('close', { force });
  closeWebview = (viewName: string) => this.send('closeWebview', { viewName });
  getLocation = (options: Fields) => this.send('getLocation', { options });
  openUrl = (url: string) => this.send('openUrl', { url });
  openUrlEmbedded = (url: string) => this.send('openUrlEmbedded', { url });
  pageLoaded = () => this.send('pageLoaded');
  pageReady = () => this.send('pageReady');
  keepAlive = () => this.send('keepAlive');
  scanBarcode = (type = 'ALL') => this.send('scanBarcode', { type });
  startPaymentToken = (token: string) => this.sendEvent({ api: 'startPaymentToken', token });
  getPicture = (cameraOptions: CameraOptions) => this.send('getPicture', { cameraOptions });
  storeSecureData = (secureData: unknown) => this.send('storeSecureData', { secureData });
  getSecureData = () => this.send('getSecureData');
  openPdf = (pdf: Fields) => this.send('openPdf', pdf);
  showMessage = (type: string, text: string) => this.send('showMessage', { type, text });
  navigateTop = (destination: string) => this.send('navigateTop', { destination });
  startAuthentication = (request: Fields) => this.send('startAuthentication', request);
  makePhoneCall = (phoneNumber: string) => this.send('makePhoneCall', { phoneNumber });
  sendEmail = (email: unknown) => this.send('sendEmail', { email });
  refresh = (type: string) => this.send('refresh', { type });
  nextStep = (bookingId: string, providerId: string, flow: string) =>
    this.send('nextStep', { bookingId, providerId, flow });
  nextStepV2 = (providerId: string, flow: string, flowParameters: unknown) =>
    this.send('nextStepV2', { providerId, flow, flowParameters });
  clearFutureNotifications = (input: Fields) => this.send('manageFutureNotifications', { action: 'CLEAR', input });
  getDeviceSettingsStatus = (settings: Fields) => this.send('getDeviceSettingsStatus', settings);
  enableDeviceSettings = (settings: Fields) => this.send('enableDeviceSettings', settings);
  getAccount = () => this.send('getAccount');
  cameraStartPreview = () => this.send('cameraStartPreview');
  cameraStopPreview = () => this.send('cameraStopPreview');
  cameraTakePicture = () => this.send('cameraTakePicture');
  cameraPreviewSnapshot = () => this.send('cameraPreviewSnapshot');
  switchCameraPreview = () => this.send('switchCameraPreview');
  sendAnalyticsPageEvent = (event: string, extra: Fields = {}) => this.send('analyticsPageEvent', { event, ...extra });
  sendAnalyticsActionEvent = (event: string, extra: Fields = {}) =>
    this.send('analyticsActionEvent', { event, ...extra });

  setFutureNotifications(input: NotificationInput): void {
    const { geolocationIndicator, geolocation } = input;
    const located = geolocationIndicator ? { ...input, geolocation: { radius: 100, ...geolocation } } : input;
    this.send('manageFutureNotifications', { action: 'SET', input: located });
  }

  /** False when the file is none that the bank's page could read; nothing is shared then. */
  socialSharing(title: string, text: string, file?: string): boolean {
    if (file && !this.validDataUrl(file)) return false;
    this.send('socialSharing', { title, text, file });
    return true;
  }

  validDataUrl(text: string): boolean {
    return dataUrl.test(text);
  }

  /** The browser delivers the text only where the page around the app has the origin that is named. */
  sendEvent(message: PartnerBankMessage): void {
    const text = JSON.stringify({ ...message, version: protocolVersion });
    for (const origin of getPartnerBankOrigins()) this.host?.postMessage(text, origin);
  }

  private send(api: string, data?: Fields): void {
    this.sendEvent({ api, data });
  }
}
