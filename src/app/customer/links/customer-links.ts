import { inject } from '@angular/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppController } from '#core/pages/app-controller';
import { createJobFromTemplate } from '#shared/doors/customer/job-create';
import type { Link, LinkHandler } from '#shared/frame/links/link-handler';

const goTo = (route: CustomerRoutes) => () => inject(NavigationManager).customer.goTo(route);

const settings: Readonly<Record<string, CustomerRoutes | undefined>> = {
  name: CustomerRoutes.personalinfoname,
  phone: CustomerRoutes.personalinfomobile,
  email: CustomerRoutes.personalinfoemail,
  address: CustomerRoutes.companyinfoaddress,
  contractdefaults: CustomerRoutes.companyinfofunctions,
  jobdefaults: CustomerRoutes.companyinfofunctions,
  language: CustomerRoutes.applanguage,
  notifications: CustomerRoutes.notifications,
};

const openCandidatesOfJob = ({ words: [, , type, job] }: Link) =>
  inject(NavigationManager).customer.goToJobCandidates({ jobId: parseInt(job, 10), type });

/** The links that customers get: their jobs and their own screens. */
export const customerLinks: readonly LinkHandler[] = [
  {
    kind: 'job',
    fits: ({ words: [, page, type, job] }) => page === 'candidates' && !!type && !!job,
    customer: openCandidatesOfJob,
    visitor: openCandidatesOfJob,
  },
  {
    kind: 'settings',
    customer: async ({ words: [, setting = ''] }) => {
      const controller = inject(AppController);
      await controller.getCustomer();
      await controller.navigate([settings[setting] ?? CustomerRoutes.accountmain]);
    },
  },
  { kind: 'home', customer: goTo(CustomerRoutes.home) },
  { kind: 'timesheet', customer: goTo(CustomerRoutes.shiftmanage) },
  { kind: 'account', customer: goTo(CustomerRoutes.accountmain) },
  {
    kind: 'createvacancy',
    customer: async () => {
      const doors = inject(Doors);
      await goTo(CustomerRoutes.home)();
      // Not awaited: the app starts only after its links are done, and this door closes with the wizard.
      void doors.open(createJobFromTemplate);
    },
  },
];
