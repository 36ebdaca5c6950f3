import { TestBed } from '@angular/core/testing';
import { Platform } from '@ionic/angular/platform';
import { Presses } from './presses';

const frame = 16;

describe('Presses', () => {
  let pressed: string[];
  let shown: HTMLElement;

  /** Puts another button under the finger. */
  function show(name: string): void {
    const button = document.createElement('button');
    button.addEventListener('click', () => pressed.push(name));
    document.body.replaceChildren(button);
    shown = button;
  }

  /** A busy phone hands a tap over later than it was made. */
  function tap(late = 0): void {
    const event = new MouseEvent('click', { bubbles: true, cancelable: true });
    Object.defineProperty(event, 'timeStamp', { value: performance.now() - late });
    shown.dispatchEvent(new Event('pointerdown', { bubbles: true }));
    shown.dispatchEvent(event);
  }

  // It listens to the whole page, so there is one for all.
  beforeAll(() => {
    vi.useFakeTimers({ toFake: ['performance', 'requestAnimationFrame'] });
    document.elementFromPoint = () => shown;
    TestBed.configureTestingModule({ providers: [{ provide: Platform, useValue: {} }] });
    TestBed.inject(Presses).start();
  });
  beforeEach(() => {
    vi.advanceTimersByTime(20_000);
    pressed = [];
    show('next');
    tap();
  });
  afterAll(() => {
    vi.useRealTimers();
    document.body.replaceChildren();
  });

  it.each([
    ['soon after the first', 250, 100, 0, false],
    ['while a slow phone draws', 1500, 0, 600, false],
    ['just when a late answer brings something', 3000, 2 * frame, 0, false],
    ['once it can be seen', 3000, 300, 0, true],
  ])('a second tap %s', (_, cameUp, seen, late, counts) => {
    vi.advanceTimersByTime(cameUp);
    show('pay');
    vi.advanceTimersByTime(seen);
    tap(late);
    expect(pressed).toEqual(counts ? ['next', 'pay'] : ['next']);
  });

  it('lets people press the same again', () => {
    vi.advanceTimersByTime(100);
    tap();
    expect(pressed).toEqual(['next', 'next']);
  });
});
