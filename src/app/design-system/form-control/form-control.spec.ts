/*
 * Tests the base classes of form controls through two small probes bound to the same form control.
 * One probe publishes values, the other lists the errors that follow. The helper show creates the
 * screen with given validators, and the tests then act on the probe, its DOM or the form control
 * and compare the others. Covered are the required mark, the disabled state and the moments when
 * errors appear and go.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { ValidatorFn } from '@angular/forms';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { BxsPlatform } from '../bxs-platform';
import { BxsValueElement } from './bxs-value-element';
import { TBX_FORM_ERROR_TRANSLATIONS } from './form-error-translations';
import { TbxFormElement } from './tbx-form-element';
import { valueReceiver } from './value-receiver';

@Component({ selector: 'bxs-probe', template: '<input />', providers: [valueReceiver(() => Probe)] })
class Probe extends BxsValueElement<string> {}

/**
 * Its accessor methods do nothing, because the tests read just its errors and never its value.
 */
@Component({
  selector: 'tbx-probe',
  template: `@for (error of errors(); track error) {
    {{ error }}
  }`,
  providers: [valueReceiver(() => TbxProbe)],
})
class TbxProbe extends TbxFormElement {
  writeValue(): void {}
  registerOnChange(): void {}
  registerOnTouched(): void {}
}

@Component({
  imports: [Probe, TbxProbe, ReactiveFormsModule],
  template: `
    <bxs-probe
      [formControl]="control"
      [required]="required()"
      [platform]="platform()"
      (valueChange)="said.push($event)"
    />
    <tbx-probe [formControl]="control" />
  `,
})
class Screen {
  /**
   * Static because the form control takes its validators while the screen is being created, before
   * a test can reach the instance.
   */
  static validators: ValidatorFn[] = [];
  readonly control = new FormControl('', Screen.validators);
  readonly required = signal(false);
  readonly platform = signal<BxsPlatform | undefined>(undefined);
  readonly said: (string | null)[] = [];
}

async function show(validators: ValidatorFn[], setUp: (screen: Screen) => void = () => {}) {
  Screen.validators = validators;
  const fixture = TestBed.createComponent(Screen);
  // Runs before the first render, so the probe already has these inputs when ngAfterViewInit reads
  // them.
  setUp(fixture.componentInstance);
  await fixture.whenStable();
  const probe = fixture.debugElement.children[0];
  return {
    fixture,
    screen: fixture.componentInstance,
    probe: probe.componentInstance as Probe,
    host: probe.nativeElement as HTMLElement,
    errors: () => (fixture.debugElement.children[1].nativeElement as HTMLElement).textContent.trim(),
  };
}

describe('Form controls', () => {
  beforeEach(() => {
    // Knows one key and gives an empty text for others, which makes the list fall back to the key.
    const translations = { translate: (key: string) => (key === 'required' ? 'Fill this in' : '') };
    TestBed.configureTestingModule({
      providers: [provideTranslateService(), { provide: TBX_FORM_ERROR_TRANSLATIONS, useValue: translations }],
    });
  });

  // The base class runs the validator on an empty control and looks for a required error. A
  // pattern accepts an empty value, so it gives no mark.
  it.each([
    { rule: 'required', validators: [Validators.required], bound: false, marked: true },
    { rule: 'requiredTrue', validators: [Validators.requiredTrue], bound: false, marked: true },
    { rule: 'a pattern', validators: [Validators.pattern(/a/)], bound: false, marked: false },
    { rule: 'nothing', validators: [], bound: true, marked: true },
  ])('takes the required mark from its validator: $rule', async ({ validators, bound, marked }) => {
    const { probe } = await show(validators, (screen) => screen.required.set(bound));
    expect(probe.isRequired()).toBe(marked);
  });

  it('follows the screen when a field becomes required, or no longer is', async () => {
    const { fixture, probe, screen } = await show([]);
    // Ends with false, since a mark set by the screen has to go with it.
    for (const required of [true, false]) {
      screen.required.set(required);
      await fixture.whenStable();
      expect(probe.isRequired()).toBe(required);
    }
  });

  // The word appears in the web look alone, and an empty translation gives the star.
  it.each([
    { platform: undefined, text: 'verplicht', mark: '*' },
    { platform: BxsPlatform.Web, text: 'verplicht', mark: 'verplicht' },
    { platform: BxsPlatform.Web, text: '', mark: '*' },
  ])('marks a required field on $platform with "$mark"', async ({ platform, text, mark }) => {
    // Has to come before show: the text is read once, when the view is built, and doesn't follow
    // later translations.
    TestBed.inject(TranslateService).setTranslation('nl', { 'forms.required': text });
    TestBed.inject(TranslateService).use('nl');
    const { host } = await show([], (screen) => screen.platform.set(platform));
    // The quotes belong to the value, as CSS needs a string here.
    expect(host.style.getPropertyValue('--required-text')).toBe(`"${mark}"`);
  });

  it('publishes nothing while disabled', async () => {
    const { probe, screen } = await show([]);
    probe.updateValue('first');
    // Disabling the control reaches the probe through setDisabledState. After that updateValue
    // returns before it touches the value, the form or the output.
    screen.control.disable();
    probe.updateValue('second');
    expect(screen.said).toEqual(['first']);
    expect(screen.control.value).toBe('first');
    expect(probe.value()).toBe('first');
  });

  it('shows an error once the field is left or the screen asks, until it is mended', async () => {
    const { probe, screen, host } = await show([Validators.required]);
    expect(probe.invalid()).toBe(false);
    // The listener sits on the host, so the event must bubble. It names no element that gets the
    // focus, which counts as leaving.
    host.querySelector('input')!.dispatchEvent(new FocusEvent('focusout', { bubbles: true }));
    expect(probe.invalid()).toBe(true);
    // The value makes the control valid, and the event of the form clears the error.
    probe.updateValue('text');
    expect(probe.invalid()).toBe(false);
    // The control is empty and invalid again but also untouched, so the error stays hidden.
    screen.control.reset();
    expect(probe.invalid()).toBe(false);
    // Stands for a screen that asks for errors, such as on submit. The error shows because the
    // focus is outside the probe.
    screen.control.markAsTouched();
    expect(probe.invalid()).toBe(true);
  });

  it('lists errors in words, or by their key, after the first change', async () => {
    const { fixture, probe, errors } = await show([Validators.required, Validators.minLength(3)]);
    // The empty control already breaks the required rule, but nothing has changed yet.
    expect(errors()).toBe('');
    probe.updateValue('a');
    await fixture.whenStable();
    // One letter is less than three, and the translations have no words for this key.
    expect(errors()).toBe('minlength');
    probe.updateValue('');
    await fixture.whenStable();
    // The minimum length ignores an empty value, so the required error stands alone.
    expect(errors()).toBe('Fill this in');
  });
});
