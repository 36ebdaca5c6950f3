import { Directive } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { action } from '#core/pages/action';
import type { BaseController } from '#core/pages/base-controller';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import type { GeolocationResult } from './geolocation/creation/geolocation-records';

/** An address that was entered and could not be saved. */
export type UnsavedAddress = ReturnType<typeof toUnsaved>;

/** A screen of addresses, each changed in a dialog. */
@Directive()
export abstract class AddressPage extends BasePage {
  abstract override readonly ctrl: BaseController;
  readonly saving = action();

  protected async change<Location extends { readonly id?: number } = UnsavedAddress>(
    edit: (location?: Location | UnsavedAddress) => Observable<GeolocationResult>,
    save: (result: GeolocationResult) => Observable<unknown>,
    location?: Location | UnsavedAddress,
    leadOn?: () => void,
  ): Promise<void> {
    const result = await answerOf(edit(location));
    if (result) {
      let isSaved = false;
      await this.saving.run(
        () => save(result).pipe(tap(() => (isSaved = true))),
        () => {
          leadOn?.();
          this.ctrl.showSaveToast();
        },
      );
      // The address that was found stands there again, to try once more.
      if (!isSaved && this.brxRouter.top() === this.visit)
        return this.change(edit, save, toUnsaved(result, location?.id), leadOn);
    }
    // Without a result the address may have been deleted.
    await this.load();
  }
}

function toUnsaved({ locationName: name, number, zipcode, city, country, ...others }: GeolocationResult, id?: number) {
  const address = { number: number ?? '', zipcode: zipcode ?? '', city: city ?? '', country: country ?? '' };
  return { ...others, ...address, name, id, unsavedInformation: others.additionalInformation };
}
