import { Component, computed, type ElementRef, inject, signal, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { WindowTitle } from '#core/navigation/window-title';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { BaseRoutedPage } from '#shared/frame/pages/base-routed-page';
import { ExistingAccount } from '../registration/existing-account';
import { RegisterController } from '../registration/register-controller';
import { onboardingSlides, type Slide } from './onboarding-slides';

/** What the app does for people of the chosen role and country. */
@Component({
  selector: 'brx-info-slides',
  imports: [Button, IonContent, Picture, TranslatePipe],
  templateUrl: './info-slides-page.html',
  styleUrl: './info-slides-page.scss',
})
export class InfoSlidesPage extends BaseRoutedPage {
  override readonly screenName = 'info-slides';
  override readonly route = GeneralRoutes.onboardingslides;
  private readonly account = inject(ExistingAccount);
  private readonly ctrl = inject(RegisterController);
  private readonly strip = viewChild.required<ElementRef<HTMLElement>>('strip');

  readonly slideData = slidesFor(this.ctrl.type, this.ctrl.country);
  readonly index = signal(0);
  protected readonly starting = action();
  readonly isLastSlide = computed(() => this.index() >= this.slideData.length - 1);

  constructor() {
    super();
    inject(WindowTitle).follow(() => this.ctrl._(this.slideData[this.index()]?.title));
  }

  /** After a reload nobody knows for whom the slides are, so the questions come first again. */
  override ngOnInit(): void {
    super.ngOnInit();
    if (!this.slideData.length) void this.brxRouter.setRoot([GeneralRoutes.onboardingcountrylanguage]);
  }

  slideDidChange({ scrollLeft, clientWidth }: HTMLElement): void {
    this.index.set(Math.round(scrollLeft / clientWidth));
  }

  goToLastSlide(): void {
    this.goTo(this.slideData.length - 1);
  }

  protected goTo(index: number): void {
    const strip = this.strip().nativeElement;
    strip.scrollTo({ left: index * strip.clientWidth });
  }

  goToRegistration(): Promise<void> {
    this.ctrl.userDidOnboarding = true;
    this.account.forget();
    return this.starting.run(() => this.ctrl.goStartRegistration());
  }

  goToLogin(): Promise<void> {
    this.ctrl.userDidOnboarding = true;
    return this.ctrl.goToLogin();
  }
}

function slidesFor(type: RegistrationType | null, country: string): readonly Slide[] {
  if (!type) return [];
  const slides = type === RegistrationType.Candidate ? onboardingSlides.candidate : onboardingSlides.customer;
  return slides[country as keyof typeof slides] ?? [];
}
