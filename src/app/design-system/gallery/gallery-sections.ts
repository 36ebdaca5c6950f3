import { InjectionToken, type Type } from '@angular/core';

export interface GallerySection {
  readonly id: string;
  readonly title: string;
  readonly load: () => Promise<Type<unknown>>;
}

/** What the gallery shows: the sections of the kit and those of the floors below it. */
export const GALLERY_SECTIONS = new InjectionToken<readonly GallerySection[]>('GALLERY_SECTIONS');

/** Each section is a component that shows parts of the kit in all their states. */
export const kitSections: readonly GallerySection[] = [
  { id: 'icons', title: 'Icons', load: async () => (await import('./icons-section')).IconsSection },
  { id: 'tags', title: 'Pills and labels', load: async () => (await import('./tags-section')).TagsSection },
  { id: 'rows', title: 'Rows', load: async () => (await import('./rows-section')).RowsSection },
  { id: 'people', title: 'People', load: async () => (await import('./people-section')).PeopleSection },
  {
    id: 'messages',
    title: 'Messages and places',
    load: async () => (await import('./messages-section')).MessagesSection,
  },
  { id: 'dates', title: 'Dates', load: async () => (await import('./dates-section')).DatesSection },
  { id: 'showcase', title: 'Promotions', load: async () => (await import('./showcase-section')).ShowcaseSection },
  { id: 'animations', title: 'Animations', load: async () => (await import('./animations-section')).AnimationsSection },
  { id: 'waiting', title: 'Waiting', load: async () => (await import('./waiting-section')).WaitingSection },
  { id: 'buttons', title: 'Buttons', load: async () => (await import('./buttons-section')).ButtonsSection },
  { id: 'fields', title: 'Fields', load: async () => (await import('./fields-section')).FieldsSection },
  { id: 'choices', title: 'Choices', load: async () => (await import('./choices-section')).ChoicesSection },
  { id: 'upload', title: 'Upload', load: async () => (await import('./file-upload-section')).FileUploadSection },
  { id: 'form', title: 'Form', load: async () => (await import('./form-section')).FormSection },
];
