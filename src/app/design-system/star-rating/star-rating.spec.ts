import { inputBinding, outputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { StarRating } from './star-rating';

/** Full, half and empty stars as "*", "+" and "-". */
function draw(inputs: Partial<Record<'rating' | 'nrOfStars' | 'readonly', unknown>>) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const rating = signal(inputs.rating);
  const given: number[] = [];
  const fixture = TestBed.createComponent(StarRating, {
    bindings: [
      inputBinding('rating', rating),
      inputBinding('nrOfStars', () => inputs.nrOfStars ?? 5),
      inputBinding('readonly', () => inputs.readonly ?? true),
      outputBinding<number>('ratingChanged', (score) => given.push(score)),
    ],
  });
  const element = fixture.nativeElement as HTMLElement;
  const stars = async () => {
    await fixture.whenStable();
    return Array.from(element.querySelectorAll('bxs-icon'), (icon) =>
      icon.classList.contains('fa-star-half') ? '+' : icon.classList.contains('fa-solid') ? '*' : '-',
    ).join('');
  };
  return { element, rating, given, stars };
}

describe('StarRating', () => {
  it.each([
    { rating: 3.5, stars: '***+-' },
    { rating: 4, stars: '****-' },
    { rating: '4', stars: '****-' },
    { rating: 3.5, readonly: false, stars: '***--' },
    { rating: null, stars: '-----' },
    { rating: 1, nrOfStars: '12', stars: '*---------' },
    { rating: 1, nrOfStars: 0, stars: '' },
  ])('shows $rating of $nrOfStars (read-only: $readonly) as $stars', async ({ stars, ...inputs }) => {
    expect(await draw(inputs).stars()).toBe(stars);
  });

  it('counts full stars in a score that arrives later', async () => {
    const late = draw({ rating: null });
    await late.stars();
    late.rating.set(3.5);
    expect(await late.stars()).toBe('***--');
  });

  it('drops the half star when another score follows', async () => {
    const average = draw({ rating: 3.5 });
    await average.stars();
    average.rating.set(5);
    expect(await average.stars()).toBe('*****');
  });

  it('gives the score of the tapped star', async () => {
    const { element, given, stars } = draw({ rating: 4, readonly: false });
    await stars();
    element.querySelectorAll('button')[1].click();
    expect(await stars()).toBe('**---');
    expect(given).toEqual([2]);
  });
});
