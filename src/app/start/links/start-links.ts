import { inject } from '@angular/core';
import { forEverybody, type LinkHandler } from '#shared/frame/links/link-handler';
import { OAuthCallback } from './oauth-callback';

/** The way back from the identity provider. */
export const startLinks: readonly LinkHandler[] = [
  {
    kind: 'callback',
    fits: ({ words: [, provider] }) => !!provider?.startsWith('oauth'),
    ...forEverybody(({ text }) => inject(OAuthCallback).handleOAuthCallback(text)),
  },
];
