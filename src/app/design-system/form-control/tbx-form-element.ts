import type { AfterContentInit } from '@angular/core';
import { DestroyRef, Directive, inject, Injector, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NgControl } from '@angular/forms';
import { startWith } from 'rxjs';
import { TBX_FORM_ERROR_TRANSLATIONS } from './form-error-translations';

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
