import { isLanguageCode, languageCodeOfBrowser } from './language';

describe('language codes', () => {
  it('takes the browser’s language where the platform speaks it', () => {
    const found = ['de-AT', 'fr', 'NL-nl', 'es'].map(languageCodeOfBrowser);
    expect(found).toEqual(['de_DE', 'fr_BE', 'nl_BE', 'en_BE']);
  });

  it('knows no German in Belgium', () => expect(isLanguageCode('de_BE')).toBe(false));
});
