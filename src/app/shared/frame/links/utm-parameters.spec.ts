import { parseUtmParameters } from './utm-parameters';

describe('parseUtmParameters', () => {
  const unknown = { source: 'unknown', medium: 'unknown', campaign: 'unknown', term: 'unknown', content: 'unknown' };

  it.each([
    { link: 'invitepool-CODE', parameters: unknown },
    { link: 'x?utm_source=&utm_medium=qr?utm_term=late', parameters: { ...unknown, medium: 'qr' } },
    { link: 'x?utm_campaign=a%20b', parameters: { ...unknown, campaign: 'a%20b' } },
  ])('reads $link', ({ link, parameters }) => expect(parseUtmParameters(link)).toEqual(parameters));
});
