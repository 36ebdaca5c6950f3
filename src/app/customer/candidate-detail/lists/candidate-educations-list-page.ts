import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { Row } from '#design-system/row/row';
import { titleOfEducation, yearsOfEducation } from '#domain/profile/education-texts';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** All that somebody has studied. */
@Component({
  selector: 'brx-candidate-educations-list',
  imports: [Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.education' | translate">
      <h2>
        {{ 'tk.customerpool.candidatedetail.allEducations' | translate }} <em>{{ educations.length }}</em>
      </h2>
      <div class="rows">
        @for (education of educations; track education.id) {
          <bxs-row still [name]="titleOf(education)">
            @if (education.educationSubcategoryName; as subject) {
              <span>{{ education.educationCategoryName }} / {{ subject }}</span>
            }
            <span>{{ education.degreeLevelName }}</span>
            <span>{{ yearsOf(education) }}</span>
          </bxs-row>
        }
      </div>
    </brx-screen>
  `,
})
export class CandidateEducationsListPage extends BasePage {
  readonly screenName = 'candidate-detail-educations';
  override readonly route = CustomerRoutes.candidatedetailEducationsList;
  private readonly given = inputOf(CustomerRoutes.candidatedetailEducationsList);
  protected readonly titleOf = titleOfEducation;
  protected readonly yearsOf = yearsOfEducation;
  protected readonly educations = this.given?.educations ?? [];

  protected override async brxGetData(): Promise<void> {
    if (!this.given) await this.backToOpener(); // A reload has lost them.
  }
}
