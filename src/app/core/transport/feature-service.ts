import { Injectable } from '@angular/core';
import { appStorage } from '../common/app/app-storage';
import { AppEvent } from '../common/app/app-event';
import { StorageKey } from '../common/app/storage-keys';
import { yesToBoolean } from '../common/wire/wire-flags';
import { developerConfig } from '../settings/build-settings';
import { succeed } from './refusal';
import type { RpcAnswer } from './rpc-answer';
import { RpcTransport } from './rpc-transport';
import { isNewer } from './version';

interface FeatureFlag {
  readonly feature: string;
  readonly value: 'Y' | 'N';
}

/** Keeps the feature flags of the app as new as the server's. */
@Injectable({ providedIn: 'root' })
export class FeatureService extends RpcTransport {
  private loading?: Promise<void>;
  private early?: Promise<readonly FeatureFlag[]>;

  static makeFeatureObject(flags: readonly FeatureFlag[]): Record<string, boolean> {
    return Object.fromEntries(flags.map(({ feature, value }) => [feature, yesToBoolean(value)]));
  }

  getFeatureVersion(): string {
    return appStorage().getItem(StorageKey.featureVersion) ?? '0';
  }

  isVersionIsNewer(version: string | number): boolean {
    return isNewer(version, this.getFeatureVersion());
  }

  async getFeatures(): Promise<readonly FeatureFlag[]> {
    return succeed(await this.post<RpcAnswer<{ features: readonly FeatureFlag[] }>>('features', 'get')).features;
  }

  /** Without any flags the first answer of all waits for them: let them travel beside it. */
  askAhead(): void {
    if (this.getFeatureVersion() !== '0') return;
    this.early = this.getFeatures();
    this.early.catch(() => undefined);
  }

  /** Several answers can announce the same flags at once; they are loaded for all of them together. */
  checkLatestVersion(version: string | number, keepVersion = false): Promise<void> {
    if (!this.isVersionIsNewer(version)) return Promise.resolve();
    this.loading ??= this.load(version, keepVersion).finally(() => (this.loading = undefined));
    return this.loading;
  }

  private async load(version: string | number, keepVersion: boolean): Promise<void> {
    if (developerConfig.logging.featureservice)
      console.log(`New featureService version - old: ${this.getFeatureVersion()}, new: ${version}`);
    try {
      const flags = await (this.early ?? this.getFeatures());
      if (!keepVersion) this.brxApp.setFeatureVersion(`${version}`);
      this.brxApp.features = FeatureService.makeFeatureObject(flags);
      this.events.publish(AppEvent.featuresNewData);
    } catch (error) {
      console.error('FeatureService.checkLatestVersion -> error = ', (error as Error).message);
    } finally {
      this.early = undefined;
    }
  }
}
