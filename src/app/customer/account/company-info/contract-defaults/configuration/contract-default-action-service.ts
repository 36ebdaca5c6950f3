import { computed, inject, Injectable, signal } from '@angular/core';
import { answerOf } from '#core/transport/answer-of';
import { type ConfigurableCode, JointCommitteeConfigurationService } from './joint-committee-configuration-service';

/** A committee of the customer. The server gives it its id when it is first saved. */
export interface EntryReference {
  readonly id: number | null;
  readonly code: string;
}

/** Keeps what was chosen for single committees until they are saved themselves. */
@Injectable()
export class ContractDefaultActionService {
  private readonly configurations = inject(JointCommitteeConfigurationService);
  readonly jointCommittees = signal<readonly EntryReference[]>([]);
  readonly chosenHours = signal<ReadonlyMap<ConfigurableCode, number>>(new Map());
  readonly enableSaveButton = computed(() => this.chosenHours().size > 0);

  setJointCommitteeIds(entries: readonly EntryReference[]): void {
    this.jointCommittees.set(entries.map(({ id, code }) => ({ id, code })));
  }

  /** The codes as chosen on the page: known ids survive. */
  updateCustomerJointCommitteeIds(codes: readonly string[]): void {
    const known = this.jointCommittees();
    this.jointCommittees.set(codes.map((code) => known.find((entry) => entry.code === code) ?? { id: null, code }));
  }

  choose(code: ConfigurableCode, hours: number): void {
    this.chosenHours.update((chosen) => new Map(chosen).set(code, hours));
  }

  forget(code: ConfigurableCode): void {
    this.chosenHours.update((chosen) => new Map([...chosen].filter(([one]) => one !== code)));
  }

  /** Once the committees themselves are saved. */
  async onSave(): Promise<void> {
    const saves = [...this.chosenHours()].map(async ([code, hours]) => {
      const id = this.jointCommittees().find((entry) => entry.code === code)?.id;
      if (!id) throw new Error(`The joint committee ${code} was not saved`);
      await answerOf(this.configurations.updateConfigurationsById(code, id, hours));
      this.forget(code);
    });
    await Promise.all(saves);
  }
}
