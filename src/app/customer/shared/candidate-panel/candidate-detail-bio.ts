import { Component, inject, signal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { StarRating } from '#design-system/star-rating/star-rating';
import { Facts } from '#shared/formats/facts';
import { CandidateDetailBioFacade } from './candidate-detail-bio-facade';
import { CandidateDetailPart } from './candidate-detail-part';

/** Who somebody is. */
@Component({
  selector: 'brx-candidate-detail-bio',
  imports: [Button, CandidateDetailPart, Facts, StarRating, TranslatePipe],
  providers: [CandidateDetailBioFacade],
  template: `
    <brx-candidate-detail-part [of]="record">
      @if (record.hasValue()) {
        @let bio = record.value();
        <section class="card">
          <h2>{{ 'JobManage.information' | translate }}</h2>
          <p><brx-facts [text]="bio.facts" /></p>
          @if (bio.educationName) {
            <p>{{ bio.educationName }}</p>
          }
          @if (bio.aboutText) {
            <p class="own" [class.short]="bio.showAboutTextMoreButton && !isWhole()">{{ bio.aboutText }}</p>
            @if (bio.showAboutTextMoreButton && !isWhole()) {
              <bxs-button class="text-only no-padding" (click)="isWhole.set(true)">
                {{ 'tk.candidate-detail.more' | translate }}
              </bxs-button>
            }
          }
        </section>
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
    .own {
      color: var(--ink-soft);
    }

    .short {
      display: -webkit-box;
      overflow: hidden;
      -webkit-box-orient: vertical;
      -webkit-line-clamp: 4;
    }
  `,
})
export class CandidateDetailBio {
  /**
   * Provided by this component, so it lives and goes with the tab; what it reads is kept by the
   * data service further up.
   */
  private readonly facade = inject(CandidateDetailBioFacade);
  /**
   * The stream takes no params, so it starts once by itself, and a reload subscribes afresh.
   */
  protected readonly record = rxResource({ stream: () => this.facade.candidateDetailBio$ });
  /**
   * Goes from false to true and not back. The panel creates the tab anew on each switch, so a long
   * text is then folded again.
   */
  protected readonly isWhole = signal(false);
}
