import type { ResourceRef } from '@angular/core';

/** For `brx-load-failure`, where a part of a screen loads by itself. */
export const loadOf = (resource: ResourceRef<unknown>) => ({
  failure: resource.error,
  loading: resource.isLoading,
  load: () => resource.reload(),
});
