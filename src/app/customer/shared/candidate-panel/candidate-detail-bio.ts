import { Component, inject, signal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { StarRating } from '#design-system/star-rating/star-rating';
import { CandidateDetailBioFacade } from './candidate-detail-bio-facade';
import { CandidateDetailPart } from './candidate-detail-part';

/** Who somebody is. */
@Component({
  selector: 'brx-candidate-detail-bio',
  imports: [Button, CandidateDetailPart, Label, StarRating, TranslatePipe],
  providers: [CandidateDetailBioFacade],
  template: `
    <brx-candidate-detail-part [of]="record">
      @if (record.hasValue()) {
        @let bio = record.value();
        <section class="card facts">
          <bxs-label icon="briefcase">{{ bio.statute | translate }}</bxs-label>
          @if (bio.age) {
            <bxs-label icon="cake-candles">{{ 'tk.candidate-detail.bio.age' | translate: { age: bio.age } }}</bxs-label>
          }
          @if (bio.city) {
            <bxs-label icon="location-dot">{{ bio.city }}</bxs-label>
          }
          @if (bio.educationName) {
            <bxs-label icon="graduation-cap">{{ bio.educationName }}</bxs-label>
          }
        </section>
        @if (bio.aboutText) {
          <section>
            <h2>{{ 'tk.candidate-detail.bio.title.about' | translate }}</h2>
            <p [class.short]="bio.showAboutTextMoreButton && !isWhole()">{{ bio.aboutText }}</p>
            @if (bio.showAboutTextMoreButton && !isWhole()) {
              <bxs-button class="text-only no-padding" (click)="isWhole.set(true)">
                {{ 'tk.candidate-detail.more' | translate }}
              </bxs-button>
            }
          </section>
        }
        @if (bio.ratings.length) {
          <section>
            <h2>{{ 'JobManage.rating' | translate }}</h2>
            <ul class="rows">
              @for (row of bio.ratings; track row.type) {
                <li>
                  <strong>{{ row.label | translate }}</strong>
                  <tbx-star-rating size="small" [rating]="row.score" />
                  @if (row.description) {
                    <span>{{ row.description | translate }}</span>
                  }
                </li>
              }
            </ul>
          </section>
        }
      }
    </brx-candidate-detail-part>
  `,
  styleUrl: './candidate-detail-tab.scss',
  styles: `
    .short {
      display: -webkit-box;
      overflow: hidden;
      -webkit-box-orient: vertical;
      -webkit-line-clamp: 4;
    }
  `,
})
export class CandidateDetailBio {
  private readonly facade = inject(CandidateDetailBioFacade);
  protected readonly record = rxResource({ stream: () => this.facade.candidateDetailBio$ });
  protected readonly isWhole = signal(false);
}
