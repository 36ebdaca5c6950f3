import type { AfterContentInit } from '@angular/core';
import { DestroyRef, Directive, inject, InjectionToken, Injector, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NgControl } from '@angular/forms';
import { startWith } from 'rxjs';

/** Turns the error keys of a form control into words; an empty text stands for none. */
export interface FormErrorTranslations {
  translate(key: string): string;
}

export const TBX_FORM_ERROR_TRANSLATIONS = new InjectionToken<FormErrorTranslations>('TBX_FORM_ERROR_TRANSLATIONS');

/** Collects the errors of the form control on its element, once the user has changed it. */
@Directive()
export abstract class TbxFormElement implements AfterContentInit {
  private readonly injector = inject(Injector);
  private readonly destroyed = inject(DestroyRef);
  protected readonly translations = inject(TBX_FORM_ERROR_TRANSLATIONS, { optional: true });

  readonly errors = signal<readonly string[]>([]);

  get formBinding(): NgControl | null {
    return this.injector.get(NgControl, null, { self: true, optional: true });
  }

  ngAfterContentInit(): void {
    const control = this.formBinding?.control;
    control?.statusChanges.pipe(startWith(control.status), takeUntilDestroyed(this.destroyed)).subscribe(() => {
      if (control.dirty)
        this.errors.set(Object.keys(control.errors ?? {}).map((key) => this.translations?.translate(key) || key));
    });
  }
}
