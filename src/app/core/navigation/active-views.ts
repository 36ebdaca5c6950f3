import type { ScreenStack } from './screen-stack';

export interface ActiveView {
  readonly screenName: string;
  readonly stack: ScreenStack;
  /** The router's visit for which the screen was built. */
  readonly visit: number;
  goBack(): unknown;
  /** Reads anew what it shows. */
  load?(): Promise<void>;
  /** What it shows may be old. */
  failed?(): boolean;
  /** Something of it can't be drawn. */
  failToDraw?(error: unknown): void;
}

const views: ActiveView[] = [];

/** The pages that are alive, the one on top last. */
export const ActiveViews = {
  addView(view: ActiveView): void {
    views.push(view);
  },

  removeView(view: ActiveView): void {
    const place = views.indexOf(view);
    if (place >= 0) views.splice(place, 1);
  },

  getActiveViews(): readonly ActiveView[] {
    return views;
  },

  /** For the screen that people see, when what it shows may have changed. */
  async readAnew(visit: number): Promise<void> {
    await views.find((view) => view.visit === visit)?.load?.();
  },

  hasFailed(visit: number): boolean {
    return !!views.find((view) => view.visit === visit)?.failed?.();
  },
};
