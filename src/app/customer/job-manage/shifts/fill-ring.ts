import { Component, computed, input } from '@angular/core';

/** How many of the wanted people come, as a ring that closes. */
@Component({
  selector: 'brx-fill-ring',
  template: `
    <svg viewBox="0 0 36 36" aria-hidden="true">
      <circle cx="18" cy="18" r="16" />
      <circle class="filled" cx="18" cy="18" r="16" pathLength="100" [attr.stroke-dasharray]="percentage()" />
    </svg>
    <span>
      <strong>{{ accepted() }}</strong>
      /{{ wanted() }}
    </span>
  `,
  styleUrl: './fill-ring.scss',
})
export class FillRing {
  readonly accepted = input(0);
  readonly wanted = input(0);

  /** A full ring is drawn a little longer, so that no gap is left where it closes. */
  readonly percentage = computed(() => {
    const [accepted, wanted] = [this.accepted(), this.wanted()];
    const share = accepted && wanted ? (accepted / wanted) * 100 : 0;
    return `${share === 100 ? 101 : share} 100`;
  });
}
