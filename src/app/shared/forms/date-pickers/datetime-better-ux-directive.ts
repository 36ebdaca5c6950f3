/*
 * Follows a class that Ionic's datetime sets on itself while its wheel is open. When the class
 * comes, a button is put into the picker's shadow root; when it goes, the button is removed. A tap
 * on the button only clicks the picker's own heading, so the picker stays in charge of its state.
 */
import { type AfterContentInit, Directive, ElementRef, inject, type OnDestroy } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { ClassWatcher } from './class-watcher';

/** The wheel for month and year closes only by a tap on its heading, which few people find: this adds a button. */
@Directive({ selector: '[datetime-better-ux]' })
export class DatetimeBetterUxDirective implements AfterContentInit, OnDestroy {
  private readonly picker = inject<ElementRef<HTMLIonDatetimeElement>>(ElementRef).nativeElement;
  private readonly translateService = inject(AppTranslateService);
  private watcher?: ClassWatcher;

  ngAfterContentInit(): void {
    // Without 'date' in the presentation, as in 'time', nothing is watched. One that isn't set
    // counts as 'date-time'.
    if (!(this.picker.presentation ?? 'date-time').includes('date')) return;
    this.watcher = new ClassWatcher(
      this.picker,
      'month-year-picker-open',
      () => this.addButton(),
      () => this.picker.shadowRoot?.querySelector('#btnMonthConfirm')?.remove(),
    );
  }

  ngOnDestroy(): void {
    this.watcher?.disconnect();
  }

  private addButton(): void {
    const root = this.picker.shadowRoot;
    const block = document.createElement('div');
    // The removal finds the block by this id.
    block.id = 'btnMonthConfirm';
    block.className = 'datetime-buttons';
    const button = document.createElement('ion-button');
    button.id = 'btnConfirm';
    button.fill = 'clear';
    button.textContent = this.translateService.translate('tk.confirm');
    button.addEventListener('click', () => root?.querySelector<HTMLElement>('.calendar-month-year > *')?.click());
    block.append(button);
    root?.querySelector('.datetime-year')?.after(block);
  }
}
