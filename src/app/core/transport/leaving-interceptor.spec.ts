import { HttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { setUpRequestRoads } from './request-roads.testing';

describe('a request that ends while the page is left', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it.each([
    ['a connection that breaks is told once it is clear that somebody stays', 0, 0],
    ['a refusal is told at once', 400, 1],
  ])('%s', (_, status, toldAtOnce) => {
    const { backend } = setUpRequestRoads();
    const told = vi.fn();
    const send = () => {
      TestBed.inject(HttpClient).get('jobs').subscribe({ error: told });
      return backend.expectOne('jobs');
    };
    const open = send();
    dispatchEvent(new Event('beforeunload'));
    open.flush(null, { status, statusText: 'ended' });
    expect(told).toHaveBeenCalledTimes(toldAtOnce);
    vi.advanceTimersByTime(5000);
    expect(told).toHaveBeenCalledTimes(1);
    send().flush(null, { status, statusText: 'ended' });
    expect(told, 'later ones are told at once').toHaveBeenCalledTimes(2);
  });
});
