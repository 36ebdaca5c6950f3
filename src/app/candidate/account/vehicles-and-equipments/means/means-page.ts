import { computed, Directive, inject, signal } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import type { AccessoryKind } from '#shared/forms/accessory-cards/accessory-cards';

/** Cards to tap: what a candidate has. They are sent as a whole. */
@Directive()
export abstract class MeansPage<Type extends string> extends BasePage {
  override readonly ctrl = inject(AccountCandidateController);

  protected abstract readonly kind: AccessoryKind;
  /** Keys of the title, the question, and what it is good for. */
  protected abstract readonly texts: { readonly title: string; readonly question: string; readonly reason: string };
  protected abstract read(candidateId: number): Observable<readonly Type[]>;
  protected abstract send(candidateId: number, types: readonly Type[]): Observable<unknown>;

  private readonly types = signal<readonly Type[]>([]);
  protected readonly chosen = computed(() => new Map(this.types().map((type) => [type as string, ''])));
  protected readonly isChanged = signal(false);
  protected readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    this.types.set(await firstValueFrom(this.read(this.ctrl.candidate.id)));
  }

  protected toggle(type: string): void {
    const one = type as Type;
    this.types.update((types) => (types.includes(one) ? types.filter((other) => other !== one) : [...types, one]));
    this.isChanged.set(true);
  }

  protected save(): Promise<void> {
    return this.saving.run(
      () => this.send(this.ctrl.candidate.id, this.types()),
      () => this.ctrl.saved(this),
    );
  }
}
