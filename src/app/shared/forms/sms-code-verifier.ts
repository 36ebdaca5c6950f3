import {
  afterNextRender,
  Component,
  computed,
  type ElementRef,
  inject,
  input,
  output,
  viewChildren,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { selectAll } from '#design-system/form-control/select-all';

const names = ['first', 'second', 'third', 'fourth', 'fifth'] as const;
type BoxName = (typeof names)[number];

/** A box for each digit of a code that came by text message or mail. */
@Component({
  selector: 'brx-sms-code-verifier',
  imports: [TranslatePipe],
  template: `
    <div role="group" [attr.aria-label]="'code.label' | translate">
      @for (box of boxes(); track box) {
        <input
          #field
          type="text"
          inputmode="numeric"
          [attr.autocomplete]="$first ? 'one-time-code' : 'off'"
          [attr.maxlength]="$first ? getFirstTextMaxLength() : 1"
          [attr.aria-label]="'code.digit' | translate: { place: $index + 1 }"
          (focus)="selectAll(field)"
          (input)="onInput($event, box)"
          (paste)="onPaste($event)"
        />
      }
    </div>
  `,
  styleUrl: './sms-code-verifier.scss',
})
export class SmsCodeVerifierComponent {
  private readonly platformService = inject(BrxPlatformService);
  protected readonly selectAll = selectAll;
  readonly amountOfFields = input<4 | 5>(4);
  /** The whole code, or null while a digit is missing. */
  readonly changeCode = output<string | null>();
  /** The last digit is there: time to check the code. Corrections of a whole code don't count: more may follow. */
  readonly filled = output<string>();

  private readonly fields = viewChildren<ElementRef<HTMLInputElement>>('field');
  readonly boxes = computed(() => names.slice(0, this.amountOfFields()));
  private digits: string[] = [];

  constructor() {
    // The button that asked for the code is often gone, and the focus with it.
    afterNextRender(() => {
      if (document.activeElement === document.body) this.fields()[0].nativeElement.focus();
    });
  }

  onInput(event: Event, box: BoxName): void {
    const field = event.target as HTMLInputElement;
    const index = names.indexOf(box);
    if (index === 0 && this.isWholeCode(field.value)) return this.fill(field.value);

    if (index === 0) field.value = /^\d+$/.test(field.value) ? field.value[0] : '';
    const wasComplete = this.isComplete();
    this.digits[index] = /^\d$/.test(field.value) ? field.value : '';
    if (this.digits[index]) this.fields()[index + 1]?.nativeElement.focus();
    const code = this.isComplete() ? this.digits.join('') : null;
    this.changeCode.emit(code);
    if (code && !wasComplete) this.filled.emit(code);
  }

  /** Into whichever box the code is pasted. */
  onPaste(event: ClipboardEvent): void {
    const text = event.clipboardData?.getData('text').trim() ?? '';
    if (!this.isWholeCode(text)) return;
    event.preventDefault();
    this.fill(text);
  }

  /** iPhones put the code of a message into the first box, whole. */
  getFirstTextMaxLength(): number {
    return this.platformService.isIos() ? this.amountOfFields() : 1;
  }

  hasFiveFields(): boolean {
    return this.amountOfFields() === 5;
  }

  private isComplete(): boolean {
    return this.boxes().every((_, place) => this.digits[place]);
  }

  private isWholeCode(text: string): boolean {
    return text.length === this.amountOfFields() && /^\d+$/.test(text);
  }

  private fill(code: string): void {
    this.digits = [...code];
    for (const [index, { nativeElement }] of this.fields().entries()) nativeElement.value = code[index];
    this.changeCode.emit(code);
    this.filled.emit(code);
  }
}
