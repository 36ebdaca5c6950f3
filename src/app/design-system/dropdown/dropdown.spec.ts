/*
 * Drives the dropdown through its DOM inside a small screen with a form control. The helper open
 * renders that screen and returns ways to search, press entries and read the lists. The tests then
 * compare what is shown, what the form holds and what valueChanged reported in said. Rendering is
 * asynchronous, so each step waits until the fixture is stable before anything is read.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Dropdown } from './dropdown';
import type { DropdownOption } from './dropdown-option';

const bern = { label: 'Bern', tag: 'CH' };
const berlin = { label: 'Berlin', tag: 'DE' };
const closed = { label: 'Chur', disabled: true };
const chemnitz = { label: 'Chemnitz' };

@Component({
  imports: [Dropdown, ReactiveFormsModule],
  template: `
    <bxs-dropdown
      isSearchable
      emptyOption
      noResultsKey="Nothing found"
      [disableFiltering]="showsAll()"
      [options]="cities()"
      [formControl]="city"
      (valueChanged)="said.push($event)"
    />
  `,
})
class Screen {
  readonly showsAll = signal(false);
  readonly cities = signal<DropdownOption[][]>([
    [bern, berlin],
    [closed, chemnitz],
  ]);
  readonly city = new FormControl<DropdownOption | null>(null);
  readonly said: (DropdownOption | null)[] = [];
}

describe('Dropdown', () => {
  async function open() {
    const fixture = TestBed.createComponent(Screen);
    await fixture.whenStable();
    const element = fixture.nativeElement as HTMLElement;
    const field = element.querySelector('input')!;
    // Queried anew on each call, because the entries change with every search.
    const entries = () => [...element.querySelectorAll('[role=option]')] as HTMLElement[];
    return {
      screen: fixture.componentInstance,
      stable: () => fixture.whenStable(),
      field,
      entries,
      // Runs of white space become one blank, so the template's line breaks don't matter.
      lists: () =>
        [...element.querySelectorAll('.list')].map((list) =>
          [...list.children].map(({ textContent }) => textContent.replace(/\s+/g, ' ').trim()),
        ),
      async search(text: string) {
        field.value = text;
        field.dispatchEvent(new Event('input'));
        await fixture.whenStable();
      },
      async press(text: string) {
        // The mouse button going down is what chooses an entry, not a whole click.
        entries()
          .find(({ textContent }) => textContent.includes(text))!
          .dispatchEvent(new MouseEvent('mousedown', { cancelable: true }));
        await fixture.whenStable();
      },
    };
  }

  it('finds by label first, then by tag', async () => {
    const { search, lists } = await open();
    await search(' ch ');
    // Filtering gives four lists: none and two by label, then Bern and none by tag. The empty ones
    // don't appear.
    expect(lists()).toEqual([['Chur', 'Chemnitz'], ['Bern (CH)']]);
  });

  it('says that nothing was found, unless the screen does the searching', async () => {
    const { screen, search, entries, lists, stable } = await open();
    await search('xyz');
    expect(entries().map(({ textContent }) => textContent)).toEqual(['Nothing found']);
    screen.showsAll.set(true);
    await stable();
    await search('xyz');
    expect(lists()).toHaveLength(2);
    // The four options without the empty entry, which hides while there is search text.
    expect(entries()).toHaveLength(4);
  });

  it('takes the chosen option as its value, but no disabled one', async () => {
    const { screen, search, press, field, entries } = await open();
    await search('');
    // The empty entry and four options.
    expect(entries()).toHaveLength(5);
    await press('Chur');
    // A refused choice leaves the list open, so Bern can be pressed next without another search.
    expect(screen.city.value).toBeNull();
    await press('Bern');
    expect(screen.city.value).toBe(bern);
    expect(field.value).toBe('Bern (CH)');
    expect(entries()).toEqual([]);
    expect(screen.said).toEqual([bern]);
  });

  it('chooses with the keys', async () => {
    // Moving with the arrows scrolls to the active entry, and a test DOM may lack this method.
    Element.prototype.scrollIntoView = () => {};
    const { screen, field, stable } = await open();
    // The first key just opens the list. The next three go to the empty entry, Bern and Berlin,
    // ArrowUp returns to Bern and Enter takes it.
    for (const key of ['ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowUp', 'Enter']) {
      field.dispatchEvent(new KeyboardEvent('keydown', { key }));
      await stable();
    }
    expect(screen.city.value).toBe(bern);
  });

  it('follows the form and reports it', async () => {
    const { screen, field, stable } = await open();
    screen.city.setValue(chemnitz);
    await stable();
    // The blank stays because optionText puts it before the tag even when there is none.
    expect(field.value).toBe('Chemnitz ');
    screen.city.setValue(null);
    await stable();
    expect(field.value).toBe('');
    // Values set by the form are reported too, but not sent back to it, so the control stays
    // pristine.
    expect(screen.said).toEqual([chemnitz, null]);
    expect(screen.city.dirty).toBe(false);
  });

  it('opens no list while its first two lists are empty', async () => {
    const { screen, search, entries } = await open();
    // The filled third list doesn't count for opening.
    screen.cities.set([[], [], [bern]]);
    await search('');
    expect(entries()).toEqual([]);
  });
});
