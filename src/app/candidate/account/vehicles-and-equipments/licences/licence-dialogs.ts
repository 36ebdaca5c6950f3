/*
 * Starts the two licence dialogs as flows and turns their results into plain values. Both asking
 * methods give undefined unless the flow was completed, so callers can stop on that alone. Nothing
 * is kept here between calls: the entries come in as an argument and go back as a new list.
 */
import { inject, Injectable } from '@angular/core';
import { DriversLicenceSection } from '#core/common/identity/driver-licences';
import { type LicenceEntry, noLicenceDates } from '#domain/profile/licence-entries';
import { FlowService } from '#shared/flows/flow-service';
import { DriversLicenceSigningModal } from './drivers-licence-signing-modal';
import { LicencesModal } from './licences-modal';

interface Choice {
  readonly entries: readonly LicenceEntry[];
  readonly hasowncar?: boolean;
}

/** What both screens with driving licences ask. */
@Injectable({ providedIn: 'root' })
export class LicenceDialogs {
  private readonly flows = inject(FlowService);

  /** When it was signed; nothing if people don't. */
  async sign(): Promise<string | undefined> {
    const result = await this.flows.start(DriversLicenceSigningModal, {});
    return result.type === 'completed' ? result.value.termsAcceptedDate : undefined;
  }

  showSignature(signedDate: string): void {
    void this.flows.start(DriversLicenceSigningModal, { signedDate });
  }

  /** Asks for the licences of one section; the others stay. Only who is asked about a car tells of one. */
  async choose(section: DriversLicenceSection, { entries, hasowncar }: Choice): Promise<Choice | undefined> {
    // Undefined means that the question doesn't apply. False does apply, so the check is against
    // undefined and not for a true value.
    const showHasOwnCar = hasowncar !== undefined && section === DriversLicenceSection.noncode95;
    const list = entries.filter((entry) => entry.section === section);
    const result = await this.flows.start(LicencesModal, { list, showHasOwnCar, hasowncar });
    if (result.type !== 'completed') return undefined;
    const { selectedItems } = result.value;
    return {
      entries: entries.map((entry) => {
        // Keeps the order and the length of the list. Say 1 and 2 are in the asked section and 3
        // is in the other, and only 2 comes back: 1 is unticked and loses its dates, 2 is replaced
        // by the new entry, and 3 stays the same object.
        if (entry.section !== section) return entry;
        return selectedItems.find(({ id }) => id === entry.id) ?? { ...entry, ...noLicenceDates, selected: false };
      }),
      hasowncar: showHasOwnCar ? result.value.hasowncar : hasowncar,
    };
  }
}
