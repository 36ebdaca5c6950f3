import { booleanAttribute, Component, type ElementRef, input, model, output, viewChild } from '@angular/core';

/** A field for a message, which grows with what is typed. */
@Component({
  selector: 'brx-message-field',
  template: `
    <textarea
      #field
      rows="1"
      [id]="fieldId()"
      [name]="fieldId()"
      [placeholder]="placeholder()"
      [attr.aria-label]="placeholder() || null"
      [attr.maxlength]="longest()"
      [attr.aria-invalid]="wrong() || null"
      [value]="text()"
      (input)="text.set(field.value)"
      (blur)="left.emit()"
    ></textarea>
  `,
  styles: `
    /* An unseen copy of the text gives the field its height. */
    :host {
      display: grid;
      min-width: 0;
      max-height: 9rem;
      overflow: hidden auto;
      background: var(--card);
      border: 1.5px solid var(--edge-of-control);
      border-radius: var(--radius-l);
    }

    :host::after {
      content: attr(data-text) ' ';
      visibility: hidden;
    }

    :host::after,
    textarea {
      box-sizing: border-box;
      grid-area: 1 / 1;
      min-width: 0;
      min-height: calc(var(--touch) - 3px);
      padding: var(--space-3) var(--space-4);
      margin: 0;
      overflow: hidden;
      font: inherit;
      line-height: 1.35;
      overflow-wrap: anywhere;
      white-space: pre-wrap;
    }

    textarea {
      color: var(--ink);
      resize: none;
      background: none;
      border: 0;
      outline: 0;
    }

    textarea::placeholder {
      color: var(--ink-faint);
      opacity: 1;
    }

    :host(:focus-within) {
      border-color: var(--accent);
      outline: 3px solid color-mix(in srgb, var(--accent) 25%, transparent);
    }

    :host(.wrong) {
      border-color: var(--danger);
    }
  `,
  host: { '[attr.data-text]': 'text()', '[class.wrong]': 'wrong()' },
})
export class MessageField {
  readonly text = model.required<string>();
  readonly fieldId = input.required<string>();
  /** Also its name, for a field without a label. */
  readonly placeholder = input('');
  readonly longest = input<number>();
  readonly wrong = input(false, { transform: booleanAttribute });
  readonly left = output();
  private readonly field = viewChild.required<ElementRef<HTMLTextAreaElement>>('field');

  focus(): void {
    this.field().nativeElement.focus();
  }
}
