import { Component, signal } from '@angular/core';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { Trouble } from '../errors/trouble';
import { dialogsOnScreen } from '../feedback/dialogs-on-screen';
import { ActiveViews, type ActiveView } from '../navigation/active-views';
import { BrxRouter } from '../navigation/brx-router';
import { RequestFailure } from '../transport/request-failure';
import { action } from './action';

@Component({ selector: 'brx-tested-action', template: '' })
class Screen {
  readonly sending = action();
}

describe('action', () => {
  const top = signal(1);
  const tell = vi.fn();
  let screen: ComponentFixture<Screen>;
  let sending: Screen['sending'];

  beforeEach(() => {
    top.set(1);
    tell.mockReset();
    TestBed.configureTestingModule({
      providers: [
        { provide: BrxRouter, useValue: { top } },
        { provide: Trouble, useValue: { tell } },
      ],
    });
    screen = TestBed.createComponent(Screen);
    sending = screen.componentInstance.sending;
  });

  it('takes no second press until the screen has left, and the next when it is back', async () => {
    const send = vi.fn(async () => ({ status: 'OK' }));
    const leave = () => top.set(0);
    const first = sending.run(send, leave);
    await sending.run(send, leave);
    await first;
    await sending.run(send, leave);
    expect([send.mock.calls.length, sending()]).toEqual([1, true]);
    top.set(1);
    expect(sending()).toBe(false);
    await sending.run(send);
    expect(send).toHaveBeenCalledTimes(2);
  });

  it('does not turn while people are still asked', async () => {
    const seen: boolean[] = [];
    await sending.run(async () => {
      dialogsOnScreen.set(1);
      seen.push(sending());
      dialogsOnScreen.set(0);
      seen.push(sending());
    });
    expect(seen).toEqual([false, true]);
  });

  it('does not lead people on who have gone elsewhere', async () => {
    const leadOn = vi.fn();
    await sending.run(async () => top.set(2), leadOn);
    top.set(1);
    await sending.run(async () => screen.nativeElement.remove(), leadOn);
    expect(leadOn).not.toHaveBeenCalled();
  });

  it('shows people who have gone back before the answer what has changed', async () => {
    const list = { visit: 2, load: vi.fn() } as unknown as ActiveView;
    ActiveViews.addView(list);
    await sending.run(async () => top.set(2));
    expect(list.load).not.toHaveBeenCalled();
    top.set(1);
    await sending.run(async () => top.set(2), vi.fn());
    expect(list.load).toHaveBeenCalledTimes(1);
    ActiveViews.removeView(list);
  });

  it('shows how things stand now before it says why something did not work', async () => {
    const order: string[] = [];
    const shown = { visit: 1, load: async () => void order.push('read') } as unknown as ActiveView;
    tell.mockImplementation(() => order.push('told'));
    ActiveViews.addView(shown);
    await sending.run(async () => ({ status: 'NOK', message: 'Too late' }));
    expect(order).toEqual(['read', 'told']);
    ActiveViews.removeView(shown);
  });

  it('has a screen that could not be read tried again once something has worked', async () => {
    const shown = { visit: 1, load: vi.fn(), failed: () => true } as unknown as ActiveView;
    ActiveViews.addView(shown);
    await sending.run(async () => ({ status: 'OK' }));
    expect(shown.load).toHaveBeenCalledTimes(1);
    ActiveViews.removeView(shown);
  });

  it('tells a refusal or a failure and is ready again', async () => {
    const leadOn = vi.fn();
    await sending.run(async () => ({ status: 'NOK', message: 'Too late' }), leadOn);
    await sending.run(() => Promise.reject(new RequestFailure('broken', '500')), leadOn);
    expect(tell.mock.calls.map(([{ message }]) => message)).toEqual(['Too late', '500']);
    expect([leadOn.mock.calls.length, sending()]).toEqual([0, false]);
  });
});
