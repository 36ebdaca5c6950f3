import { HttpClient } from '@angular/common/http';
import { inject, type Type } from '@angular/core';

/** Each package module calls this when it is made: a second one, or one without an HTTP client, stops the start. */
export function expectSoundImport(module: Type<unknown>, name: string): void {
  if (inject(module, { optional: true, skipSelf: true }))
    throw new Error(`${name} is already loaded. Import in your base AppModule only.`);
  if (!inject(HttpClient, { optional: true }))
    throw new Error(
      `${name} needs an HTTP client: provide one in the root module.\nSee also https://angular.dev/guide/http/setup`,
    );
}
