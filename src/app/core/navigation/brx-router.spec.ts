import { Location } from '@angular/common';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { take } from 'rxjs';
import { Trouble } from '../errors/trouble';
import { BrxRouter } from './brx-router';

@Component({ template: '' })
class Page {}

describe('BrxRouter', () => {
  let router: BrxRouter;
  const stack = () => router.getNavigationStack().map(({ route }) => route);

  const start = () => {
    TestBed.resetTestingModule();
    const missing = () => Promise.reject(new Error('404'));
    const routes = [
      { path: 'missing', loadComponent: missing },
      { path: '**', component: Page },
    ];
    TestBed.configureTestingModule({
      providers: [provideRouter(routes), { provide: Trouble, useValue: { tell: vi.fn() } }],
    });
    router = TestBed.inject(BrxRouter);
  };

  beforeEach(() => {
    vi.spyOn(console, 'log').mockReturnValue();
    start();
  });
  afterEach(() => vi.restoreAllMocks());

  it('shows a known route in its old place, with its new input', async () => {
    await router.setRoot(['candidate/home']);
    await router.navigateTo(['candidate', 'details'], { state: { id: 1 } });
    await router.navigateTo(['candidate/planning']);
    await router.navigateTo(['candidate', 'details'], { state: { id: 2 } });
    expect(stack()).toEqual(['candidate/home', 'candidate/details', 'candidate/planning']);
    expect(router.getNavigationStack()[1].navigationExtras.state).toEqual({ id: 2 });
    // It is on show already, so going back leaves it.
    await router.pop();
    expect(stack()).toEqual(['candidate/home']);
  });

  it('takes a second tap for the first one, and another input for another wish', async () => {
    await router.setRoot(['candidate/home']);
    const open = (id: number) => router.navigateTo(['candidate/details'], { state: { id } });
    const opened = [open(1)];
    const first = router.top();
    opened.push(open(1));
    expect(router.top()).toBe(first);
    opened.push(open(2));
    await Promise.all(opened);
    expect(router.getNavigationStack()[1].navigationExtras.state).toEqual({ id: 2 });
  });

  it('stays where people are when they changed their mind and the second screen is missing', async () => {
    await router.setRoot(['candidate/home']);
    const home = router.top();
    await Promise.all([router.navigateTo(['candidate/planning']), router.navigateTo(['missing'])]);
    expect([stack(), router.top()]).toEqual([['candidate/home'], home]);
  });

  it('calls a screen off that is still on its way when people go back', async () => {
    await router.setRoot(['candidate/home']);
    const opening = router.navigateTo(['candidate/planning']);
    await router.pop();
    await opening;
    expect([stack(), TestBed.inject(Router).url]).toEqual([
      ['candidate/home'],
      expect.stringContaining('/candidate/home'),
    ]);
  });

  it('leads back past several steps at once, however many there were', async () => {
    await router.setRoot(['candidate/home']);
    for (const step of ['details', 'shoes', 'sheet']) await router.navigateTo([`candidate/${step}`]);
    const steps = ['candidate/shoes', 'candidate/other', 'candidate/sheet'];
    await router.popSteps(steps);
    expect(stack()).toEqual(['candidate/home', 'candidate/details']);
    await router.popSteps(steps);
    expect(stack(), 'nobody is on a step any more').toEqual(['candidate/home', 'candidate/details']);
  });

  it('opens one error screen at a time, and without a connection the one that says so', async () => {
    vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
    await router.navigateTo(['candidate/home']);
    await Promise.all([
      router.setRoot(['errors/something-went-wrong']),
      router.setRoot(['errors/something-went-wrong']),
    ]);
    expect(stack()).toEqual(['errors/no-network']);
    await router.navigateTo(['candidate/home']);
    expect(await router.navigateTo(['errors/something-went-wrong'])).toBe(true);
  });

  it('puts the home of a shell below a screen that was opened directly', async () => {
    await router.setRoot(['candidate/planning']);
    router.newRootwasTriggered(['candidate', 'home']);
    expect(stack()).toEqual(['candidate/home', 'candidate/planning']);
    await router.setRoot(['login']);
    router.newRootwasTriggered(['candidate', 'home']);
    expect(stack()).toEqual(['candidate/home']);
  });

  it('has the way back after a reload, without what only the screens before could hand over', async () => {
    await router.setRoot(['candidate/home']);
    await router.navigateTo(['candidate/planning'], { queryParams: { date: '2026-03-09' } });
    await router.navigateTo(['candidate/details'], { state: { id: 1 } });
    await router.navigateTo(['candidate/success'], { state: { price: 80 } });
    TestBed.tick();
    const reload = async (address: string) => {
      start();
      // As a shell's guard does, once.
      router.events$.pipe(take(1)).subscribe(() => router.newRootwasTriggered(['candidate', 'home']));
      await TestBed.inject(Router).navigateByUrl(address);
    };
    // The first one fails, as in Safari when somebody reloads once more before the app is there.
    start();
    await TestBed.inject(Router).navigateByUrl('/errors/no-network');
    TestBed.tick();
    await reload('/candidate/details');
    expect(stack()).toEqual(['candidate/home', 'candidate/planning', 'candidate/details']);
    expect(router.getNavigationStack()[2].navigationExtras.state).toBeUndefined();
    await router.pop();
    expect(TestBed.inject(Location).path()).toBe('/candidate/planning?date=2026-03-09');

    await reload('/candidate/planning?date=2026-03-10');
    expect(stack()).toEqual(['candidate/home', 'candidate/planning?date=2026-03-10']);
  });
});
