import { Injectable } from '@angular/core';
import { delay, first, fromEvent, merge, Subject } from 'rxjs';
import { getTopDialog, getTopOverlay } from './top-overlay';

/**
 * Dialogs that people have asked for and don't see yet. On a slow phone their files and answers take a while, and Back
 * already means the dialog then, not the screen below it.
 */
@Injectable({ providedIn: 'root' })
export class ComingDialogs {
  private readonly changes = new Subject<void>();
  private count = 0;
  private isLeaving = false;

  readonly changes$ = this.changes.asObservable();

  /** For a dialog, or something that may lead to one, until it is over. */
  expect(end: Promise<unknown>): void {
    this.count++;
    this.changes.next();
    const finish = () => {
      this.count--;
      this.changes.next();
    };
    end.then(finish, finish);
  }

  /** A second press while the first still waits means the screen. */
  isOneComing(): boolean {
    return !this.isLeaving && this.isMissing();
  }

  goBackOnceThere(): void {
    this.isLeaving = true;
    const signLeaves$ = fromEvent(document, 'didDismiss').pipe(delay(0));
    merge(fromEvent(document, 'didPresent'), signLeaves$, this.changes)
      // The loading sign would take the press.
      .pipe(first(() => !this.isMissing() && getTopOverlay()?.localName !== 'ion-loading'))
      .subscribe(() => {
        this.isLeaving = false;
        document.dispatchEvent(new Event('backbutton'));
      });
  }

  private isMissing(): boolean {
    return this.count > 0 && !getTopDialog();
  }
}
