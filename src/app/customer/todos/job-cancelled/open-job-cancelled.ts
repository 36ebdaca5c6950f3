import { inject } from '@angular/core';
import type { CustomerRoutes } from '#core/common/app/customer-routes';
import type { NavData } from '#core/navigation/nav-data';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { CustomerAutoBackupFeatureService } from '#shared/work/auto-backup/customer-auto-backup-feature-service';

/** Companies without auto backup are offered it first, and may go back from there. */
export async function openJobCancelled(todo: NavData[typeof CustomerRoutes.todoJobCanceled]): Promise<void> {
  const { customer } = inject(NavigationManager);
  if (await inject(CustomerAutoBackupFeatureService).goesOn()) await customer.goToJobCanceledTODO(todo);
}
