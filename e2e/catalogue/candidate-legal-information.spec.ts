import { catalogue } from './catalogue';

const at = (page: string) => `candidate/account/legal-information/${page}`;

catalogue('Candidate legal information', [
  { name: 'menu, Belgium', as: 'Emma Peeters', at: at('main'), shows: 'Bankkonto' },
  { name: 'menu, Germany', as: 'Lena Hoffmann', at: at('main'), shows: 'Steuerdaten' },
  { name: 'work status', as: 'Emma Peeters', at: at('statute'), shows: 'Verbleibende Stunden' },
  { name: 'work status, flexi-job', as: 'Karim Benali', at: at('statute'), shows: 'Bedingungen lesen' },
  { name: 'work status, France', as: 'Hugo Moreau', at: at('statute-fr'), shows: '99900012900016' },
  {
    name: 'proof of enrolment',
    as: 'Emma Peeters',
    at: at('proof-of-registration-education'),
    given: ({ world }) => {
      world.dossiers.candidate(1001).educationDocument = {
        id: 1,
        fileName: 'Semester.pdf',
        fileUrl: 'http://localhost:8888/files/documents/Semester.pdf',
        expiryDate: '2026-02-28',
      };
    },
    shows: 'Semester.pdf',
  },
  { name: 'tax information', as: 'Lena Hoffmann', at: at('tax-information'), shows: 'Kirchensteuer' },
  { name: 'contract', as: 'Priya Sharma', at: at('your-contract'), shows: 'Feste Stunden' },
  {
    name: 'pension and income',
    as: 'Priya Sharma',
    at: at('experience-and-pension'),
    tap: ['Ja'],
    shows: 'Nachweises',
  },
]);
