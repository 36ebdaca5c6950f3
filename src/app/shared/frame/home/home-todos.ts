import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { SkeletonImage } from '#design-system/skeleton/skeleton-image';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';

/**
 * What waits for somebody, with its count. Its content is the list; what carries the attribute "next" stands in the
 * empty state and says what one could do instead.
 */
@Component({
  selector: 'brx-home-todos',
  imports: [Button, Picture, SkeletonImage, SkeletonText, TranslatePipe],
  template: `
    <h2>
      {{ 'home.todo.yourtodos' | translate }}
      @if (count(); as known) {
        <em data-testid="todo-count">{{ known }}</em>
      }
    </h2>
    @if (count()) {
      <ng-content />
    } @else if (count() === 0) {
      <section class="message">
        <bxs-picture path="assets/images/no-todo.svg" />
        <h3>{{ 'tk.home.todo.noTodosTitle' | translate }}</h3>
        <p>{{ emptyText() | translate }}</p>
        <ng-content select="[next]" />
      </section>
    } @else if (failed()) {
      <section class="message">
        <p>{{ 'home.todo.failed' | translate }}</p>
        <bxs-button class="outline" (click)="retry.emit()">{{ 'tk.tryagain' | translate }}</bxs-button>
      </section>
    } @else {
      <div id="lblfetchingTodos" class="skeletons" role="status" [attr.aria-label]="'home.fetchingtodos' | translate">
        @for (row of [1, 2, 3]; track row) {
          <div class="row">
            <bxs-skeleton-image size="40px" borderRadius="8px" />
            <bxs-skeleton-text [lines]="2" width="70%" height="12px" lineGap="8px" />
          </div>
        }
      </div>
    }
  `,
  styleUrl: './home-todos.scss',
})
export class HomeTodos {
  /** Unknown while the list loads. */
  readonly count = input<number>();
  /** The key of what will stand here. */
  readonly emptyText = input('tk.home.todo.noTodosDescription');
  readonly failed = input(false, { transform: booleanAttribute });
  readonly retry = output();
}
