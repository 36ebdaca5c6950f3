import { type IdentityFields, getInfoForIdCardRequest, toParts, withScan } from './identity-fields';
import type { OcrIdentityData } from '../identity-flow/identity-flow-result';

const fields: IdentityFields = {
  nationality: 'BE',
  landofbirth: '',
  placeofbirth: '',
  dateofbirth: '1985-07-30',
  gender: 'M',
  maried: '',
  nationalnr: '10000008',
  idcardnumber: ' A1 ',
  idexpirydate: '2031-03-05',
  issueDate: '2021-03-05',
  idcardtype: 1,
  idcardissuer: '',
};
const scan: OcrIdentityData = {
  firstname: 'An',
  lastname: 'Berg',
  dateofbirth: '1985-07-30',
  idexpirydate: '2034-01-01',
  placeofbirth: '',
  idcardnumber: 'B2',
  mrzText: 'IDFRA',
  cardIssuer: 'FRA',
  idcardtype: 7,
};

describe('identity', () => {
  it('is sent without what is unknown, and with a Dutch number of nine digits', () => {
    const parts = toParts(fields, 'NL');
    expect(parts).toEqual({
      nationality: 'BE',
      dateofbirth: '1985-07-30',
      gender: 'M',
      nationalnr: '010000008',
      idcardnumber: 'A1',
      idexpirydate: '2031-03-05',
      idcardtype: '1',
    });
    expect(getInfoForIdCardRequest(parts)).toMatchObject({ number: 'A1', type: 1, issueDate: null });
    for (const country of ['FR', 'DE'] as const)
      expect(toParts({ ...fields, nationalnr: '' }, country)).toHaveProperty('nationalnr', '');
  });

  it('keeps what a French document doesn’t tell', () => {
    const scanned = withScan(fields, scan, 'BE');
    expect(scanned).toMatchObject({ nationality: 'BE', nationalnr: '10000008', idcardnumber: 'B2', gender: 'M' });
    expect(toParts(scanned, 'BE', scan)).toMatchObject({ ocr: 'IDFRA', idcardissuer: 'FRA', lastName: 'Berg' });
  });

  it.each([
    ['BE', '123456782', '85.07.30-033.28'],
    ['NL', '123456782', '123456782'],
    ['NL', '', '85.07.30-033.28'],
    ['FR', '255081416802538', '255081416802538'],
  ] as const)('scanned from a Belgian card in %s, with the number %s, has %s', (country, known, nationalnr) => {
    const belgianScan = { ...scan, cardIssuer: 'BEL', nationalnr: '85.07.30-033.28' };
    const scanned = withScan({ ...fields, nationalnr: known }, belgianScan, country);
    expect(scanned).toMatchObject({ nationalnr, issueDate: '' });
  });
});
