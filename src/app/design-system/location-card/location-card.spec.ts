import { inputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { LocationCard } from './location-card';
import type { LocationCardView } from './location-card';

it('keeps what a later location leaves out', async () => {
  const location = signal<Partial<LocationCardView> | null>({ description: 'Kitchen', selected: true });
  const fixture = TestBed.createComponent(LocationCard, { bindings: [inputBinding('location', location)] });
  const element = fixture.nativeElement as HTMLElement;
  const shown = async () => {
    await fixture.whenStable();
    const lines = Array.from(element.querySelectorAll('strong, .address > div'), ({ textContent }) => textContent);
    return { lines, selected: element.classList.contains('selected') };
  };
  expect(await shown()).toEqual({ lines: ['Kitchen', ''], selected: true });
  location.set({ addressLines: ['Korenmarkt 12', '9000 Ghent'] });
  expect(await shown()).toEqual({ lines: ['Kitchen', 'Korenmarkt 12', '9000 Ghent'], selected: true });
  location.set(null);
  expect(await shown()).toEqual({ lines: ['Kitchen', 'Korenmarkt 12', '9000 Ghent'], selected: true });
});
