import type { CandidateDossier } from '#sandbox/world/candidate-dossier';
import type { Sandbox } from '#sandbox/sandbox';
import { catalogue } from './catalogue';

const area = 'candidate/account';
const picture = 'http://localhost:8888/files/people/1001.svg';
const papers =
  (candidate: number, given: Partial<CandidateDossier>) =>
  ({ world }: Sandbox) =>
    void Object.assign(world.dossiers.candidate(candidate), given);

const licences: CandidateDossier['licences'] = {
  front: picture,
  back: picture,
  dateOfTermsSignedDate: '2025-03-09T10:00:00.000Z',
  driverLicences: [
    { driverLicenceId: 3, dateOfIssue: '2016-03-01', dateOfExpiry: '2026-03-01' },
    {
      driverLicenceId: 5,
      dateOfIssue: '2020-03-01',
      dateOfExpiry: '2030-03-01',
      professionalProficiency: '2027-01-01',
      medicalSelectionExpiry: '2027-01-01',
    },
  ],
};
const permit = { isRequired: true, expiresAt: '2026-03-01', document: { front: picture, back: picture } };

catalogue('Candidate papers', [
  {
    name: 'permits, France',
    as: 'Hugo Moreau',
    at: `${area}/legal-information/permits`,
    given: papers(1004, { residencePermit: permit, workPermit: { isRequired: true } }),
    shows: 'Arbeitserlaubnis',
  },
  { name: 'permits, Germany', as: 'Murat Yıldız', at: `${area}/legal-information/permits`, shows: 'Arbeitserlaubnis' },
  { name: 'no permits', as: 'Emma Peeters', at: `${area}/legal-information/permits`, shows: 'keine Erlaubnis' },
  {
    name: 'good conduct',
    as: 'Lena Hoffmann',
    at: `${area}/legal-information/certificate-of-good-conduct`,
    given: papers(1007, { goodConduct: { expiresAt: '2026-03-01', fileName: 'Zeugnis.png', url: picture } }),
    shows: '1. März 2026',
  },
  { name: 'means', as: 'Camille Laurent', at: `${area}/vehicles-and-equipments/main`, shows: 'Führerschein' },
  {
    name: 'driving licence',
    as: 'Emma Peeters',
    at: `${area}/vehicles-and-equipments/drivers-licence`,
    given: papers(1001, { licences }),
    shows: 'Unterschrieben am',
  },
  {
    name: 'declaration',
    as: 'Emma Peeters',
    at: `${area}/vehicles-and-equipments/drivers-licence`,
    tap: ['Auto und Motorrad'],
    shows: 'Ich stimme zu',
  },
  {
    name: 'choice of licences',
    as: 'Emma Peeters',
    at: `${area}/vehicles-and-equipments/drivers-licence`,
    given: papers(1001, { licences }),
    tap: ['Auto und Motorrad'],
    shows: 'Dieses Datum ist vorbei',
  },
  {
    name: 'choice of professional licences',
    as: 'Emma Peeters',
    at: `${area}/vehicles-and-equipments/drivers-licence`,
    given: papers(1001, { licences }),
    tap: ['Lkw und Bus'],
    shows: 'Ärztliche Prüfung',
  },
  {
    name: 'vehicles',
    as: 'Emma Peeters',
    at: `${area}/vehicles-and-equipments/vehicles`,
    given: papers(1001, { vehicles: ['Bike'] }),
    shows: 'Fahrrad',
  },
  { name: 'equipment', as: 'Emma Peeters', at: `${area}/vehicles-and-equipments/equipments`, shows: 'Laptop' },
  {
    name: 'public transport',
    as: 'Camille Laurent',
    at: `${area}/vehicles-and-equipments/public-transportation`,
    given: papers(1003, {
      transport: { subscription: true, duration: 30, expirationdate: '2026-03-01', price: 86.4, front: picture },
    }),
    shows: 'Ein Monat',
  },
  {
    name: 'papers for jobs',
    as: 'Lena Hoffmann',
    at: `${area}/personal-info/certificatesandpermits/main`,
    given: papers(1007, { educationDocument: { id: 1, fileName: 'Semester.pdf', fileUrl: picture } }),
    shows: 'Fehlt oder ist abgelaufen',
  },
  {
    name: 'licence and transport',
    as: 'Emma Peeters',
    at: `${area}/personal-info/certificatesandpermits/drivers-licence`,
    given: papers(1001, { licences }),
    shows: 'Ich habe ein Abo',
  },
]);
