import { booleanAttribute, Component, effect, input, viewChild } from '@angular/core';
import { ComponentStatusType } from '../component-status-type';
import { BxsValueElement } from '../form-control/bxs-value-element';
import { isCharacter } from '../form-control/keys';
import { valueReceiver } from '../form-control/value-receiver';
import { TextInput } from '../text-input/text-input';
import { settleTime, stepTime } from './time-text';

/** A time of day, typed as it comes to mind and put in order on leaving the field. */
@Component({
  selector: 'bxs-time-input',
  imports: [TextInput],
  template: `
    <bxs-text-input
      placeholder="HH:MM"
      selectAllOnFocus
      [label]="label()"
      [aria-label]="ariaLabel()"
      [required]="isRequired()"
      [platform]="platform()"
      [status]="invalid() ? 'danger' : status()"
      [type]="platform() === 'mobile' ? 'time' : 'text'"
      [iconLeft]="iconLeft()"
      [iconRight]="iconRight()"
      [disabled]="isDisabled()"
      (valueChange)="type($event)"
      (keydown)="press($event)"
      (blur)="settle()"
    />
  `,
  styles: `
    :host {
      display: block;
      min-width: 0;
      font-variant-numeric: tabular-nums;
    }

    :host(:is(.small, [small])) {
      --inherited-field-height: var(--space-6);
    }

    :host(:is(.large, [large])) {
      --inherited-field-height: var(--touch);
    }
  `,
  providers: [valueReceiver(() => TimeInput)],
})
export class TimeInput extends BxsValueElement<string> {
  readonly status = input<ComponentStatusType>(ComponentStatusType.default);
  readonly iconLeft = input<string>();
  readonly iconRight = input<string>();
  /** Minutes that an arrow key moves the time by. */
  readonly step = input(5);
  /** What is typed ends up on a step, too. */
  readonly onlySteps = input(false, { transform: booleanAttribute });

  private readonly field = viewChild.required(TextInput);
  private lastTime = '';

  constructor() {
    super();
    effect(() => {
      const time = this.value();
      if (time) this.lastTime = time;
      this.field().writeValue(time);
    });
  }

  protected type(text: string | null): void {
    // The effect comes too late when the next key is pressed at once.
    if (text) this.lastTime = text;
    this.updateValue(text);
  }

  protected press(press: KeyboardEvent): void {
    const { key } = press;
    const value = this.value() ?? '';
    // The browser's own field knows which keys it takes, such as "p" for the afternoon.
    if (this.platform() !== 'mobile' && isCharacter(press) && !/[\d:hu]/.test(key)) press.preventDefault();
    else if (key === 'Tab' && /^\d{4}$/.test(value)) this.updateValue(`${value.slice(0, 2)}:${value.slice(2)}`);
    else if (value && (key === 'ArrowUp' || key === 'ArrowDown')) {
      press.preventDefault();
      this.updateValue(stepTime(value, key === 'ArrowUp' ? this.step() : -this.step()));
    }
  }

  protected settle(): void {
    const text = this.field().isHalfTyped() ? this.lastTime : (this.value() ?? '');
    if (text || !this.field().isHalfTyped()) this.updateValue(settleTime(text, this.onlySteps() ? this.step() : 1));
  }
}
