import { Directive, inject, Injector, type OnDestroy, type OnInit } from '@angular/core';
import { ActiveViews, type ActiveView } from '#core/navigation/active-views';
import { BrxRouter } from '#core/navigation/brx-router';
import { ScreenStack } from '#core/navigation/screen-stack';
import { developerConfig } from '#core/settings/build-settings';

/** The light base of screens: it knows the input of its navigation, and that it is alive. */
@Directive()
export abstract class BaseRoutedPage<State = Readonly<Record<string, unknown>>>
  implements ActiveView, OnInit, OnDestroy
{
  abstract readonly screenName: string;
  abstract readonly route: string;

  readonly injector = inject(Injector);
  readonly brxRouter = inject(BrxRouter);
  readonly stack = inject(ScreenStack);
  readonly visit = this.brxRouter.top();
  readonly navigationState = this.stack.getCurrentState<State>();

  ngOnInit(): void {
    if (developerConfig.logging.navigation)
      console.log(`${this.screenName} (${this.route}) -> params:`, Object.keys(this.navigationState ?? {}));
    ActiveViews.addView(this);
  }

  ngOnDestroy(): void {
    ActiveViews.removeView(this);
  }

  goBack(): unknown {
    return this.stack.pop();
  }
}
