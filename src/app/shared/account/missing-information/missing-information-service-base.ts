import { BehaviorSubject } from 'rxjs';
import type { WorkingProfileStatus } from '#domain/profile/profile-completeness';
import { MissingItemStatus, type ProfileSections } from '#domain/profile/profile-sections';
import type { MissingInformationItem } from './missing-information-base-page';

type Statute = NonNullable<MissingInformationItem['statute']>;

interface MissingItem {
  readonly value: string;
  /** The first one that lacks it. */
  readonly statute: Statute;
  readonly freelanceOnly: boolean;
  readonly interimOnly: boolean;
}

/** What a profile still lacks. The screens that put something right take it off the list. */
export abstract class MissingInformationServiceBase {
  private readonly items = new BehaviorSubject<readonly MissingInformationItem[]>([]);
  readonly missingItems$ = this.items.asObservable();
  /** Something has been put right: the backend needs a moment before its status tells so. */
  missingItemsVisited = false;

  /** Gives a way to put the item back, for those who save only afterwards. */
  setMissingItemDone(route: string): () => void {
    this.missingItemsVisited = true;
    const before = this.items.value;
    const done = before.find((item) => item.route === route);
    if (!done) return () => undefined;
    this.items.next(before.filter((item) => item !== done));
    return () => this.items.next(before.filter((item) => item === done || this.items.value.includes(item)));
  }

  protected setMissingItems(items: readonly MissingInformationItem[]): void {
    this.items.next(items);
  }

  deDuplicateMissingItems({ interim, freelance }: WorkingProfileStatus): Map<string, MissingItem> {
    const lacks: Record<Statute, readonly string[]> = {
      interim: interim.missingSettings.profileComplete,
      freelance: freelance?.missingSettings.profileComplete ?? [],
    };
    const describe = (value: string): MissingItem => {
      const [forInterim, forFreelance] = [lacks.interim.includes(value), lacks.freelance.includes(value)];
      return {
        value,
        statute: forInterim ? 'interim' : 'freelance',
        freelanceOnly: !forInterim,
        interimOnly: !forFreelance,
      };
    };
    return new Map([...lacks.interim, ...lacks.freelance].map((value) => [value, describe(value)]));
  }

  /** One item for each section in which something is missing. */
  protected toItems(status: WorkingProfileStatus, sections: ProfileSections): MissingInformationItem[] {
    const missing = this.deDuplicateMissingItems(status);
    const hasBoth = status.interim.hasIntention && !!status.freelance?.hasIntention;
    return Object.entries(sections).flatMap(([route, section]) => {
      const lacks = section.items.flatMap((item) => missing.get(item) ?? []);
      if (!lacks.length) return [];
      return {
        label: section.translation,
        statute: lacks[0].statute,
        route,
        status: MissingItemStatus.todo,
        showFreelanceSubtext: hasBoth && lacks.every(({ freelanceOnly }) => freelanceOnly),
        showInterimSubtext: hasBoth && lacks.every(({ interimOnly }) => interimOnly),
      };
    });
  }
}
