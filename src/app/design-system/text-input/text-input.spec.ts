import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { provideTranslateService } from '@ngx-translate/core';
import { Textarea } from '../textarea/textarea';
import { TextInput } from './text-input';

@Component({
  imports: [ReactiveFormsModule, Textarea, TextInput],
  template: `
    <bxs-text-input
      isDynamic
      [iconLeft]="icon()"
      [charLimit]="limit()"
      [formControl]="search"
      (valueChange)="said.push($event)"
    />
    <bxs-textarea [charLimit]="20" [isDanger]="true" [formControl]="remark" />
  `,
})
class Screen {
  readonly icon = signal<string | undefined>(undefined);
  readonly limit = signal(0);
  readonly search = new FormControl('');
  readonly remark = new FormControl('', Validators.required);
  readonly said: (string | null)[] = [];
}

describe('Text fields', () => {
  async function show({ icon }: { icon?: string } = { icon: 'fa-regular fa-magnifying-glass' }) {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const fixture = TestBed.createComponent(Screen);
    fixture.componentInstance.icon.set(icon);
    await fixture.whenStable();
    const element = fixture.nativeElement as HTMLElement;
    return {
      screen: fixture.componentInstance,
      element,
      find: <Found extends HTMLElement = HTMLElement>(selector: string) => element.querySelector<Found>(selector),
      async act(field: HTMLInputElement | HTMLTextAreaElement, event: string, text = field.value) {
        field.value = text;
        field.dispatchEvent(event.startsWith('focus') ? new FocusEvent(event, { bubbles: true }) : new Event(event));
        await fixture.whenStable();
      },
      stable: () => fixture.whenStable(),
    };
  }

  it('opens a search field on use and closes it when only spaces are left', async () => {
    const { find, act, screen } = await show();
    const host = find('bxs-text-input')!;
    const field = find<HTMLInputElement>('input')!;
    expect(host.classList).not.toContain('open');
    await act(field, 'focus');
    await act(field, 'input', 'Ann');
    expect(host.classList).toContain('open');

    find('button')!.click();
    expect(screen.search.value).toBe('');
    expect(screen.said).toEqual(['Ann']);

    await act(field, 'input', '  ');
    await act(field, 'blur');
    expect(host.classList).not.toContain('open');
  });

  it('keeps a search field without a glyph closed', async () => {
    const { find, act } = await show({ icon: undefined });
    await act(find<HTMLInputElement>('input')!, 'focus');
    expect(find('bxs-text-input')!.classList).not.toContain('open');
  });

  it('has a limit and a counter only for a limit above 0', async () => {
    const { find, screen, stable } = await show();
    expect(find('input')!.hasAttribute('maxlength')).toBe(false);
    expect(find('bxs-text-input bxs-character-counter')).toBeNull();
    screen.limit.set(5);
    await stable();
    expect(find('input')!.getAttribute('maxlength')).toBe('5');
    expect(find('bxs-text-input bxs-character-counter')!.textContent).toContain('0/5');
  });

  it('knows after a visit whether a textarea is wrong, and never calls it touched while typing', async () => {
    const { find, act, screen } = await show();
    const field = find<HTMLTextAreaElement>('textarea')!;
    await act(field, 'input', 'Too late');
    expect(field.getAttribute('aria-invalid')).toBe('true');
    expect(screen.remark.touched).toBe(false);
    await act(field, 'blur');
    expect(field.getAttribute('aria-invalid')).toBeNull();
    await act(field, 'input', '');
    await act(field, 'focusout');
    expect(field.getAttribute('aria-invalid')).toBe('true');
  });
});
