import { Component } from '@angular/core';
import { Loader } from '../loader/loader';
import { ProgressBar } from '../progress-bar/progress-bar';
import { SkeletonImage } from '../skeleton/skeleton-image';
import { SkeletonText } from '../skeleton/skeleton-text';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-waiting-section',
  imports: [Loader, ProgressBar, SkeletonImage, SkeletonText, Specimen],
  template: `
    <bxs-specimen name="Progress bar" stacked>
      @for (progress of [0, 20, 60, 100]; track progress) {
        <bxs-progress-bar [progress]="progress" />
      }
    </bxs-specimen>
    <bxs-specimen name="Loader"><bxs-loader /></bxs-specimen>
    <bxs-specimen name="Skeleton image">
      <bxs-skeleton-image />
      <bxs-skeleton-image size="80px" />
      <bxs-skeleton-image hasCustomSize width="200px" height="80px" borderRadius="14px" />
    </bxs-specimen>
    <bxs-specimen name="Skeleton text" stacked>
      <bxs-skeleton-text [lines]="3" lineGap="8px" width="80%" />
      <bxs-skeleton-text position="center" />
      <bxs-skeleton-text position="right" />
      <div>
        <bxs-skeleton-text inline width="120px" />
        <bxs-skeleton-text inline width="60px" position="right" />
      </div>
    </bxs-specimen>
  `,
})
export class WaitingSection {}
