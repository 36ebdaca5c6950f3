import { DestroyRef, effect, inject, type Signal, signal } from '@angular/core';
import { BrxToastService } from '../feedback/brx-toast-service';
import { timeToSee } from '../feedback/time-to-see';
import { BrxRouter } from '../navigation/brx-router';
import { AppTranslateService } from '../texts/app-translate-service';
import { action } from './action';

export interface Removal {
  /** What people have just taken away, though the server still has it: lists leave it out. */
  readonly gone: Signal<readonly number[]>;
  /** Sends the change once nobody can take it back any more. */
  run(id: number, toast: string, send: () => Promise<unknown>, leadOn?: () => unknown): Promise<void>;
}

/**
 * Takes away at one tap, without a question, what "Undo" in the toast puts back: `readonly removing = removal();`
 * The server hears of it when the toast goes, the screen is left or the app is put aside. Putting it back afterwards
 * would lose what hangs on it, such as the people with a label.
 */
export function removal(): Removal {
  const router = inject(BrxRouter);
  const texts = inject(AppTranslateService);
  const toasts = inject(BrxToastService);
  const sending = action();
  const visit = router.top();
  const gone = signal<readonly number[]>([]);
  let isNew = false;
  let end = () => {};
  let earlier = Promise.resolve();
  effect(() => {
    if (router.top() !== visit) end();
  });
  // On the way back the screen goes before the effect could run.
  inject(DestroyRef).onDestroy(() => end());

  const remove = async (before: Promise<void>, ...[id, toast, send, leadOn]: Parameters<Removal['run']>) => {
    const over = new Promise<void>((resolve) => (end = resolve));
    const putAside = () => document.hidden && end();
    document.addEventListener('visibilitychange', putAside);
    gone.update((ids) => [...ids, id]);
    const isBack = await toasts.offer(toast, texts.translate('tk.undo'), over);
    document.removeEventListener('visibilitychange', putAside);
    await before;
    if (isBack) isNew = false;
    else await sending.run(send, leadOn);
    gone.update((ids) => ids.filter((one) => one !== id));
  };

  const run: Removal['run'] = async (...given) => {
    // A second tap in haste would hit what has moved up.
    if (isNew) return;
    isNew = true;
    end();
    earlier = remove(earlier, ...given);
    await timeToSee();
    isNew = false;
  };
  return { gone: gone.asReadonly(), run };
}
