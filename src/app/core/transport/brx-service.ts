import { inject, Injectable } from '@angular/core';
import { GeneralRoutes } from '../common/app/general-routes';
import { readFlags, writeFlags } from '../common/wire/wire-flags';
import { getTopDialog } from '../feedback/top-overlay';
import { BrxRouter } from '../navigation/brx-router';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { FeatureService } from './feature-service';
import type { Announcements, RpcAnswer } from './rpc-answer';
import { RpcTransport, type PostOptions } from './rpc-transport';
import { isNewer } from './version';

/** From this version on, the French people of the main brand use the app of the other one. */
const lastVersionForFrance = '10.0.0';

type LoginAnswer = Announcements & { readonly user?: { readonly language?: string } };

/**
 * Base of the services on the legacy road. Each fixes its service word and has a method for each request.
 * What the server decided is the answer. A request that did not get through rejects: the caller tells the person.
 */
@Injectable()
export abstract class BrxService extends RpcTransport {
  protected readonly brxRouter = inject(BrxRouter);
  protected readonly brxPlatformService = inject(BrxPlatformService);
  private readonly featureService = inject(FeatureService);
  /** The fields that are yes or no: booleans for the caller, letters on the road. */
  protected readonly flags: readonly string[] = [];

  /** With a single name to pick, the answer is that field alone, and a refusal is thrown. */
  override post<Fields extends object, Name extends keyof Fields & string>(
    urlWord: string,
    request: string,
    payload: object,
    options: PostOptions & { readonly pick: Name },
  ): Promise<Fields[Name]>;
  override post<Fields extends object = Record<string, unknown>>(
    urlWord: string,
    request: string,
    payload?: object,
    options?: PostOptions & { readonly pick?: readonly (keyof Fields & string)[] },
  ): Promise<RpcAnswer<Fields>>;
  override async post(urlWord: string, request: string, payload?: object, options?: PostOptions): Promise<unknown> {
    const sent = writeFlags(payload, this.flags);
    const answer = await super.post<RpcAnswer<LoginAnswer> | undefined>(urlWord, request, sent, options);
    await this.takeNews(request, answer);
    return readFlags(answer, this.flags);
  }

  private async takeNews(request: string, answer?: RpcAnswer<LoginAnswer>): Promise<void> {
    try {
      if (request === 'login') this.takeOverLanguage(answer?.user?.language);
      this.checkVersion(answer?.['v-app']);
      await this.checkFeatures(answer?.['v-feat']);
    } catch (error) {
      console.error('ERROR: checking versions/features ->', (error as Error).message);
    }
  }

  protected isVersionNewer(version: string | undefined): boolean {
    return isNewer(version, this.brxApp.getVersion());
  }

  protected checkVersion(version: string | undefined): void {
    // A dialog would go with all that people have filled in there. The answers after it name the version again.
    if (!this.brxPlatformService.isNative() || getTopDialog()) return;
    const isFrenchUser =
      this.authenticationService.getUserId() > -1 &&
      this.brxApp.getCurrentCountry() === 'FR' &&
      this.brxApp.isBrellixBrand();
    if (isFrenchUser && isNewer(version, lastVersionForFrance))
      void this.brxRouter.navigateTo([GeneralRoutes.gotoferrowaapp]);
    else if (this.isVersionNewer(version)) void this.brxRouter.navigateTo([GeneralRoutes.update]);
  }

  /** An answer that announces nothing still has the flags loaded once. */
  protected async checkFeatures(version: string | number | undefined): Promise<void> {
    await this.featureService.checkLatestVersion(version ?? 1);
  }

  /** The person may have chosen another language elsewhere; the flags are theirs, too. */
  private takeOverLanguage(language: string | undefined): void {
    if (!language) return;
    this.brxApp.setFeatureVersion('0');
    if (!this.brxPlatformService.isRavola()) this.brxApp.setCurrentLanguage(language);
  }
}
