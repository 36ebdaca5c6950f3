import {
  booleanAttribute,
  ChangeDetectorRef,
  Component,
  computed,
  inject,
  input,
  type OnInit,
  ViewEncapsulation,
} from '@angular/core';
import type { RefresherCustomEvent } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { TranslatePipe } from '@ngx-translate/core';
import type { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { LoadFailure } from './load-failure';
import { PageHeader } from './page-header/page-header';

/**
 * What every screen has around its content: the header, a skeleton while it loads, the failure with a way to try again.
 * What carries the attribute "footer" stands at the bottom, "skeleton" stands in for the usual one, "end" stands in the
 * header, "portrait" before its words, "behind" under the content.
 */
@Component({
  selector: 'brx-screen',
  imports: [
    Button,
    IonContent,
    IonFooter,
    IonRefresher,
    IonRefresherContent,
    LoadFailure,
    PageHeader,
    SkeletonText,
    TranslatePipe,
  ],
  template: `
    @if (heading(); as title) {
      <brx-page-header [heading]="title" [back]="back()" (goBack)="goBack()">
        <ng-content select="[portrait]" ngProjectAs="[portrait]" />
        <ng-content select="[end]" />
      </brx-page-header>
    }
    <ion-content>
      @if (refreshable()) {
        @defer (on timer(3s)) {
          <ion-refresher slot="fixed" (ionRefresh)="refresh($event)"><ion-refresher-content /></ion-refresher>
        } @error {
          <!-- Nobody misses it without a connection. -->
        }
      }
      <ng-content select="[behind]" />
      <div class="body" [class.headless]="!heading()">
        @if (isShown()) {
          @if (page().loaded() && page().failed()) {
            <p class="old" role="status">
              {{ 'trouble.old' | translate }}
              <bxs-button class="text-only" [loading]="page().loading()" (click)="page().load()">
                {{ 'tk.tryagain' | translate }}
              </bxs-button>
            </p>
          }
          <ng-content />
        } @else if (page().failed()) {
          <brx-load-failure [page]="page()" />
        } @else {
          <div aria-busy="true">
            <ng-content select="[skeleton]">
              <div class="card"><bxs-skeleton-text [lines]="4" width="100%" lineGap="12px" /></div>
            </ng-content>
          </div>
        }
      </div>
    </ion-content>
    @if (isShown()) {
      <ion-footer class="ion-no-border">
        <div><ng-content select="[footer]" /></div>
      </ion-footer>
    }
  `,
  styleUrl: './screen-frame.scss',
  encapsulation: ViewEncapsulation.None,
  host: { '(window:online)': 'page().loaded() && page().failed() && page().load()' },
})
export class ScreenFrame implements OnInit {
  /** The screen itself: `[page]="this"`. */
  readonly page = input.required<BasePage>();
  /** Already translated. Without one there is no header. */
  readonly heading = input<string>();
  readonly back = input(true, { transform: booleanAttribute });
  readonly refreshable = input(false, { transform: booleanAttribute });
  /** The content stands there from the first moment, and says itself what of it is missing. */
  readonly keeps = input(false, { transform: booleanAttribute });

  protected readonly isShown = computed(() => !this.page().broken() && (this.keeps() || this.page().loaded()));
  private readonly changeDetector = inject(ChangeDetectorRef);

  ngOnInit(): void {
    this.page().framed.set(true);
    this.page().frame = this.changeDetector;
  }

  /** A second press on the arrow of a screen that is leaving would go back from the next one, too. */
  protected goBack(): void {
    const page = this.page();
    const { brxRouter, visit } = page;
    if (visit === brxRouter.top()) void page.goBack();
    // The next screen is still on its way.
    else if (brxRouter.getNavigationStack().some((entry) => (entry.visit ?? 0) === visit)) void brxRouter.pop();
  }

  protected async refresh({ target }: RefresherCustomEvent): Promise<void> {
    await this.page().load();
    await target.complete();
  }
}
