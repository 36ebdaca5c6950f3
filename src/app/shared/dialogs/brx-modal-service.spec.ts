import { Component, input, type Injector, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EMPTY } from 'rxjs';
import { ModalController } from '#core/feedback/overlay-controllers';
import { BrxRouter } from '#core/navigation/brx-router';
import { BrxModalService } from './brx-modal-service';
import { ModalParams } from './modal-params';

@Component({ template: '' })
class Screen {
  readonly size = input(0);
}

describe('opening', () => {
  const create = vi.fn();

  beforeEach(() => {
    create.mockReset().mockResolvedValue({ present: vi.fn(), onDidDismiss: async () => ({ data: 7, role: 'save' }) });
    TestBed.configureTestingModule({
      providers: [
        { provide: ModalController, useValue: { create } },
        { provide: BrxRouter, useValue: { events$: EMPTY, top: signal(0) } },
      ],
    });
  });

  it('gives the modal its input and the opener the result', async () => {
    const result = await TestBed.inject(BrxModalService).openModal(Screen, { size: 3, job: 12 });
    expect(result).toBe(7);
    const [{ injector, componentProps }] = create.mock.lastCall as [{ injector: Injector; componentProps: object }];
    expect(injector.get(ModalParams).data).toEqual({ size: 3, job: 12 });
    expect(componentProps).toEqual({ size: 3 });
  });

  it.each([
    ['openModal', undefined, { backdropDismiss: false }],
    ['openModal', { backdropDismiss: true }, { backdropDismiss: true }],
    ['modal', undefined, {}],
    ['openBottomModal', undefined, { backdropDismiss: false, cssClass: 'bottom-modal' }],
    [
      'openBottomModal',
      { cssClass: 'variable-modal' },
      { backdropDismiss: false, cssClass: 'variable-modal bottom-modal' },
    ],
  ] as const)('%s with %o', async (operation, options, expected) => {
    await TestBed.inject(BrxModalService)[operation](Screen, {}, options);
    const { component: _, componentProps: __, injector: ___, ...rest } = create.mock.lastCall![0];
    expect(rest).toEqual(expected);
  });
});

describe('closing all', () => {
  const open = (markup = '') => {
    const modal = Object.assign(document.createElement('ion-modal'), { innerHTML: markup, dismiss: vi.fn() });
    document.body.append(modal);
    return modal;
  };
  const outcome = (modal: ReturnType<typeof open>) => ({
    shown: modal.style.display !== 'none',
    closedWith: modal.dismiss.mock.lastCall,
  });

  beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue());
  afterEach(() => document.body.replaceChildren());

  it.each([
    { holder: undefined, outcomes: [[false, ['done']], [false, []], [true, []]] }, // prettier-ignore
    { holder: 0, outcomes: [[false, ['done']], [false, []], [true, []]] }, // prettier-ignore
    { holder: 1, outcomes: [[false, ['done']], [false, undefined], [true, undefined]] }, // prettier-ignore
    { holder: 2, outcomes: [[false, ['done']], [false, []], [true, undefined]] }, // prettier-ignore
  ])('ends at the marked modal, which is number $holder', ({ holder, outcomes }) => {
    const modals = [0, 1, 2].map((place) => open(place === holder ? '<brx-flow-modal></brx-flow-modal>' : ''));
    BrxModalService.dismissAllModals('done', '<brx-flow-modal');
    expect(modals.map(outcome)).toEqual(outcomes.map(([shown, closedWith]) => ({ shown, closedWith })));
  });

  it('does nothing when none is open', () => {
    BrxModalService.dismissAllModals('done');
    expect(console.log).not.toHaveBeenCalled();
  });
});
