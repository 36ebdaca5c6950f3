import { booleanAttribute, Component, input, output } from '@angular/core';
import { Icon } from '../icon/icon';

/**
 * One row of a list: a picture (attribute "start"), a name, a line or two, and what it comes to (attribute "end").
 * The whole row opens; buttons and links in it keep their own press. Rows stand in a box with the class "rows". Lines
 * that are long, like the hours of a job, get the width of a phone for themselves with the class "detailed".
 */
@Component({
  selector: 'bxs-row',
  imports: [Icon],
  templateUrl: './row.html',
  styleUrl: './row.scss',
  host: { '[class.still]': 'still()', '[class.disabled]': 'disabled()', '[class.missing]': 'missing()' },
})
export class Row {
  readonly name = input.required<string>();
  /** Nothing stands behind the row. */
  readonly still = input(false, { transform: booleanAttribute });
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly required = input(false, { transform: booleanAttribute });
  /** Nothing has been chosen yet, and the screen waits for it. */
  readonly missing = input(false, { transform: booleanAttribute });
  readonly open = output();
}
