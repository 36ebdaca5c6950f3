/*
 * Lists the permits of a candidate as rows, each with a label for its state, and opens the page
 * behind a row. The list is built twice: at once from the candidate already at hand, and again
 * when brxGetData has read newer data. The template draws whatever the entries signal holds, so a
 * new mark shows only after list() has run again.
 */
import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { quietly } from '#core/errors/quietly';
import type { Glyph } from '#design-system/icon/glyphs';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/**
 * How one state looks: the icon and colour of the label, and the translation key of its text.
 */
interface Mark {
  readonly icon: Glyph;
  readonly status: 'success' | 'warning' | 'danger';
  readonly text: string;
}

/**
 * Keyed by what checkValidation returns. Any other code finds nothing here, and the row is then
 * drawn without a label.
 */
const marks: Readonly<Record<string, Mark>> = {
  V: { icon: 'circle-check', status: 'success', text: 'permits.complete' },
  O: { icon: 'circle-info', status: 'warning', text: 'permits.empty' },
  I: { icon: 'circle-exclamation', status: 'danger', text: 'permits.incomplete' },
};

/** The papers that single jobs ask for, and whether they are in order. */
@Component({
  selector: 'brx-candidate-permits-menu',
  imports: [Label, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'permits.title' | translate">
      <div class="rows">
        @for (entry of entries(); track entry.id) {
          <bxs-row [id]="entry.id" [name]="entry.label | translate" (open)="goTo(entry.route)">
            @if (entry.mark; as mark) {
              <bxs-label [icon]="mark.icon" [status]="mark.status">{{ mark.text | translate }}</bxs-label>
            }
          </bxs-row>
        }
      </div>
    </brx-screen>
  `,
})
export class CandidatePermitsMenuPage extends CandidateBasePage {
  readonly screenName = 'Account-permits';
  override readonly ctrl = inject(AccountCandidateController);
  /**
   * Has to stand above entries, whose initial value calls list() and reads this. It is settled
   * when the page is built, so loading doesn't change which rows there are.
   */
  readonly showHealthAndGoodConduct = this.candidate.country === Country.Germany;

  protected readonly entries = signal(this.list());

  protected override async brxGetData(): Promise<void> {
    // Outside Germany the second item is just false, which Promise.all takes as already done, so
    // only the candidate is read.
    await quietly(
      Promise.all([
        this.ctrl.getCandidate(),
        this.showHealthAndGoodConduct && this.ctrl.getAdditionalCandidateInformation(),
      ]),
    );
    this.entries.set(this.list());
  }

  protected goTo(route: CandidateRoutes): void {
    void this.ctrl.navigationManager.candidate.goTo(route);
  }

  private list() {
    // The mark is looked up at this moment and stored as a plain value; it doesn't follow the
    // candidate by itself.
    const entry = (id: string, label: string, route: CandidateRoutes, section: string) => ({
      id,
      label,
      route,
      mark: marks[this.checkValidation(section)],
    });
    return [
      entry('itemDriversLicence', 'account.driverslicense', CandidateRoutes.driverslicence, 'driverslicence'),
      ...(this.showHealthAndGoodConduct
        ? [entry('itemGoodConduct', 'account.goodconduct.certificate', CandidateRoutes.goodConduct, 'goodconduct')]
        : []),
    ];
  }
}
