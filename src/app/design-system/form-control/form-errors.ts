import { afterRenderEffect, Component, DestroyRef, ElementRef, inject, input } from '@angular/core';
import { Icon } from '../icon/icon';

const fields = 'input, textarea, select, [role=combobox], button[aria-haspopup]';
let created = 0;

/** What is wrong with a field, under the field. Screen readers read it with the field, too. */
@Component({
  selector: 'tbx-form-errors',
  imports: [Icon],
  template: `
    @if (errors().length) {
      <bxs-icon name="circle-exclamation" weight="solid" />
      <span>
        @for (error of errors(); track error) {
          <span class="error">{{ error }}</span>
        }
      </span>
    }
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-2);
      align-items: baseline;
      font-size: var(--text-s);
      font-weight: var(--weight-strong);
      color: var(--danger);
    }

    /* Not the host, which is there without errors, too. */
    :host > * {
      margin-top: var(--space-1);
    }

    .error {
      display: block;
    }
  `,
  host: { role: 'status', '[id]': 'id' },
})
export class FormErrors {
  readonly errors = input.required<readonly string[]>();
  protected readonly id = `bxs-errors-${++created}`;
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private above?: Element | null;
  private field?: Element | null;

  constructor() {
    afterRenderEffect(() => this.describe(this.errors().length > 0));
    inject(DestroyRef).onDestroy(() => this.describe(false));
  }

  private describe(isWrong: boolean): void {
    // Errors that go have left the page by now, so they have to know what stood above them.
    this.above = this.host.previousElementSibling ?? this.above;
    this.above?.classList.toggle('has-errors', isWrong);
    this.field ??= this.above?.querySelector(fields);
    if (!this.field) return;
    const texts = new Set(this.field.getAttribute('aria-describedby')?.split(' '));
    // Some fields name their errors themselves.
    if (isWrong) texts.add(this.host.id);
    else texts.delete(this.host.id);
    this.field.setAttribute('aria-describedby', [...texts].join(' '));
    if (this.field.matches('button, [type=radio]')) return;
    if (isWrong) this.field.setAttribute('aria-invalid', 'true');
    else this.field.removeAttribute('aria-invalid');
  }
}
