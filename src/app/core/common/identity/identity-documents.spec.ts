/*
 * Checks the conversion of country codes, the check digits of French numbers, the choice of a
 * document type for a scan, and the writing of scanned names and Belgian national numbers.
 */
import { iso2ToIso3, iso3ToIso2 } from '../places/country-codes';
import { isValidFrenchSocialSecurityNr, siretCheck } from './french-identity-numbers';
import { findIdCardType, formatBelgianNationalNumber, formatOcrName, MrzDocumentType } from './identity-documents';

describe('country codes', () => {
  it('go both ways', () => {
    // Lower case is accepted; 'UK' gives undefined, as the ISO code is GB.
    expect([iso3ToIso2('bel'), iso2ToIso3('XK'), iso2ToIso3('UK')]).toEqual(['BE', 'XKX', undefined]);
  });
});

describe('French numbers', () => {
  // With 2A read as 19, 1850519004123 leaves 41 when divided by 97, and 97 - 41 = 56 is the
  // ending.
  it.each([
    ['255081416802538', true],
    ['255081416802539', false],
    ['185052A00412356', true],
    ['185052B00412383', true],
    ['18505190041231', false],
  ])('social security %s', (text, isValid) => {
    expect(isValidFrenchSocialSecurityNr(text)).toBe(isValid);
  });

  it.each([
    ['73282932000074', true],
    ['73282932000075', false],
    ['7328293200007', false],
  ])('SIRET %s', (text, isValid) => {
    expect(siretCheck(text)).toBe(isValid);
  });
});

describe('scanned documents', () => {
  it('find their type in the country', () => {
    // Belgian types get ids 0 to 2 and French ones 10 to 12, so an id tells both country and type.
    const types = ['idcard', 'passport', 'residencecard'].flatMap((type, index) => [
      { id: index, type, country: 'BE' },
      { id: index + 10, type, country: 'FR' },
    ]);
    expect(findIdCardType('FR', MrzDocumentType.idCard, '', types)?.id).toBe(10);
    // Any residential status that isn't empty turns an identity card into a residence card.
    expect(findIdCardType('FR', MrzDocumentType.idCard, 'séjour', types)?.id).toBe(12);
    expect(findIdCardType('BE', MrzDocumentType.passport, '', types)?.id).toBe(1);
    expect(findIdCardType('NL', MrzDocumentType.passport, '', types)).toBeUndefined();
  });

  it('give names and numbers as people write them', () => {
    expect(formatOcrName('VAN<DEN<BERG<<<')).toBe('Van Den Berg');
    // Letters after an apostrophe or a hyphen get a capital too.
    expect(formatOcrName("D'HONDT<ANNE-SOPHIE")).toBe("D'Hondt Anne-Sophie");
    expect(formatBelgianNationalNumber('85073003328')).toBe('85.07.30-033.28');
    // Empty groups bring no delimiter, so nothing trails after the 3.
    expect(formatBelgianNationalNumber('85073')).toBe('85.07.3');
  });
});
