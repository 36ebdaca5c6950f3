import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { MenuEntry } from '#shared/account/menu-rows';

/** All that customers look after themselves. The fact says how many reviews wait for them. */
export function customerMenu(reviews: { readonly fact?: string } | undefined): readonly MenuEntry<CustomerRoutes>[] {
  const reviewsEntry = { icon: 'star', label: 'account.reviews', route: CustomerRoutes.reviews } as const;
  return [
    { icon: 'user', label: 'account.personalinfo', route: CustomerRoutes.personalinfomain, group: 'personalInfo' },
    {
      icon: 'buildings',
      label: 'company.mainsectiontitle',
      route: CustomerRoutes.companyinfomain,
      group: 'companyInformation',
    },
    ...(reviews ? [{ ...reviewsEntry, ...reviews }] : []),
    { icon: 'tag', label: 'settings.labels.title', route: CustomerRoutes.labels },
    { icon: 'gear', label: 'account.settings', route: CustomerRoutes.settingsmain },
    { icon: 'circle-question', label: 'account.support', route: CustomerRoutes.supportTerms },
  ];
}
