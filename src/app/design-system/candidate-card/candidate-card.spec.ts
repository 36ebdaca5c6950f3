/*
 * Draws the card from whole records and checks what lands in the DOM. One helper lays a test's few
 * fields over the defaults; the other keeps the record in a signal, so that a test can swap it
 * after the first rendering. Where the card changes the record it was given, the test holds on to
 * that object and looks at it again.
 */
import { inputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { CandidateCard } from './candidate-card';
import { defaultCandidateCardConfig } from './candidate-card-config';
import type { CandidateCardConfig } from './candidate-card-config';

const person = (fields: Partial<CandidateCardConfig>): CandidateCardConfig => ({
  ...defaultCandidateCardConfig,
  avatarUrl: '',
  avatarType: 'none',
  cardTitle: 'Emma Peeters',
  componentSize: 'medium',
  ...fields,
});

async function draw(first: CandidateCardConfig) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const config = signal(first);
  const fixture = TestBed.createComponent(CandidateCard, { bindings: [inputBinding('config', config)] });
  await fixture.whenStable();
  return { fixture, config, element: fixture.nativeElement as HTMLElement };
}

describe('CandidateCard', () => {
  it.each([
    { text: 'abcdefgh', longest: 5, shown: 'abcde...' },
    { text: 'abcde', longest: 5, shown: 'abcde' },
    { text: 'ab   cdef', longest: 4, shown: 'ab...' },
    { text: 'ab ', longest: 5, shown: 'ab' },
    { text: 'abcdefgh', longest: 0, shown: 'abcdefgh' },
  ])('cuts "$text" after $longest to "$shown" and writes it back', async ({ text, longest, shown }) => {
    // Held in a variable because the card replaces cardSubtitles on this very object. A limit of 0
    // means no cutting, which the last row covers.
    const config = person({ cardSubtitles: [[text]], cardSubtitlesMaxLength: longest });
    const { element } = await draw(config);
    expect(element.querySelector('.subtitle')?.textContent.trim()).toBe(shown);
    expect(config.cardSubtitles).toEqual([[shown]]);
  });

  it('shows a later record as it is, with the first avatar size', async () => {
    const { element, config, fixture } = await draw(person({ componentSize: 'small' }));
    // The limit of 3 would give 'abc...', but cutting and choosing the avatar size happen once, on
    // initialisation, so the second record keeps its eight characters and the avatar stays at 32.
    config.set(person({ componentSize: 'large', cardSubtitles: [['abcdefgh']], cardSubtitlesMaxLength: 3 }));
    await fixture.whenStable();
    expect(element.querySelector('.subtitle')?.textContent.trim()).toBe('abcdefgh');
    expect(element.querySelector('bxs-avatar')?.className).toBe('size32');
  });

  it('warns on the statutes under which the person can’t work yet', async () => {
    // Interim has no Ready flag set, so its own colour gives way to yellow with a triangle;
    // freelance is ready and keeps its pink.
    const { element } = await draw(person({ isInterim: true, isFreelance: true, isFreelanceReady: true }));
    const pills = Array.from(element.querySelectorAll('bxs-pill'), (pill) => ({
      color: pill.classList[0],
      warns: !!pill.querySelector('.fa-triangle-exclamation'),
    }));
    expect(pills).toEqual([
      { color: 'light-goldenrod-yellow', warns: true },
      { color: 'mimi-pink', warns: false },
    ]);
  });

  it('counts down only when it knows the whole window', async () => {
    const end = new Date(Date.now() + 60_000);
    const without = await draw(person({ showCountdown: true, countdownExpireDate: end }));
    expect(without.element.querySelector('bxs-circle-countdown')).toBeNull();
    without.config.set(person({ showCountdown: true, countdownExpireDate: end, countdownStartDate: new Date() }));
    await without.fixture.whenStable();
    expect(without.element.querySelector('bxs-circle-countdown')).not.toBeNull();
  });

  it('runs its action once, by a tap anywhere or by its button', async () => {
    const open = vi.fn();
    const { element } = await draw(person({ cardClickFunction: open }));
    element.querySelector<HTMLElement>('.picture')!.click();
    // The button lies inside the card, so its click bubbles up to the host. Two clicks must give
    // two calls; a second handler on the button itself would make it three.
    element.querySelector('button')!.click();
    expect(open).toHaveBeenCalledTimes(2);
  });
});
