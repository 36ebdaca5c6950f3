import { inject, Injectable } from '@angular/core';
import { Country } from '#core/common/places/country';
import type { ShowcaseTileConfig } from '#design-system/showcase/showcase-tile-config';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { CustomerTodoController } from '../shared/customer-todo-controller';

const backgroundGradient = 'rgba(32, 21, 71, 1), rgba(32, 21, 71, 0.4)';
const people = 'assets/images/home-carousel/carousel3.jpg';
const companies = 'assets/images/home-carousel/carousel5.jpg';
// The largest thing on the home of most: it travels while the screen is drawn.
new Image().src = companies;

/** What the platform recommends to a customer. */
@Injectable({ providedIn: 'root' })
export class CustomerHomeTiles {
  private readonly ctrl = inject(CustomerTodoController);
  private readonly openUrlService = inject(OpenUrlService);

  getTiles(): ShowcaseTileConfig[] {
    const { features, customer } = this.ctrl;
    const isFrench = this.ctrl.brxApp.getCurrentCountry() === Country.France;
    const isKnown = customer.emailOK() && !!customer.isapproved;
    const tiles: (ShowcaseTileConfig | false)[] = [
      isFrench &&
        features['endofyearpromocard'] &&
        this.tile(
          'tk.home.endOfYearPromoCardCustomers.title',
          'tk.home.endOfYearPromoCardCustomers.description',
          'tk.home.laVoixDuClientPromo.button',
          people,
          () => this.openUrl('tk.home.endOfYearPromoCardCustomers.url'),
        ),
      isFrench &&
        !features['b2b'] &&
        isKnown &&
        this.tile(
          'tk.home.tutorialSpotlightCard.title',
          'tk.home.tutorialSpotlightCard.text',
          'tk.home.tutorialSpotlightCard.cta',
          people,
          () => this.openUrl('tk.home.tutorialSpotlightCard.ctaurl'),
        ),
      !isFrench &&
        features['b2b'] &&
        isKnown &&
        this.tile(
          'invitecompanies.invite',
          'home.invitecompanies.button',
          'tk.general.getStarted',
          companies,
          () => void this.ctrl.openReferralScreen(),
        ),
    ];
    return tiles.filter((tile) => tile !== false);
  }

  private tile(
    title: string,
    description: string,
    button: string,
    backgroundImageUrl: string,
    clickFunction: () => void,
  ): ShowcaseTileConfig {
    return {
      title: this.ctrl._(title),
      description: this.ctrl._(description),
      button: this.ctrl._(button),
      backgroundImageUrl,
      backgroundGradient,
      clickFunction,
    };
  }

  private openUrl(key: string): void {
    void this.openUrlService.openUrl(this.ctrl._(key));
  }
}
