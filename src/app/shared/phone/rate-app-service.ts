import { inject, Injectable, Injector } from '@angular/core';
import { InAppReview } from '@capacitor-community/in-app-review';
import { AnalyticsService } from '#core/analytics/analytics-service';
import { AppPlatform } from '#core/common/app/app-platform';
import { Country } from '#core/common/places/country';
import { diffInDays } from '#core/common/dates/dates';
import { NativePluginService, PluginErrorKind, PluginErrorLevel } from '#core/native/native-plugin-service';

type Scores = Readonly<Record<'score1' | 'score2' | 'score3' | 'score4' | 'score5', number>>;

const quietDays = 4;
const offerCountries: readonly Country[] = [Country.France, Country.Netherlands, Country.Germany];

/** Asks people who have just had a good experience to rate the app in the store. */
@Injectable({ providedIn: 'root' })
export class RateAppService extends NativePluginService {
  readonly timeStampLastReviewKey = 'lastReviewTimeStamp';
  private readonly analyticsService = inject(AnalyticsService);

  constructor() {
    super(inject(Injector), 'RateApp', [AppPlatform.ios, AppPlatform.android, AppPlatform.web]);
  }

  rate(): void {
    const last = localStorage.getItem(this.timeStampLastReviewKey);
    if (last && diffInDays(new Date(last), new Date()) < quietDays) return;
    if (!this.isSupported(PluginErrorLevel.log)) return;
    if (this.brxPlatformService.isNative()) void this.attempt(() => this.requestReview());
    else this.handleError(PluginErrorKind.notImplemented, PluginErrorLevel.log);
  }

  /** Belgian customers are not asked after an offer. */
  rateAfterOffer(country: Country): void {
    if (offerCountries.includes(country)) this.rate();
  }

  checkRatingAndRate(scores?: Partial<Scores>, threshold = 4): void {
    if (!scores) return;
    const { score1, score2, score3, score4, score5 } = scores;
    const given = [score1, score2, score3, score4, score5].filter((score) => Number.isFinite(score)) as number[];
    if (given.length < 5) return console.error('there went something wrong with calculating scores', scores);
    const sum = given.reduce((total, score) => total + score, 0);
    if (sum / given.length >= threshold) this.rate();
  }

  private async requestReview(): Promise<void> {
    await InAppReview.requestReview();
    localStorage.setItem(this.timeStampLastReviewKey, new Date().toISOString());
    this.analyticsService.logEvent({ name: 'rateApp_requested' });
  }
}
