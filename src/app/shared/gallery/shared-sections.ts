import type { GallerySection } from '#design-system/gallery/gallery-sections';

/** Widgets that several features use, in all their states. */
export const sharedSections: readonly GallerySection[] = [
  { id: 'modals', title: 'Modals', load: async () => (await import('./modals-section')).ModalsSection },
  { id: 'flows', title: 'Flows', load: async () => (await import('./flows-section')).FlowsSection },
  { id: 'days', title: 'Days and jobs', load: async () => (await import('./days-section')).DaysSection },
  {
    id: 'cancellation',
    title: 'Cancelling work',
    load: async () => (await import('./cancellation-section')).CancellationSection,
  },
  { id: 'money', title: 'Money and pool', load: async () => (await import('./money-section')).MoneySection },
  { id: 'addresses', title: 'Addresses', load: async () => (await import('./addresses-section')).AddressesSection },
  { id: 'radius', title: 'Travel distance', load: async () => (await import('./radius-section')).RadiusSection },
  { id: 'lists', title: 'Lists', load: async () => (await import('./lists-section')).ListsSection },
  { id: 'formats', title: 'Dates and numbers', load: async () => (await import('./formats-section')).FormatsSection },
  { id: 'widgets', title: 'Widgets', load: async () => (await import('./widgets-section')).WidgetsSection },
  { id: 'display', title: 'Display and upload', load: async () => (await import('./display-section')).DisplaySection },
  {
    id: 'promotions',
    title: 'Promotions and invitations',
    load: async () => (await import('./promotions-section')).PromotionsSection,
  },
  { id: 'profile', title: 'Profile of a person', load: async () => (await import('./profile-section')).ProfileSection },
  { id: 'success', title: 'Success', load: async () => (await import('./success-section')).SuccessSection },
  {
    id: 'shift-times',
    title: 'Shift times',
    load: async () => (await import('./shift-times-section')).ShiftTimesSection,
  },
  { id: 'schedules', title: 'Schedules', load: async () => (await import('./schedules-section')).SchedulesSection },
  { id: 'rosters', title: 'Rosters', load: async () => (await import('./rosters-section')).RostersSection },
];
