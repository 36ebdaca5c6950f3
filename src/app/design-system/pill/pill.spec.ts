import { inputBinding, outputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Pill } from './pill';

async function draw(inputs: Record<string, unknown>, remove = () => {}) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const bindings = Object.entries(inputs).map(([name, value]) => inputBinding(name, () => value));
  const fixture = TestBed.createComponent(Pill, { bindings: [...bindings, outputBinding('remove', remove)] });
  await fixture.whenStable();
  return fixture.nativeElement as HTMLElement;
}

describe('Pill', () => {
  it.each([
    { badge: 0, shown: undefined },
    { badge: '', shown: undefined },
    { badge: 3, shown: '3' },
  ])('shows the badge $badge as $shown', async ({ badge, shown }) => {
    expect((await draw({ badge })).querySelector('.badge')?.textContent).toBe(shown);
  });

  it('keeps its resting colours while it can’t be chosen', async () => {
    expect((await draw({ disabled: true, selectable: false })).classList).not.toContain('disabled');
  });

  it('tells a tap on its cross apart from one on itself', async () => {
    const remove = vi.fn();
    const pill = await draw({ removable: true }, remove);
    const press = vi.fn();
    pill.addEventListener('click', press);
    pill.querySelector('button')!.click();
    expect(remove).toHaveBeenCalledTimes(1);
    expect(press).not.toHaveBeenCalled();
  });
});
