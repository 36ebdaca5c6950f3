import { inject } from '@angular/core';
import { ActivatedRoute, type NavigationExtras, type Params } from '@angular/router';
import { type NavData, namedInput } from './nav-data';
import { ScreenStack } from './screen-stack';

/**
 * A place that others may open: its address, what it takes, and what it gives back. Names in the address
 * (`timesheet/:id`, `planning?date`) are taken from the input, so that they outlive a reload.
 */
export class Door<Input = void, Result = void> {
  /** Known to the compiler only. */
  declare protected readonly takes: Input;
  declare protected readonly gives: Result;

  constructor(readonly address: string) {}

  get path(): string {
    return this.address.split('?')[0];
  }

  get queryKeys(): readonly string[] {
    return this.address.split('?')[1]?.split('&') ?? [];
  }

  /** The way there for the router. What the address names stands in it, too. */
  wayWith(input: Input): [commands: string[], extras: NavigationExtras] {
    const given = Object(input) as Record<string, unknown>;
    const path = this.path.replace(/:(\w+)/g, (_, name: string) => String(given[name]));
    const named = this.queryKeys.filter((key) => given[key] !== undefined);
    const queryParams = Object.fromEntries(named.map((key) => [key, given[key]]));
    return [[path], { state: input as object | undefined, queryParams }];
  }
}

/** For a screen that `NavigationManager` opens as it stands, and others by way of a question or a service. */
export const doorTo = <Route extends keyof NavData>(route: Route) =>
  new Door<NavData[Route]>([route, namedInput[route]?.join('&')].filter(Boolean).join('?'));

/**
 * What a screen was given, as a page or in a dialog: by its door, or by its address when `NavigationManager` opens it.
 * Nothing when its address was opened without.
 */
export function inputOf<Input>(door: Door<Input, unknown>): Input | undefined;
export function inputOf<Route extends keyof NavData>(route: Route): NavData[Route] | undefined;
export function inputOf(place: Door<unknown, unknown> | keyof NavData): unknown {
  const { path, queryKeys } = typeof place === 'string' ? doorTo(place) : place;
  const given = inject(ScreenStack).getCurrentState<object>();
  const { params, queryParams } = inject(ActivatedRoute).snapshot;
  const found = { ...params, ...queryParams };
  const names = [
    ...path.split('/').flatMap((part) => (part.startsWith(':') ? part.slice(1) : [])),
    ...queryKeys,
  ].filter((name) => name in found);
  return given || names.length ? { ...readValues(names, found), ...given } : undefined;
}

/** Numbers and flags have been texts in the address, and a list of one is no list there. */
function readValues(names: readonly string[], found: Params): Record<string, unknown> {
  const flags: Record<string, boolean | undefined> = { true: true, false: false };
  const read = (text: string | readonly string[]): unknown =>
    typeof text === 'string' ? (flags[text] ?? (/^\d+$/.test(text) ? Number(text) : text)) : text.map(read);
  return Object.fromEntries(names.map((name) => [name, read(found[name])]));
}
