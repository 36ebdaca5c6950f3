import type { GallerySection } from '#design-system/gallery/gallery-sections';

/** What the app shares with larger screens. */
export const timesheetSections: readonly GallerySection[] = [
  {
    id: 'timesheets',
    title: 'Timesheets',
    load: async () => (await import('./timesheet-table-section')).TimesheetTableSection,
  },
];
