import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, map, startWith } from 'rxjs';
import { BrxRouter } from '#core/navigation/brx-router';
import { Icon } from '#design-system/icon/icon';
import type { Glyph } from '#design-system/icon/glyphs';

export interface Tab<Name extends string = string> {
  /** The first part of the path of its screens. */
  readonly name: Name;
  readonly label: string;
  readonly icon: Glyph;
  readonly badge?: number;
}

/** The way between the areas of a shell: at the thumb on a phone, at the side of a wide window. */
@Component({
  selector: 'brx-tab-bar',
  imports: [Icon, TranslatePipe],
  templateUrl: './tab-bar.html',
  styleUrl: './tab-bar.scss',
  host: { '[class.slim]': 'slim()' },
})
export class TabBar<Name extends string> {
  readonly tabs = input.required<readonly Tab<Name>[]>();
  /** Words only, above the screen: inside the partner bank, which has a bar of its own below. */
  readonly slim = input(false, { transform: booleanAttribute });
  readonly chosen = output<Name>();

  private readonly brxRouter = inject(BrxRouter);
  /** Where the screens in the stack belong, the shown one first. */
  private readonly areas = toSignal(
    this.brxRouter.events$.pipe(
      filter((event) => event instanceof NavigationEnd),
      startWith(undefined),
      map(() =>
        this.brxRouter
          .getNavigationStack()
          .map(({ route }) => areaOf(route))
          .reverse(),
      ),
    ),
    { requireSync: true },
  );
  /** Screens without a tab of their own belong to the one from which they were opened. */
  protected readonly current = computed(
    () => this.areas().find((area) => this.tabs().some(({ name }) => name === area)) ?? 'home',
  );
}

/** The second part of a route's path. */
function areaOf(route = ''): string {
  const [path] = route.split(/[?#]/);
  return path.split('/').filter(Boolean)[1] ?? 'home';
}
