import { demoCode } from '#sandbox/rest/demo-code';
import { type Chapter, day, emma, file, legacy, mark, number, place, rest, sofie, text } from './chapter';

export const profile: Chapter = {
  pair: [emma, sofie],
  lost: {
    'candidateDriverLicencesUpdate request.issuingCountry': 'no answer has a place for it',
    'candidatesBankUpdateBankInfo info.ocrText': 'only says that a machine has read the card',
  },
  *changes(world) {
    const self = { id: emma, candidateid: emma };
    yield legacy(emma, 'candidate/updatefields', {
      candidate: { phonedescription: text(), lastyearincome: number() },
    });
    yield legacy(emma, 'candidate/updateabouttext', { text: text() });
    yield legacy(emma, 'candidate/saveextradata', { type: 'M', data: { medicine: text() } });
    yield legacy(emma, 'candidate/updateprefsjobs', { preferences: { custexclusivenoti: text() } });
    yield legacy(emma, 'candidate/contracttype', { contract: text() });
    const slot = { at: '2026-5-5', type: 'A', timeslots: [{ from: number(), to: number() }] };
    yield legacy(emma, 'candidate/updateavailabilities', { availabilities: [slot] });
    yield legacy(emma, 'candidateworklog/updateotheremployers', { year: 2026, days: number() });
    yield legacy(emma, 'candidateworklog/updateweeklyhours', { year: 2026, week: 11, hours: number() });
    yield legacy(emma, 'goodconduct/save', { goodConduct: file() });
    yield legacy(emma, 'userfiles/upload', { stippproof: file() });
    yield rest(emma, 'candidatesEmailUpdateEmail', {
      ...self,
      customerEmailVerifyCustomerEmailChangeRequest: { code: demoCode, email: text() },
    });
    yield rest(emma, 'candidatesPhoneCheckPhoneVerificationForUser', {
      ...self,
      candidatesPhoneCheckPhoneVerificationForUserRequest: {
        code: demoCode,
        countryPhone: 'BE',
        phoneNumber: text(),
      },
    });
    const quietHours = { start: number(), end: number() } as never;
    const quiet = { canSMS: false, quietHours, bannedNotifications: [] };
    yield rest(emma, 'candidatesSettingsUpdateCommunicationSettings', {
      ...self,
      updateUserCommunicationsRequest: quiet,
    });
    yield rest(emma, 'candidatesUpdateUpdateAboutPicture', { ...self, profilePicture: file(), body: '{}' });
    yield rest(emma, 'candidateSocialsSaveCandidateSocials', {
      ...self,
      candidateSocialsFindCandidateSocials200ResponseInner: [{ social: text(), url: text() }],
    });

    const study = {
      degreeId: number(),
      educationSubcategoryId: number(),
      establishment: number(),
      establishmentOther: text(),
      degreeTitle: text(),
      degreeDetail: text(),
      startDate: day(),
      graduationDate: day(),
      graduated: true,
    };
    yield rest(emma, 'candidatesEducationsAddCandidateEducation', { ...self, candidateEducationsRequest: study });
    const [{ id: educationid }] = world.dossiers.candidate(emma).educations;
    const other = { ...study, degreeTitle: text(), degreeDetail: text() };
    world.dossiers.candidate(emma).educations.push({ ...study, id: 4711 });
    yield rest(emma, 'candidatesEducationsUpdateCandidatesEducation', {
      ...self,
      educationid: 4711,
      candidateEducationsRequest: other,
    });
    yield rest(emma, 'candidatesEducationsSchoolDiplomaSaveCandidatesEducationsSchoolDiploma', {
      ...self,
      educationid,
      schoolDiplomaDocument: file(),
      body: '',
    });
    yield rest(emma, 'candidatesEducationDocumentSaveEducationDocument', {
      ...self,
      candidateEducation: file(),
      request: { expiryDate: day() },
    });

    const home = { ...place('BE'), candidateId: emma, radius: number(), name: text(), additionalInformation: text() };
    yield rest(emma, 'candidatesLocationsSaveCandidateOfficialLocation', {
      ...self,
      candidatesLocationsSaveCandidateOfficialLocationRequest: home,
    });
    const room = { ...place('BE'), candidateId: emma, radius: number(), name: text() };
    yield rest(emma, 'candidatesLocationsCreateCandidateResidenceLocation', {
      ...self,
      candidatesLocationsCreateCandidateResidenceLocationRequest: room,
    });
    const { locations } = world.dossiers.candidate(emma);
    locations.push({ ...locations[0], id: 4712 });
    yield rest(emma, 'candidatesLocationsUpdateCandidateResidenceLocation', {
      ...self,
      candidatesLocationsSaveCandidateOfficialLocationRequest: {
        ...place('BE'),
        id: 4712,
        candidateId: emma,
        radius: number(),
      },
    });
    const info = { iban: text(), fullName: text(), bic: text(), bankName: text(), ocrText: text() };
    yield rest(emma, 'candidatesBankUpdateBankInfo', { ...self, front: file(), info });
    yield rest(emma, 'candidatesPublicTransportationUpdatePublicTransportation', {
      ...self,
      front: file(),
      request: { subscription: true, duration: number(), expirationdate: day(), price: number() },
    });

    const card = {
      firstName: text(),
      lastName: text(),
      gender: text(),
      nationalNr: text(),
      nationality: 'BE',
      ocr: text(),
      countryOfBirth: text(),
      cityOfBirth: text(),
      number: text(),
      type: number(),
      dateOfBirth: mark('1999-09-19'),
      issueDate: day(),
      expiryDate: day(),
    };
    const pictures = { front: file(), back: file() };
    yield rest(emma, 'candidatesIdCardUpdateIdCardWithFiles', { ...self, ...pictures, idCard: card });
    for (const request of [
      'candidatesResidencePermitUpdateResidencePermit',
      'candidatesWorkPermitUpdateWorkPermit',
    ] as const)
      yield rest(emma, request, { ...self, front: file(), back: file(), request: { expiresAt: day() } });
    const licence = {
      dateOfIssue: day(),
      dateOfExpiry: day(),
      professionalProficiency: day(),
      medicalSelectionExpiry: day(),
    };
    yield rest(emma, 'candidateDriverLicencesUpdate', {
      ...self,
      front: file(),
      back: file(),
      request: {
        deleteFront: false,
        deleteBack: false,
        issuingCountry: text(),
        driverLicences: [{ driverLicenceId: number(), ...licence }],
      },
    });
    const candidateCertificate = { certificateId: number(), acquiredAt: day(), expiresAt: day() };
    yield rest(emma, 'candidatesCertificatesCreate', { ...self, certificateFile: file(), candidateCertificate });
    const { candidateCertificateId: candidatecertificateid } = world.dossiers.candidate(emma).certificates.at(-1)!;
    const { certificates } = world.dossiers.candidate(emma);
    certificates.push({ ...certificates[0], candidateCertificateId: 4713 });
    yield rest(emma, 'candidatesCertificatesUpdate', {
      ...self,
      candidatecertificateid: 4713,
      certificateFile: file(),
      candidateCertificate: { certificateId: number(), acquiredAt: day(), expiresAt: day() },
    });
    const candidateCertificateDenyRequest = { denyReason: text() };
    yield rest(sofie, 'candidatesCertificatesDeny', {
      ...self,
      candidatecertificateid,
      candidateCertificateDenyRequest,
    });

    yield rest(emma, 'candidatesLanguagesSetLanguages', {
      ...self,
      candidateLanguage: [{ languageId: number(), score: number() }],
    });
    yield rest(emma, 'candidatesProgrammingLanguageUpdateCandidateProgrammingLanguages', {
      ...self,
      candidateProgrammingLanguage: [{ programmingLanguageId: number(), score: number() }],
    });
    yield rest(emma, 'candidatesSoftwareUpdateCandidateSoftware', {
      ...self,
      candidatesSoftwareGetCandidateSoftware200ResponseInner: [
        { candidateId: emma, softwareId: number(), score: number() },
      ],
    });
    yield rest(emma, 'candidatesVehiclesUpdateCandidateVehicles', { ...self, vehicle: [text() as never] });
    yield rest(emma, 'candidatesEquipmentUpdateCandidateEquipment', { ...self, requestBody: [text() as never] });
    yield rest(emma, 'candidatesExperienceUpdateExperience', {
      ...self,
      candidatesExperienceUpdateExperienceRequest: {
        experience: text(),
        relevantSalesExperience: number(),
        relevantHairBeautyExperience: number(),
        relevantEntertainmentExperience: number(),
      },
    });
    yield rest(emma, 'candidatesQualityUpdateCandidateTraits', {
      ...self,
      candidatesQualityUpdateCandidateTraitsRequest: { traitIds: [number()] },
    });
    yield rest(emma, 'candidatesRatingUpdateByCandidateAndFunction', {
      ...self,
      fn: 11,
      candidatesRatingUpdateByCandidateAndFunctionRequest: { score: number(), description: text() },
    });
    const stars = { scoreQuality: 5, scorePunctuality: 5, scoreCustomerFriendly: 5, scoreProfessionalism: 5 };
    const opinion = {
      ...stars,
      scoreMotivation: 5,
      functionId: number(),
      at: day(),
      feedback: text(),
      traitIds: [number()],
    };
    const candidateReviewCreationRequest = { ...opinion, customerId: sofie };
    yield rest(sofie, 'candidatesReviewsCreatorCreateReview', { ...self, candidateReviewCreationRequest });
    const [review] = world.dossiers.candidate(emma).reviews;
    yield rest(sofie, 'candidatesQualityCreateCandidateReview', {
      ...self,
      candidatesQualityCreateCandidateReviewRequest: { traitIds: [number()], candidateReviewId: review.id },
    });
  },
};
