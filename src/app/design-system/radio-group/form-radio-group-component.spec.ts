import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import type { RadioGroupConfig } from './form-radio-group-component';
import { FormRadioGroupComponent } from './form-radio-group-component';

@Component({
  imports: [FormRadioGroupComponent, ReactiveFormsModule],
  template: `
    <tbx-form-radio-group [config]="config()" (checkedChange)="said.push($event)" />
    <tbx-form-radio-group [config]="bound" [formControl]="reason" />
  `,
})
class Screen {
  readonly config = signal<RadioGroupConfig<string>>({
    value: 'noShow',
    options: [
      { value: 'consent', label: ' Consent' },
      { value: 'noShow', label: ' No-show' },
    ],
  });
  readonly bound: RadioGroupConfig<string> = { name: 'bound', options: [{ value: 'other', label: ' Other' }] };
  readonly reason = new FormControl<string | null>(null);
  readonly said: (string | null)[] = [];
}

describe('FormRadioGroupComponent', () => {
  it('reports its value at the start and each choice', async () => {
    const fixture = TestBed.createComponent(Screen);
    await fixture.whenStable();
    const { said, config } = fixture.componentInstance;
    const find = (id: string) => (fixture.nativeElement as HTMLElement).querySelector<HTMLInputElement>(`#${id}`)!;
    expect(find('tbx-radio_noShow').checked).toBe(true);
    find('tbx-radio_consent').click();
    expect(said).toEqual(['noShow', 'consent']);

    config.update((before) => ({ ...before, disabled: true }));
    await fixture.whenStable();
    expect(find('tbx-radio_consent').disabled).toBe(true);
  });

  it('echoes what the form writes', async () => {
    const fixture = TestBed.createComponent(Screen);
    await fixture.whenStable();
    const { reason, bound } = fixture.componentInstance;
    reason.setValue('other');
    expect(reason.touched).toBe(true);
    expect(bound.value).toBe('other');
  });

  it('stops without a configuration', () => {
    const fixture = TestBed.createComponent(FormRadioGroupComponent);
    expect(() => fixture.detectChanges()).toThrow('FormRadioGroupComponent has an invalid config');
  });
});
