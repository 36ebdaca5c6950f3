import { TestBed } from '@angular/core/testing';
import { Platform } from '@ionic/angular/platform';
import { Presses } from './presses';

describe('Presses', () => {
  let pressed: string[];

  /** Puts another button under the finger. */
  function show(name: string): void {
    const button = document.createElement('button');
    button.addEventListener('click', () => pressed.push(name));
    document.body.replaceChildren(button);
  }

  function tap(): void {
    const button = document.querySelector('button')!;
    button.dispatchEvent(new Event('pointerdown', { bubbles: true }));
    button.click();
  }

  let draw: () => void;

  // It listens to the whole page, so there is one for all.
  beforeAll(() => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    vi.stubGlobal('requestAnimationFrame', (next: () => void) => (draw = next));
    TestBed.configureTestingModule({ providers: [{ provide: Platform, useValue: {} }] });
    TestBed.inject(Presses).start();
  });
  beforeEach(() => {
    pressed = [];
    show('next');
    tap();
    show('pay');
  });
  afterEach(() => letSee());
  afterAll(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    document.body.replaceChildren();
  });

  async function letSee(milliseconds = 1000): Promise<void> {
    for (let frame = 0; frame < 2; frame++) {
      draw();
      await Promise.resolve();
    }
    await vi.advanceTimersByTimeAsync(milliseconds);
  }

  it('swallows the second half of a double tap until people have seen what the first did', async () => {
    // A slow phone still draws.
    await vi.advanceTimersByTimeAsync(2000);
    tap();
    await letSee(200);
    tap();
    expect(pressed).toEqual(['next']);
    await letSee();
    tap();
    expect(pressed).toEqual(['next', 'pay']);
  });

  it('lets people press the same again', () => {
    show('more');
    pressed = [];
    const button = document.querySelector('button')!;
    button.click();
    button.click();
    expect(pressed).toEqual(['more', 'more']);
  });
});
