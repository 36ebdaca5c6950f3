import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Button } from './button';

@Component({
  imports: [Button],
  template: `
    <form (submit)="done.push('submit'); $event.preventDefault()">
      <bxs-button type="submit" [disabled]="disabled()" [loading]="loading()" (click)="done.push('click')">
        Save
      </bxs-button>
    </form>
  `,
})
class Screen {
  readonly disabled = signal(false);
  readonly loading = signal(false);
  readonly done: string[] = [];
}

describe('Button', () => {
  it.each([
    { state: 'ready', disabled: false, loading: false, done: ['click', 'submit'] },
    { state: 'disabled', disabled: true, loading: false, done: [] },
    { state: 'busy', disabled: false, loading: true, done: [] },
  ])('runs the action and submits the form only when ready: $state', async ({ disabled, loading, done }) => {
    const fixture = TestBed.createComponent(Screen);
    const screen = fixture.componentInstance;
    screen.disabled.set(disabled);
    screen.loading.set(loading);
    await fixture.whenStable();
    const element = fixture.nativeElement as HTMLElement;
    element.querySelector<HTMLElement>('button .content')!.click();
    if (done.length === 0) element.querySelector<HTMLElement>('bxs-button')!.click();
    expect(screen.done).toEqual(done);
  });
});
