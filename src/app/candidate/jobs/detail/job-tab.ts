import {
  afterRenderEffect,
  Component,
  computed,
  type ElementRef,
  inject,
  input,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { showLocationMap } from '#shared/places/maps/location-map';
import { RosterOverview } from '#shared/work/schedule/roster-overview';
import type { JobTabViewModel } from './strategies/job-view-models';

/** The work itself: what, in what clothes, where. */
@Component({
  selector: 'brx-job-tab',
  imports: [Alert, Button, DurationPipe, Icon, JobLocationOneLinerPipe, RosterOverview, TranslatePipe],
  templateUrl: './job-tab.html',
  styleUrl: './job-tab.scss',
})
export class JobTab {
  private readonly navManager = inject(NavigationManager);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly texts = inject(AppTranslateService);

  readonly job = input.required<JobTabViewModel>();
  readonly customerName = input.required<string>();

  protected readonly place = computed(() => this.job().location);
  protected readonly hasPosition = computed(() => Boolean(this.place().latitude && this.place().longitude));
  readonly showMap = signal(false);
  private readonly map = viewChild<ElementRef<HTMLElement>>('map');

  constructor() {
    afterRenderEffect(() => {
      const element = this.map()?.nativeElement;
      const { latitude, longitude } = this.place();
      if (element) showLocationMap(element, latitude, longitude, this.customerName());
    });
  }

  openJobSheet(link: string): void {
    void this.openUrlService.openUrl(link);
  }

  openAppearanceUrl(sector: string): void {
    void this.openUrlService.openUrl(this.texts.translate(`jobdetails.appearanceurl.${sector}`));
  }

  goToSafetyShoesSettings(): Promise<boolean> {
    return this.navManager.candidate.goTo(CandidateRoutes.prefsafetyshoes);
  }
}
