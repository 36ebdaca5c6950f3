import { computed, Directive, signal } from '@angular/core';
import { type RpcAnswer } from '#core/transport/rpc-answer';
import { succeed } from '#core/transport/refusal';
import type { WorkDetail } from '#domain/subfunctions/subfunction-service';
import { CreateSfxStepBase } from './create-sfx-step-base';

/** Of the entry for what is not on the list. */
export const otherId = -1;

/** A step with a list to tick. What usually goes with the work is ticked already. */
@Directive()
export abstract class WorkDetailsStep extends CreateSfxStepBase {
  readonly entries = signal<readonly WorkDetail[]>([]);
  readonly chosen = signal<readonly number[]>([]);
  /** What the customer says of the entry "other". */
  readonly other = signal('');

  readonly minimum = computed(() => this.options()?.minimum ?? 0);
  readonly hasOther = computed(() => this.chosen().includes(otherId));
  readonly isValid = computed(
    () => this.chosen().length >= this.minimum() && (!this.hasOther() || !!this.other().trim()),
  );
  protected readonly chosenIds = computed(() => this.chosen().filter((id) => id !== otherId));
  protected readonly otherText = computed(() => (this.hasOther() ? this.other() : undefined));

  protected abstract read(subfunctionId: number): Promise<RpcAnswer<{ results: readonly WorkDetail[] }>>;

  protected override async fetchData(): Promise<void> {
    const { results } = succeed(await this.read(this.sfxFlow.createFlowSubfunctionId));
    this.entries.set(results);
    this.chosen.set(results.filter(({ isDefault }) => isDefault).map(({ id }) => id));
  }

  tick(id: number, isTicked: boolean): void {
    this.chosen.update((ids) => [...ids.filter((one) => one !== id), ...(isTicked ? [id] : [])]);
  }
}
