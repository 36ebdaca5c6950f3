import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { Customer } from '#core/models/customer';
import type { MenuEntry } from '#shared/account/menu-rows';

interface MenuConditions {
  readonly showJobSheets: boolean;
  readonly showInvoices: boolean;
  readonly showPaymentMethod: boolean;
}

/** What a company tells of itself, in the order in which people read it. */
export function companyMenu(
  { ciename, country }: Customer,
  { showJobSheets, showInvoices, showPaymentMethod }: MenuConditions,
): readonly MenuEntry<CustomerRoutes>[] {
  const entries: readonly (MenuEntry<CustomerRoutes> & { readonly isShown?: boolean })[] = [
    {
      icon: 'building',
      label: 'company.title',
      fact: ciename,
      route: CustomerRoutes.companyinfocompany,
      group: 'company',
    },
    {
      icon: 'clock',
      label: 'tk.accountCompanyOpeningDaysAndHours.pageTitle',
      route: CustomerRoutes.openinghours,
      group: 'openingHours',
      isShown: country === Country.France,
    },
    { icon: 'location-dot', label: 'tk.address', route: CustomerRoutes.companyinfoaddress, group: 'address' },
    {
      icon: 'file-contract',
      label: 'company.contractdefaults',
      route: CustomerRoutes.companyinfofunctions,
      group: 'jointCommittee',
    },
    { icon: 'pen', label: 'tk.description', route: CustomerRoutes.companyinfodescription },
    { icon: 'image', label: 'settings.companypicture', route: CustomerRoutes.companyinfopictures },
    {
      icon: 'clipboard-list',
      label: 'settings.function.jobsheets',
      route: CustomerRoutes.createsfx,
      group: 'functions',
      isShown: showJobSheets,
    },
    {
      icon: 'file-invoice',
      label: 'invoice.page.title',
      route: CustomerRoutes.companyinfoinvoices,
      isShown: showInvoices,
    },
    {
      icon: 'credit-card',
      label: 'tk.customerSettings.companyMenu.paymentMethod',
      route: CustomerRoutes.companyInfoPaymentMethod,
      group: 'payment',
      isShown: showPaymentMethod,
    },
  ];
  return entries.filter(({ isShown = true }) => isShown);
}
