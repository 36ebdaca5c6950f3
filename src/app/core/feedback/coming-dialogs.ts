import { Injectable } from '@angular/core';
import { first, fromEvent, merge, Subject } from 'rxjs';
import { getTopDialog } from './top-overlay';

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
    merge(fromEvent(document, 'didPresent'), this.changes)
      .pipe(first(() => !this.isMissing()))
      .subscribe(() => {
        this.isLeaving = false;
        document.dispatchEvent(new Event('backbutton'));
      });
  }

  private isMissing(): boolean {
    return this.count > 0 && !getTopDialog();
  }
}
