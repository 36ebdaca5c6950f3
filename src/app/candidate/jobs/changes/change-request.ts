import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Change } from '#design-system/change/change';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** What a customer wants otherwise about a day that was agreed. */
export interface RequestedChange {
  readonly company: string;
  readonly picture: string | null;
  readonly work: string;
  /** Labels are keys of texts. */
  readonly facts: readonly { readonly label: string; readonly before?: string; readonly now: string }[];
}

/** How a request for a change looks, and the candidate's yes or no. */
@Component({
  selector: 'brx-change-request',
  imports: [Avatar, Button, Change, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="heading() | translate">
      @if (request(); as one) {
        <p>{{ message() | translate: { company: one.company } }}</p>
        <section class="card">
          <header>
            <bxs-avatar [src]="one.picture" />
            <div>
              <h2>{{ one.work }}</h2>
              <p class="soft">{{ one.company }}</p>
            </div>
          </header>
          @for (fact of one.facts; track fact.label) {
            <bxs-change [label]="fact.label | translate" [before]="fact.before" [now]="fact.now" />
          }
        </section>
      }
      @if (request()) {
        <div footer class="answers">
          @if (canDecline()) {
            <bxs-button class="outline secondary" [loading]="answering()" (click)="answered.emit(false)">
              {{ 'changedShift.decline' | translate }}
            </bxs-button>
          }
          <bxs-button [loading]="answering()" (click)="answered.emit(true)">
            {{ (canDecline() ? 'changedShift.accept' : 'tk.ok') | translate }}
          </bxs-button>
        </div>
      }
    </brx-screen>
  `,
  styleUrl: './change-request.scss',
  host: { style: 'display: contents' },
})
export class ChangeRequest {
  readonly page = input.required<BasePage>();
  readonly request = input.required<RequestedChange | undefined>();
  /** The day is to fall away. */
  readonly deleting = input(false, { transform: booleanAttribute });
  /** Else it is only told. */
  readonly canDecline = input(true);
  readonly answering = input.required<boolean>();
  readonly answered = output<boolean>();

  /** What is only told has the words of the to-do that leads here. */
  protected readonly heading = computed(() => {
    if (this.canDecline()) return this.deleting() ? 'deletingShift.title' : 'changedShift.title';
    return this.deleting() ? 'home.todo.cancelshift.jobday' : 'home.todo.editshift.jobday';
  });
  protected readonly message = computed(() => {
    if (this.canDecline()) return this.deleting() ? 'deletingShift.message' : 'changedShift.message';
    return this.deleting() ? 'deletingShift.message.jobday' : 'changedShift.message.jobday';
  });
}
