import { education } from '../filled-profile';
import { catalogue } from './catalogue';

const lena = { as: 'Lena Hoffmann' };
const area = 'candidate/account/education-and-skill';

const certificate = {
  candidateCertificateId: 72,
  certificateId: 2,
  candidateId: 1007,
  acquiredAt: '2025-01-01',
  expiresAt: '2027-01-01',
  fileId: '1',
  fileUrl: '',
  status: 'Denied',
  denyReason: 'Das Bild ist unscharf.',
  deniedBy: 2001,
};
const endorsement = {
  id: 73,
  candidateId: 1007,
  qualityType: 'CandidateEndorsements' as const,
  traits: [1, 3],
  createdById: 1001,
  created: '2026-03-01T10:00:00Z',
  feedback: 'Immer gut gelaunt.',
  published: true,
};

catalogue('Education and skills', [
  { name: 'menu', ...lena, at: `${area}/main`, shows: 'Arbeitserfahrung' },
  { name: 'languages', ...lena, at: `${area}/languages`, shows: 'Englisch' },
  { name: 'rating', ...lena, at: `${area}/languages`, tap: ['Englisch'], shows: 'Englisch: Wie gut bist du?' },
  {
    name: 'software and programming',
    ...lena,
    at: `${area}/hard-skills`,
    given: ({ world }) => {
      world.dossiers.candidate(1007).software = [{ candidateId: 1007, softwareId: 3, score: 4 }];
    },
    shows: 'Kassensystem',
  },
  { name: 'work experience', ...lena, at: `${area}/work-experience`, shows: 'Gastronomie' },
  {
    name: 'educations',
    ...lena,
    at: `${area}/education`,
    given: ({ world }) => void world.dossiers.candidate(1007).educations.push(education),
    shows: 'Rhein-Akademie',
  },
  {
    name: 'education',
    ...lena,
    at: `${area}/education/edit`,
    given: ({ world }) =>
      void world.dossiers.candidate(1007).diplomas.set(71, 'http://localhost:8888/files/documents/Zeugnis.pdf'),
    input: ({ world }) => ({ candidate: world.candidate(1007), education }),
    shows: 'Rhein-Akademie',
  },
  {
    name: 'certificates',
    ...lena,
    at: `${area}/professional-certifications`,
    given: ({ world }) => void world.dossiers.candidate(1007).certificates.push(certificate),
    shows: 'Erste Hilfe',
  },
  {
    name: 'certificate declined',
    ...lena,
    at: `${area}/certificate-denied-notification`,
    given: ({ world }) => void world.dossiers.candidate(1007).certificates.push(certificate),
    input: () => ({ certificateId: 72 }),
    shows: 'Das Bild ist unscharf',
  },
  {
    name: 'qualities',
    ...lena,
    at: `${area}/soft-skills/main`,
    given: ({ world }) => void world.dossiers.candidate(1007).qualities.push(endorsement),
    shows: 'Immer gut gelaunt',
  },
  { name: 'choice of qualities', ...lena, at: `${area}/soft-skills/choose`, shows: 'Pünktlich' },
  {
    name: 'reviews by friends',
    ...lena,
    at: `${area}/soft-skills/reviews`,
    given: ({ world }) => void world.dossiers.candidate(1007).qualities.push(endorsement),
    shows: 'Immer gut gelaunt',
  },
  {
    name: 'new review',
    ...lena,
    at: `${area}/endorsement-notification`,
    given: ({ world }) => void world.dossiers.candidate(1007).qualities.push(endorsement),
    input: () => ({ endorserId: 1001 }),
    shows: 'Emma sagt',
  },
]);
