import type { Sandbox } from '../sandbox/sandbox';

/** For somebody who has learnt to cook. */
export const education = {
  id: 71,
  degreeId: 3,
  educationSubcategoryId: 12,
  establishment: 4,
  establishmentOther: null,
  degreeTitle: 'Kochen',
  degreeDetail: '',
  startDate: '2019-09-01',
  graduationDate: '2022-06-30',
  graduated: true,
};

/** The only certificate is one for food safety, which nobody has looked at yet. */
export function handInCertificate({ world }: Sandbox, candidateId: number): void {
  world.dossiers.candidate(candidateId).certificates = [
    {
      candidateCertificateId: 5,
      certificateId: 1,
      candidateId,
      status: 'Waiting',
      acquiredAt: '2025-01-02',
      expiresAt: null,
      fileId: '7',
      fileUrl: '/assets/images/img-ambulance.svg',
      denyReason: null,
      deniedBy: null,
    },
  ];
}

/** Emma has filled in all there is, and friends and companies have written about her. */
export function fillProfile({ world, clock }: Sandbox): void {
  const [candidateId, friend] = [1001, 1002];
  const dossier = world.dossiers.candidate(candidateId);
  const day = (days: number) => clock.day(days);
  world.candidate(candidateId).profile['abouttext'] =
    'Seit ich sechzehn bin, trage ich Teller. Volle Abende sind mir die liebsten.\n' +
    'Ich lerne Gesichter schnell, kann mit der Kasse umgehen und helfe gern in der Küche, wenn es dort brennt. ' +
    'Am Wochenende habe ich fast immer Zeit, unter der Woche ab vier.';
  Object.assign(dossier, {
    socials: [{ candidateId, social: 'linkedIn', url: 'www.linkedin.com/in/emma' }],
    languages: [4, 2, 1, 3].map((languageId, index) => ({ languageId, score: 5 - index })),
    ratings: [11, 12, 13, 21].map((functionId, index) => ({
      candidateId,
      functionId,
      score: 5 - index,
      created: day(-30),
      modified: null,
      description: functionId === 13 ? 'Zwei Jahre im Café meiner Tante, auch an der Siebträgermaschine.' : null,
    })),
    educations: [
      {
        id: 1,
        degreeId: 2,
        educationSubcategoryId: 11,
        establishment: null,
        graduated: true,
        establishmentOther: 'Hotelfachschule am Meer',
        degreeTitle: 'Hotelfach',
        degreeDetail: '',
        startDate: '2019-09-01',
        graduationDate: '2022-06-30',
      },
    ],
    licences: { driverLicences: [{ driverLicenceId: 3 }] },
    certificates: [1, 2].map((certificateId) => ({
      candidateCertificateId: certificateId,
      certificateId,
      candidateId,
      status: 'Approved',
      acquiredAt: day(-100 * certificateId),
      expiresAt: day(300),
      approvedAt: day(-50),
      fileId: 'x',
      fileUrl: certificateId === 1 ? 'http://localhost:8888/files/people/1001.svg' : '',
      denyReason: null,
      deniedBy: null,
    })),
  });
  dossier.qualities.push({
    id: 7,
    candidateId,
    qualityType: 'CandidateEndorsements',
    traits: [5, 9],
    createdById: friend,
    created: day(-20),
    feedback: 'Emma lacht, auch wenn der Laden voll ist.',
    published: true,
  });
  const written = [
    'Behält auch bei achtzig Gästen den Überblick.',
    'Kommt pünktlich und denkt mit.',
    '',
    'Gern wieder!',
  ];
  dossier.reviews.push(
    ...written.map((feedback, index) => ({
      id: 900 + index,
      customerId: 2001,
      functionId: 11,
      negotiationId: null,
      type: 'Customer',
      traits: [],
      workedAt: day(-10 * (index + 1)),
      createdAt: day(-9),
      score: 5 - index / 2,
      feedback,
      scoreQuality: 5,
      scorePunctuality: 4,
      scoreCustomerFriendly: 5,
      scoreProfessionalism: 4,
      scoreMotivation: 5,
    })),
  );
}
