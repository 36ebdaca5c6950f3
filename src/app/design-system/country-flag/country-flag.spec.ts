/*
 * Checks which flag is drawn for a code, a source and a device, and what follows when a picture
 * fails to load. The helper fakes the browser's user agent, gives the pictures a fixed base
 * address and returns a reader that yields the picture's address or, without a picture, the text.
 * An empty string thus means that nothing is drawn.
 */
import { inputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CountryFlag } from './country-flag';
import type { CountryFlagSource } from './country-flag';
import { FLAG_PICTURES } from './image-country-flag-pipe';

async function draw(code: string | null, source: CountryFlagSource, userAgent = '') {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  TestBed.configureTestingModule({ providers: [{ provide: FLAG_PICTURES, useValue: 'https://flags.example/' }] });
  const country = signal(code);
  const fixture = TestBed.createComponent(CountryFlag, {
    bindings: [inputBinding('code', country), inputBinding('source', () => source)],
  });
  const element = fixture.nativeElement as HTMLElement;
  const shown = async () => {
    await fixture.whenStable();
    return element.querySelector('img')?.getAttribute('src') ?? element.textContent.trim();
  };
  return { country, element, shown };
}

/**
 * The file name is in lower case although the rows ask for 'BE'.
 */
const picture = 'https://flags.example/16x12/be.png';

describe('CountryFlag', () => {
  afterEach(() => vi.restoreAllMocks());

  it.each([
    { code: 'be', source: 'emoji', shown: '🇧🇪' },
    { code: 'BE', source: 'emoji', shown: '🇧🇪' },
    { code: 'BE', source: 'image', shown: picture },
    { code: 'BE', source: 'auto', userAgent: 'Mozilla/5.0 (Windows NT 10.0; Win64)', shown: picture },
    { code: 'BE', source: 'auto', userAgent: 'Mozilla/5.0 (Linux; Android 16)', shown: '🇧🇪' },
    { code: 'AN', source: 'image', shown: '' },
    { code: '', source: 'emoji', shown: '' },
    { code: null, source: 'image', shown: '' },
  ] as const)('draws $code by $source as "$shown"', async ({ code, source, shown, ...device }) => {
    // The rows with a fixed source name no user agent and get an empty one.
    const flag = await draw(code, source, 'userAgent' in device ? device.userAgent : '');
    expect(await flag.shown()).toBe(shown);
  });

  it('removes a picture that fails and tries again with another country', async () => {
    const { country, element, shown } = await draw('BE', 'image');
    await shown();
    // The error is sent by hand, without waiting for a real loading failure.
    element.querySelector('img')!.dispatchEvent(new Event('error'));
    expect(await shown()).toBe('');
    country.set('NL');
    expect(await shown()).toContain('nl.png');
  });
});
