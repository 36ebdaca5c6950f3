import { Component, type DoCheck, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Icon } from '#design-system/icon/icon';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { type Wheel, WheelModal } from './wheel-modal';

/** A whole number in a range, written straight into the caller's record. Phones show a wheel. */
@Component({
  selector: 'brx-nr',
  imports: [Icon, TranslatePipe],
  templateUrl: './number-picker.html',
  styleUrl: './number-picker.scss',
})
export class NumberPickerComponent implements DoCheck {
  private readonly platformService = inject(BrxPlatformService);
  private readonly modalService = inject(BrxModalService);

  readonly model = input.required<object>();
  readonly field = input.required<string>();
  readonly start = input<number>();
  readonly end = input<number>();
  readonly testId = input<string>();
  /** Runs after a choice on the wheel. */
  readonly clicker = input<(value: number) => void>();
  readonly onNrChanged = output<number>();
  readonly shown = signal<unknown>(undefined);
  /** What stands in the field while somebody types: the next digit may make it large enough. */
  protected readonly typed = signal<string | undefined>(undefined);

  private get record(): Record<string, unknown> {
    return this.model() as Record<string, unknown>;
  }

  /** The caller may change the record without a sign. */
  ngDoCheck(): void {
    this.shown.set(this.record[this.field()]);
  }

  isDevice(): boolean {
    return this.platformService.isEmbeddedWebView();
  }

  getMin(): number {
    return this.start() ?? 1;
  }

  getMax(): number {
    return this.end() ?? 50;
  }

  async selectANumber(): Promise<void> {
    const [start, end] = [this.getMin(), this.getMax()];
    const choices = Array.from({ length: end - start + 1 }, (_, index) => String(start + index));
    const wheels: Wheel[] = [{ label: 'number.label', choices, value: String(this.shown()) }];
    const given = await this.modalService.openBottomModal<string[]>(WheelModal, { wheels }, { backdropDismiss: true });
    if (!given) return;
    const chosen = Number(given[0]);
    this.store(chosen);
    this.clicker()?.(chosen);
  }

  sanitizeInput(field: HTMLInputElement, isTyping = false): void {
    const text = field.value.replace(/[^\d.,]/g, '');
    const number = parseFloat(text.replace(',', '.'));
    const whole = Number.isNaN(number) ? this.getMin() : Math.trunc(number);
    const value = Math.min(Math.max(whole, this.getMin()), this.getMax());
    const isUnfinished = isTyping && !(number > this.getMax());
    this.typed.set(isUnfinished ? text : undefined);
    field.value = isUnfinished ? text : String(value);
    this.store(value);
  }

  private store(value: number): void {
    this.record[this.field()] = value;
    this.shown.set(value);
    this.onNrChanged.emit(value);
  }
}
