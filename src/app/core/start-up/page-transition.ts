import type { Animation } from '@ionic/angular';
import { createAnimation } from '@ionic/core/components';
import { wantsNoMotion } from '../common/app/wants-no-motion';

interface Transition {
  readonly enteringEl: HTMLElement;
  readonly leavingEl?: HTMLElement;
  readonly direction?: 'forward' | 'back';
  readonly duration?: number;
}

/** Pages come from the right over one that fades, and leave the same way. */
export function navAnimation(
  _: HTMLElement,
  { enteringEl, leavingEl, direction, duration = 200 }: Transition,
): Animation {
  const transition = createAnimation()
    .duration(wantsNoMotion() ? 0 : duration)
    .easing('cubic-bezier(0.3, 0, 0.66, 1)');
  const entering = createAnimation().addElement(enteringEl).beforeRemoveClass('ion-page-invisible');
  const leaving = leavingEl && createAnimation().addElement(leavingEl);
  const [moving, fading] = direction === 'back' ? [leaving, entering] : [entering, leaving];
  const [near, far] = ['translateX(0)', 'translateX(100%)'];
  if (direction === 'back') moving?.fromTo('transform', near, far);
  else moving?.fromTo('transform', far, near);
  if (direction === 'back') fading?.fromTo('opacity', 0.25, 1);
  else fading?.fromTo('opacity', 1, 0.25).afterClearStyles(['opacity']);
  return transition.addAnimation([entering, ...(leaving ? [leaving] : [])]);
}
