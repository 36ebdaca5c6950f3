/*
 * Types into a field inside an element with the directive: text stays as it is while an accent is
 * being composed, and loses its '€' when composing ends or on plain input.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { BlockSpecialCharactersDirective } from './block-special-characters-directive';

@Component({ imports: [BlockSpecialCharactersDirective], template: '<div blockSpecialCharacters><input /></div>' })
class Form {}

it('takes out signs that no name has, but no accent that waits for its letter', () => {
  const form = TestBed.createComponent(Form);
  form.detectChanges();
  const field = (form.nativeElement as HTMLElement).querySelector('input')!;
  // The events have to bubble, since the directive listens on the div around the field.
  const type = (value: string, event: Event) => {
    field.value = value;
    field.dispatchEvent(event);
    return field.value;
  };
  expect(type('Ren´', new InputEvent('input', { bubbles: true, isComposing: true }))).toBe('Ren´');
  expect(type('René€', new CompositionEvent('compositionend', { bubbles: true }))).toBe('René');
  expect(type('René€', new InputEvent('input', { bubbles: true }))).toBe('René');
});
