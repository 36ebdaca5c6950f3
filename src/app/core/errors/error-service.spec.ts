import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { AppTranslateService } from '../texts/app-translate-service';
import { ClientApiError } from '../transport/refusal';
import { RequestFailure } from '../transport/request-failure';
import { ErrorService } from './error-service';

describe('ErrorService', () => {
  let service: ErrorService;

  beforeEach(() => {
    // What has no text comes back as it is.
    const translate = (key: string) => (key.includes(' ') && key !== 'Code is incorrect' ? key : `[${key}]`);
    TestBed.configureTestingModule({
      providers: [{ provide: AppTranslateService, useValue: { translate, language: () => 'en_GB' } }],
    });
    service = TestBed.inject(ErrorService);
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
  });
  afterEach(() => vi.restoreAllMocks());

  const shift = { at: '2025-3-7' };

  it.each([
    ['the first of a list', [{ message: 'tk.first' }, { message: 'tk.second' }], '[tk.first]'],
    ['a sentence as it is', { message: 'The job is full.' }, 'The job is full.'],
    ['a sentence of the server that has a text', { message: 'Code is incorrect' }, '[Code is incorrect]'],
    ['the first error of the server', { message: 'Http failure', errors: [{ message: 'val.taken' }] }, '[val.taken]'],
    ['why nothing came back', new RequestFailure('broken', '500 of GET http://host'), '[trouble.broken]'],
    ['who may not', new ClientApiError(new HttpErrorResponse({ status: 403 })), '[core.nosufficientrights.message]'],
    ['what there is no more', new ClientApiError(new HttpErrorResponse({ status: 404 })), '[trouble.gone]'],
    ['no fault of our own', new TypeError('x is not a function'), '[error.unknown]'],
    ['a number', { message: 5 }, '[error.unknown]'],
    ['nothing', undefined, '[error.unknown]'],
    ['validation', { message: 'x', validationMessages: [{ code: 'val.legal' }] }, '[val.legal]'],
    [
      'errors of shifts',
      {
        shifts: [
          { shift, message: 'tk.full' },
          { shift: { at: '2025-3-8' }, message: 'Too late now' },
        ],
      },
      'Fri 7 Mar<br/>[tk.full]<br/>Sat 8 Mar<br/>Too late now',
    ],
    [
      'reasons of candidates',
      { reasons: [{ shift: '7/3', candidate: "An <i>O'Hara</i>", messageText: 'val.hours', reason: 'val.rest' }] },
      '7/3<br/><b>An &lt;i&gt;O&#39;Hara&lt;/i&gt;</b><br/>[val.rest]<br/>',
    ],
    [
      'refused candidates',
      { candidates: [{ shift, candidate: { firstname: 'An', lastname: 'B&B' }, message: 'val.age' }, { shift }] },
      'Fri 7 Mar<br/><b>An B&amp;B</b><br/>[val.age]',
    ],
    [
      'candidates who may not work',
      { message: 'err.candidateNotEligible', data: [{ at: '2025-3-7', reason: 'val.age' }] },
      'Fri 7 Mar<br/>[val.age]',
    ],
    ['a group that lacks its parts', { message: 'tk.failed', shifts: [{}] }, '[tk.failed]'],
  ])('tells %s', (_, error, text) => expect(service.getErrorMessage(error)).toBe(text));

  it('takes the fallback of the caller, translated or not', () => {
    expect(service.getErrorMessage({}, true, 'core.nosufficientrights.message')).toBe(
      '[core.nosufficientrights.message]',
    );
    expect(service.getErrorMessage({ msg: 'tk.full' }, false)).toBe('tk.full');
  });
});
