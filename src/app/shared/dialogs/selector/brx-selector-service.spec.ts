import { TestBed } from '@angular/core/testing';
import { lastValueFrom, of, toArray } from 'rxjs';
import { BrxModalService } from '../brx-modal-service';
import { BrxSelectorService } from './brx-selector-service';
import type { SelectorOptions } from './selector-types';

const list = [{ name: 'One' }, { name: 'Two' }];
const footer = { title: '', descr: '', buttonText: '' };
const modalOutcome = vi.fn();

beforeEach(() =>
  TestBed.configureTestingModule({ providers: [{ provide: BrxModalService, useValue: { modalOutcome } }] }),
);

it('gives no choice when the person taps beside the list', async () => {
  modalOutcome.mockResolvedValue({ role: 'backdrop' });
  expect(await TestBed.inject(BrxSelectorService).open('', list)).toEqual({ choice: undefined, role: 'backdrop' });
});

it.each([
  ['an item', { data: { choice: list[1] } }, {}, [list[1]]],
  ['nothing', { data: {} }, {}, []],
  ['an item beside a footer', { data: { choice: list[1] } }, { footer }, [{ type: 'ITEM_SELECTION', data: list[1] }]],
  ['the footer', { data: {}, role: 'footer' }, { footer }, [{ type: 'FOOTER_ACTION' }]],
] as const)('as a stream: %s', async (_, outcome, selectorOptions: SelectorOptions, expected) => {
  modalOutcome.mockResolvedValue(outcome);
  const results = TestBed.inject(BrxSelectorService).getBrxSelectorObservable({ title: '', list, selectorOptions });
  expect(await lastValueFrom(results.pipe(toArray()))).toEqual(expected);
});

it.each([
  [list[0], [list[0]]],
  [list, list],
])('in a stream of lists: always a list', async (choice, expected) => {
  modalOutcome.mockResolvedValue({ data: { choice } });
  const choose = TestBed.inject(BrxSelectorService).brxSelectorToObservable({ title: '' });
  expect(await lastValueFrom(of(list, []).pipe(choose))).toEqual(expected);
});
