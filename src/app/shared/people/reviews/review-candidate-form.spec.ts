import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import type { CandidateReview } from '#domain/reviews/candidate-review';
import { ReviewCandidateForm } from './review-candidate-form';

describe('the review of a candidate', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it('comes once everything has stars, and again when the comment has settled', () => {
    TestBed.configureTestingModule({ providers: [provideRouter([]), provideTranslateService()] });
    const fixture = TestBed.createComponent(ReviewCandidateForm);
    const element = fixture.nativeElement as HTMLElement;
    const reviews: CandidateReview[] = [];
    fixture.componentInstance.reviewChanged.subscribe((review) => reviews.push(review));
    const settle = () => {
      fixture.detectChanges();
      vi.advanceTimersByTime(300);
    };
    settle();

    const rows = [...element.querySelectorAll('.row')];
    [5, 4, 4, 3].forEach((stars, index) => rows[index].querySelectorAll('button')[stars - 1].click());
    settle();
    expect([reviews, element.querySelector('.total')?.textContent]).toEqual([[], expect.not.stringContaining('/5')]);

    rows[4].querySelectorAll('button')[3].click();
    settle();
    const ratings = { quality: 5, punctuality: 4, customerFriendly: 4, professionalism: 3, motivation: 4 };
    expect(reviews).toEqual([{ comment: null, ratings }]);
    expect(element.querySelector('.total')?.textContent).toContain('(4/5)');

    const comment = element.querySelector('textarea')!;
    for (const text of ['On', 'On time']) {
      comment.value = text;
      comment.dispatchEvent(new Event('input'));
    }
    settle();
    expect(reviews.slice(1)).toEqual([{ comment: 'On time', ratings }]);
  });

  it('begins with words that were said before the stars', () => {
    TestBed.configureTestingModule({ providers: [provideRouter([]), provideTranslateService()] });
    const fixture = TestBed.createComponent(ReviewCandidateForm);
    fixture.componentRef.setInput('candidateReview', { comment: 'Friendly', ratings: {} });
    fixture.detectChanges();
    expect((fixture.nativeElement as HTMLElement).querySelector('textarea')?.value).toBe('Friendly');
  });
});
