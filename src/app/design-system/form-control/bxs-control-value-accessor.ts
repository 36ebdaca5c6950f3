import type { AfterViewInit, Signal, WritableSignal } from '@angular/core';
import {
  booleanAttribute,
  computed,
  DestroyRef,
  Directive,
  ElementRef,
  inject,
  Injector,
  input,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { ControlValueAccessor } from '@angular/forms';
import { FormControl, NgControl } from '@angular/forms';
import { TranslateService } from '@ngx-translate/core';
import { BX_BXS_PLATFORM, BxsPlatform } from '../bxs-platform';

let created = 0;

/** Carries a value between a control of the kit and the form binding on its element. */
@Directive({
  host: {
    '[class.web]': "look() === 'web'",
    '[class.mobile]': "look() === 'mobile'",
    '[class.invalid]': 'invalid()',
    '[attr.aria-label]': 'null',
    '(focusout)': 'checkOnLeave($event)',
    '(wanted)': 'invalid.set(true)',
  },
})
export abstract class BxsControlValueAccessor<Value> implements ControlValueAccessor, AfterViewInit {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  private readonly destroyed = inject(DestroyRef);
  private readonly translate = inject(TranslateService, { optional: true });
  private readonly defaultPlatform = inject(BX_BXS_PLATFORM, { optional: true });
  private readonly requiredByValidator = signal(false);

  readonly platform = input<BxsPlatform>();
  readonly required = input(false, { transform: booleanAttribute });
  /** The name for screen readers of a control without a visible label. */
  readonly ariaLabel = input<string>(undefined, { alias: 'aria-label' });

  readonly value: WritableSignal<Value | null> = signal(null);
  readonly look = computed(() => this.platform() ?? this.defaultPlatform ?? BxsPlatform.Mobile);
  readonly isRequired = computed(() => this.required() || this.requiredByValidator());
  /** An error shows when the user has left the control or the screen asks for it, and goes once it is mended. */
  readonly invalid = signal(false);
  readonly isWrong: Signal<boolean> = this.invalid;
  /** Joins the native field with its label. */
  readonly fieldId = `bxs-field-${++created}`;

  protected onChange: (value: Value | null) => void = () => {};
  protected onTouched: (value: Value | null) => void = () => {};

  get formBinding(): NgControl | null {
    return this.injector.get(NgControl, null, { self: true, optional: true });
  }

  ngAfterViewInit(): void {
    const control = this.formBinding?.control;
    // What the screen says may change, and the form binding has a validator of its own for it.
    if (control?.validator && !this.required()) {
      const errors = control.validator(new FormControl(null));
      this.requiredByValidator.set(!!errors && ('required' in errors || 'requiredTrue' in errors));
    }
    this.host.style.cssText = `--required-text: "${this.getRequiredText(this.look())}"`;
    control?.events.pipe(takeUntilDestroyed(this.destroyed)).subscribe(() => {
      if (!control.invalid) this.invalid.set(false);
      else if (control.touched && !this.host.contains(document.activeElement)) this.invalid.set(true);
    });
  }

  writeValue(value: Value | null): void {
    this.value.set(value);
  }

  registerOnChange(onChange: (value: Value | null) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouched: () => void): void {
    this.onTouched = onTouched;
  }

  getRequiredText(platform: BxsPlatform): string {
    if (platform === BxsPlatform.Mobile) return '*';
    const text: string = this.translate?.instant('forms.required') ?? '';
    return text === 'forms.required' ? '*' : text || '*';
  }

  protected checkOnLeave({ relatedTarget }: FocusEvent): void {
    if (!this.host.contains(relatedTarget as Node | null)) this.invalid.set(!!this.formBinding?.invalid);
  }
}
