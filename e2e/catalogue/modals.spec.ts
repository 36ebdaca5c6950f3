import { catalogue } from './catalogue';

catalogue('Shared modals', [
  { name: 'certificate', at: 'gallery?section=certificates', tap: ['Two to check'], shows: /Lebensmittel-Hygiene/ },
  { name: 'certificate is missing', at: 'gallery?section=certificates', tap: ['One is missing'], shows: 'Zurück' },
  { name: 'ban', at: 'gallery?section=certificates', tap: ['With a ban'], shows: 'Sind Sie sicher?' },
  {
    name: 'question before a loss',
    at: 'gallery?section=modals',
    tap: ['Diese Auslagen entfernen?'],
    shows: 'Die Belege werden auch entfernt.',
  },
  { name: 'information', at: 'gallery?section=modals', tap: ['Information'], shows: 'Ask <Emma> for it.' },
  { name: 'how a price adds up', at: 'gallery?section=offers', tap: ['Three shifts'], shows: 'Gearbeitete Stunden' },
  { name: 'weeks worked before', at: 'gallery?section=offers', tap: [/Two people/], shows: 'schon 8 Wochen' },
  { name: 'similar job', at: 'gallery?section=offers', tap: ['Similar job'], shows: 'Küchenhilfe am Sonntag' },
]);
