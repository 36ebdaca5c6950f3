export type AnimationName =
  'balloons' | 'emptyView' | 'invitation' | 'noConnection' | 'peopleSearch' | 'piggybank' | 'rocket' | 'update';

export interface AnimationOptions {
  readonly path: string;
  readonly loop: boolean;
  readonly autoplay: boolean;
}

/** How `bxs-animation` plays one of the app's drawings. */
export const animationOptions = (name: AnimationName): AnimationOptions => ({
  path: `assets/images/anim-${name.toLowerCase()}.json`,
  loop: true,
  autoplay: true,
});
