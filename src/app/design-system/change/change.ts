import { booleanAttribute, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** One fact of something that changes: the old value struck through and the new one below, or the one that stays. */
@Component({
  selector: 'bxs-change',
  imports: [TranslatePipe],
  template: `
    <span class="label">{{ label() }}</span>
    <div>
      @if (isChanged()) {
        <del
          ><span class="unseen">{{ 'change.before' | translate }} </span>{{ before() }}</del
        >
        <ins
          ><span class="unseen">{{ 'change.now' | translate }} </span>{{ now() }}</ins
        >
      } @else {
        <span class="value" [class.strong]="strong()">{{ now() }}</span>
      }
      <small><ng-content /></small>
    </div>
  `,
  styleUrl: './change.scss',
})
export class Change {
  readonly label = input.required<string>();
  readonly before = input<string | null>();
  readonly now = input.required<string>();
  /** The value that counts, among others that only explain it. */
  readonly strong = input(false, { transform: booleanAttribute });

  protected readonly isChanged = computed(() => !!this.before() && this.before() !== this.now());
}
