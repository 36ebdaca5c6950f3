import type { Country } from '#core/common/places/country';
import { identityOptions } from './identity-options';

describe('the ways to show an identity document', () => {
  it.each<[string, Country, string, { isOcrEnabled?: boolean; allowOnlyOcr?: boolean; isEea?: boolean }, string]>([
    ['a Belgian in Belgium, without scans', 'BE', 'BE', { isOcrEnabled: false }, 'id passport upload'],
    ['a Moroccan in Germany', 'DE', 'MA', { isEea: false }, 'id passport upload visa'],
    ['a Frenchwoman in France', 'FR', 'FR', {}, 'id passport upload'],
    ['a Belgian in France', 'FR', 'BE', {}, 'id upload'],
    ['a Frenchwoman who has to scan', 'FR', 'FR', { allowOnlyOcr: true }, 'id passport'],
    ['a Frenchwoman, without scans', 'FR', 'FR', { isOcrEnabled: false }, 'upload'],
    ['a Pole in France', 'FR', 'PL', {}, 'upload isUploadUsual'],
    ['a Moroccan in France', 'FR', 'MA', { isEea: false }, 'upload visa isUploadUsual isResidenceCard'],
    [
      'a Moroccan in France who has to scan',
      'FR',
      'MA',
      { isEea: false, allowOnlyOcr: true },
      'isUploadUsual isResidenceCard',
    ],
  ])('%s', (_, country, nationality, given, ways) => {
    const options = identityOptions({
      country,
      nationality,
      isEea: true,
      isOcrEnabled: true,
      allowOnlyOcr: false,
      ...given,
    });
    const open = Object.entries(options).filter(([, isOpen]) => isOpen);
    expect(open.map(([way]) => way).join(' ')).toBe(ways);
  });
});
