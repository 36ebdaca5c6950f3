import { inject } from '@angular/core';
import { PoolBuilderService } from './pool-builder-service';

/** What answers at the door. */
export const openPoolBuilder = (): Promise<void> => inject(PoolBuilderService).openPoolBuilder();
