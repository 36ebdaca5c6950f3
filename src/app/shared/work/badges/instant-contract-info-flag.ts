import { Injectable, signal } from '@angular/core';

/** Whether the profile screens explain contracts that come at once. The home screen takes it back. */
@Injectable({ providedIn: 'root' })
export class InstantContractInfoFlag {
  private readonly isShown = signal(false);

  get showInstantContractInfo(): boolean {
    return this.isShown();
  }

  setShowInfo(): void {
    this.isShown.set(true);
  }

  removeShowInfo(): void {
    this.isShown.set(false);
  }
}
