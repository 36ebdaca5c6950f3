import { TestBed } from '@angular/core/testing';
import { AppEvent } from '../common/app/app-event';
import { EventService } from '../events/event-service';
import { LoadingController } from '../feedback/overlay-controllers';
import { Presses } from '../feedback/presses';
import { AppTranslateService } from '../texts/app-translate-service';
import { LoadingOverlay } from './loading-overlay';

describe('LoadingOverlay', () => {
  const seen: string[] = [];
  let events: EventService;

  beforeEach(() => {
    vi.useFakeTimers({ now: 0 });
    seen.length = 0;
    const note = (what: string) => async () => void seen.push(`${what} ${Date.now()}`);
    TestBed.configureTestingModule({
      providers: [
        { provide: AppTranslateService, useValue: { translate: () => '' } },
        {
          provide: LoadingController,
          useValue: { create: async () => ({ present: note('shown'), dismiss: note('gone') }) },
        },
      ],
    });
    events = TestBed.inject(EventService);
    TestBed.inject(LoadingOverlay).start();
  });
  afterEach(() => vi.useRealTimers());

  /** Requests as [start, end] in milliseconds. */
  async function run(...requests: [number, number][]): Promise<string[]> {
    for (const [start, end] of requests) {
      setTimeout(() => events.publish(AppEvent.loadingShow), start);
      setTimeout(() => events.publish(AppEvent.loadingHide), end);
    }
    await vi.advanceTimersByTimeAsync(10_000);
    return seen;
  }

  it('stays away for quick requests', async () => expect(await run([0, 400], [500, 900])).toEqual([]));
  it('shows overlapping requests as one', async () =>
    expect(await run([0, 400], [300, 700])).toEqual(['shown 500', 'gone 800']));
  it('stays when the next request follows at once', async () =>
    expect(await run([0, 1000], [1050, 1500])).toEqual(['shown 500', 'gone 1600']));
  it('gives way to a question that the request waits for', async () => {
    setTimeout(() => {
      const question = document.body.appendChild(document.createElement('ion-alert'));
      question.dispatchEvent(new Event('willPresent', { bubbles: true }));
      question.remove();
    }, 700);
    expect(await run([0, 3000])).toEqual(['shown 500', 'gone 700']);
  });
  it('leaves once people may go on, though a button still waits for something else', async () => {
    const page = document.body.appendChild(document.createElement('div'));
    page.innerHTML = '<div class="ion-page"><button aria-busy="true"></button></div>';
    const sent = new Promise<void>((resolve) => setTimeout(resolve, 1000));
    void TestBed.inject(Presses).holdUntil(sent);
    expect(await run([0, 3000])).toEqual(['shown 500', 'gone 1100']);
    page.remove();
  });
});
