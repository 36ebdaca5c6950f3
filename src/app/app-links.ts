import type { LinkHandler } from './shared/frame/links/link-handler';

/** Each feature says what links into it do. A new feature adds its table here. */
export const linkTables: readonly (() => Promise<readonly LinkHandler[]>)[] = [
  () => import('./start/links/start-links').then((m) => m.startLinks),
  () => import('./candidate/links/candidate-links').then((m) => m.candidateLinks),
  () => import('./customer/links/customer-links').then((m) => m.customerLinks),
];
