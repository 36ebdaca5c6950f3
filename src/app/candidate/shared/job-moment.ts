import { booleanAttribute, Component, input } from '@angular/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Picture } from '#design-system/picture/picture';

/**
 * The job that somebody stands in, to be read at arm's length. What counts now is the content: one element of the class
 * "clock", and the facts below it.
 */
@Component({
  selector: 'brx-job-moment',
  imports: [Avatar, Picture],
  template: `
    @if (scenic()) {
      <div class="scene"><bxs-picture path="assets/images/hills.svg" /></div>
    }
    <bxs-avatar size="size80" [src]="picture()" />
    <div>
      <h2>{{ name() }}</h2>
      <p class="soft">{{ company() }}</p>
    </div>
    <ng-content />
  `,
  styleUrl: './job-moment.scss',
})
export class JobMoment {
  readonly name = input.required<string>();
  readonly company = input('');
  readonly picture = input<string>();
  /** With a landscape above. */
  readonly scenic = input(false, { transform: booleanAttribute });
}
