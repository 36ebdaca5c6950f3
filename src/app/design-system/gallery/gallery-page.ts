import { DOCUMENT, NgComponentOutlet } from '@angular/common';
import { Component, computed, effect, inject, Injector, resource } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { ActivatedRoute, RouterLink } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { BX_BXS_PLATFORM, BxsPlatform } from '../bxs-platform';
import { GALLERY_SECTIONS } from './gallery-sections';

/** Every component of the kit in all its states. The address says what is shown: ?section=…&brand=…&platform=…&language=… */
@Component({
  selector: 'bxs-gallery-page',
  imports: [IonContent, NgComponentOutlet, RouterLink],
  templateUrl: './gallery-page.html',
  styleUrl: './gallery-page.scss',
  host: { class: 'ion-page' },
})
export class GalleryPage {
  private readonly route = inject(ActivatedRoute);
  private readonly query = toSignal(this.route.queryParamMap, { initialValue: this.route.snapshot.queryParamMap });
  private readonly injector = inject(Injector);

  readonly sections = inject(GALLERY_SECTIONS);

  readonly section = computed(
    () => this.sections.find(({ id }) => id === this.query().get('section')) ?? this.sections[0],
  );
  readonly brand = computed(() => this.query().get('brand') ?? 'brellix');
  readonly platform = computed(() => (this.query().get('platform') === 'web' ? BxsPlatform.Web : BxsPlatform.Mobile));

  readonly language = computed(() => this.query().get('language') ?? 'en_BE');

  readonly choices = computed(() => [
    choice('brand', this.brand(), ['brellix', 'ferrowa']),
    choice('platform', this.platform(), ['mobile', 'web']),
    choice('language', this.language(), ['en_BE', 'nl_BE', 'fr_FR', 'de_DE']),
  ]);

  readonly content = resource({ params: () => this.section(), loader: ({ params }) => params.load() });
  /** A new injector draws the section anew, as controls read the platform once. */
  readonly contentInjector = computed(() =>
    Injector.create({
      parent: this.injector,
      providers: [{ provide: BX_BXS_PLATFORM, useValue: this.platform() }],
    }),
  );

  constructor() {
    const translate = inject(TranslateService);
    effect(() => translate.use(this.language()));
    // Modals hang on the app's frame, and follow the brand too.
    const frame = inject(DOCUMENT).querySelector('ion-app');
    effect(() => frame?.classList.toggle('brand-ferrowa', this.brand() === 'ferrowa'));
  }
}

const choice = (name: string, current: string, values: readonly string[]) => ({
  name,
  links: values.map((value) => ({ value, query: { [name]: value }, isCurrent: value === current })),
});
