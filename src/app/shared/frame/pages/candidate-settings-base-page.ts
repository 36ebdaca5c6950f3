import { Directive, inject, signal } from '@angular/core';
import { deepCopy } from '#core/common/values/values';
import { HttpStatus } from '#core/common/wire/http-status';
import { escapeMarkup } from '#core/errors/escape-markup';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import type { Refusal } from '#core/transport/refusal';
import { sendOrFind } from '#core/transport/once';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CandidateService } from '#core/user/candidate-service';
import { CameraService } from '#shared/phone/camera-service';
import { urlToFile } from '#shared/documents/upload/files';
import type { CandidateAccountController } from './candidate-base-page';
import { getIssuesText } from './save-issues';

export interface TakenPicture {
  readonly url: string;
  readonly blob: Blob | null;
}

const noPicture: TakenPicture = { url: '', blob: null };

type SaveAnswer = RpcAnswer<{ candidate: object; data: object }>;

const copyOf = (record: object) => new Candidate(deepCopy(record));
const isPlain = (value: unknown) => value === null || !['object', 'function'].includes(typeof value);

/** A screen that edits a copy of the logged-in candidate and saves what has changed. */
@Directive()
export abstract class CandidateSettingsBasePage extends BasePage {
  abstract override readonly ctrl: CandidateAccountController;
  protected readonly service = inject(CandidateService);
  protected readonly brxAlertService = inject(BrxAlertService);
  protected readonly brxPlatformService = inject(BrxPlatformService);
  protected readonly cameraService = inject(CameraService);

  readonly isLoading = action();
  private readonly messageLine = signal('');
  private readonly workingCopy = signal(new Candidate({}), { equal: () => false });
  private original = new Candidate({});

  /** The copy that the screen edits. Assign it again after a change that the screen has to show. */
  get candidate(): Candidate {
    return this.workingCopy();
  }
  set candidate(candidate: Candidate) {
    this.workingCopy.set(candidate);
  }

  /** Prepares the form of the screen. */
  protected getStartupData(_candidate: Candidate): void {}

  /** The fields to send, out of a candidate whose flags are "Y" and "N". */
  protected getFields(_candidate: Candidate): object {
    console.log('ERROR: Settings sub component -> getFields() -> should be overridden');
    return {};
  }

  protected override async brxGetData(): Promise<boolean> {
    // What is being typed is not read anew.
    if (!this.loaded() || !this.hasChanged()) this.startup(this.ctrl.candidate);
    return true;
  }

  /** Begins anew with a candidate, or with the one in an answer. */
  startup(source: object): void {
    const candidate = copyOf((source as { candidate?: object }).candidate ?? source);
    this.original = copyOf(candidate);
    this.candidate = copyOf(candidate);
    this.getStartupData(this.candidate);
    this.ctrl.candidate = candidate;
  }

  /** Compares plain values only: lists and nested records save themselves. */
  hasChanged(): boolean {
    const original: Record<string, unknown> = { ...this.original };
    return Object.entries(this.candidate).some(([field, value]) => {
      const before = original[field];
      return isPlain(before) && before !== value;
    });
  }

  /** Saves, then goes back. A `callback` gets the answer, and leads on instead. */
  async updateData(callback?: (answer: SaveAnswer) => void): Promise<void> {
    this.clearMessage();
    if (!this.hasChanged()) return;
    await this.isLoading.run(
      () => this.sendFields(),
      (answer) => {
        if (callback) return callback(answer);
        return this.ctrl.saved(this);
      },
      (refusal) => this.refuse(refusal),
    );
  }

  /** What is saved counts wherever the person has gone meanwhile. */
  protected async sendFields(): Promise<SaveAnswer> {
    const candidate = new Candidate(this.candidate, false);
    candidate.setToYN();
    const fields = this.getFields(candidate);
    const answer = (await sendOrFind(
      () => this.service.saveCandidateFields(fields),
      () => this.findSaved(fields),
    )) as SaveAnswer;
    if (answer.status === HttpStatus.OK && answer.candidate) this.startup(answer);
    return answer;
  }

  /** Without an answer the app would keep the old fields, and send them back with the next change. */
  private async findSaved(fields: object) {
    await this.ctrl.getCandidate();
    const { candidate } = this.ctrl;
    const stored = new Candidate(candidate, false);
    stored.setToYN();
    // Some stand in the profile alone.
    const known: Record<string, unknown> = { ...candidate.profile?.attr, ...stored };
    const isSaved = Object.entries(fields).every(([field, value]) => (known[field] ?? null) === (value ?? null));
    return isSaved && { status: HttpStatus.OK, candidate };
  }

  protected refuse(refusal: Refusal): void {
    const issues = getIssuesText(refusal, (key) => this._(key));
    const text = issues ?? this.ctrl.getErrorMessage(refusal);
    this.setMessage(text);
    void this.brxAlertService.alertOk(issues ? escapeMarkup(issues) : text);
  }

  moveBack(): Promise<void> {
    this.clearMessage();
    return this.ctrl.goBack();
  }

  override message(): string {
    return this.messageLine();
  }

  override hasMessage(): boolean {
    return this.messageLine() !== '';
  }

  override setMessage(text: string): void {
    this.messageLine.set(text);
  }

  override clearMessage(): void {
    this.messageLine.set('');
  }

  showSaveToast(): void {
    this.ctrl.showSaveToast();
  }

  async showAlertEditWarning(callback?: () => void): Promise<void> {
    await this.brxAlertService.alertOk(this._('settings.modal.cannolongerwork'));
    callback?.();
  }

  showOCRInfoMessage(): void {
    void this.brxAlertService.alertP(this._('settings.modal.ocrdisabled'));
  }

  /** A picture from the camera or the gallery of a phone; the empty one elsewhere, or when the person leaves. */
  async openPopUpNew(): Promise<TakenPicture> {
    if (!this.isDevice()) return noPicture;
    const { value } = await this.brxAlertService.alertP({
      header: this._('me.uploadpicturefrom'),
      buttons: [
        { text: this._('picturesource.camera'), value: 'camera', cssClass: 'alert-button-outline' },
        { text: this._('picturesource.gallery'), value: 'gallery' },
      ],
    });
    return value ? this.openGalleryCameraNew(value) : noPicture;
  }

  async openGalleryCameraNew(source: string): Promise<TakenPicture> {
    const { cameraService } = this;
    const url = await (source === 'camera' ? cameraService.capturePhoto() : cameraService.getPhotoFromGallery());
    return url ? { url, blob: await urlToFile(url, 'picture.jpg') } : noPicture;
  }

  isDevice(): boolean {
    return this.brxPlatformService.isEmbeddedWebView();
  }
}
