import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import type { RestHandlers } from './handlers';

export const candidateEducations: RestHandlers = {
  candidatesEducationsGetCandidatesEducations: ({ candidateid }, { world }) => {
    const { hasEducations, educations } = world.dossiers.candidate(candidateid);
    return { hasEducations, educations };
  },
  candidatesEducationsGetMostRelevant: ({ candidateid }, { world }) => {
    const [highest] = world.dossiers.candidate(candidateid).educations.toSorted((a, b) => b.degreeId - a.degreeId);
    if (!highest) throw new Refusal('No education is known.', 404);
    return highest;
  },
  candidatesEducationsAddCandidateEducation: ({ candidateid, candidateEducationsRequest: given }, { world }) => {
    if (!given) throw new Refusal(refusals.noEducation);
    const dossier = world.dossiers.candidate(candidateid);
    const education = { ...given, id: world.newId() };
    dossier.educations.push(education);
    dossier.hasEducations = true;
    return education;
  },
  candidatesEducationsUpdateCandidatesEducation: ({ candidateid, educationid, ...given }, { world }) => {
    const { educations } = world.dossiers.candidate(candidateid);
    const index = educations.findIndex(({ id }) => id === Number(educationid));
    if (index < 0) throw new Refusal('There is no such education.', 404);
    educations[index] = { ...educations[index], ...given.candidateEducationsRequest };
  },
  candidatesEducationsDeleteCandidateEducation: ({ candidateid, educationid }, { world }) => {
    const dossier = world.dossiers.candidate(candidateid);
    dossier.educations = dossier.educations.filter(({ id }) => id !== Number(educationid));
    dossier.diplomas.delete(Number(educationid));
  },
  candidatesEducationsMarkStudied: ({ candidateid }, { world }) => {
    world.dossiers.candidate(candidateid).hasEducations = true;
  },
  candidatesEducationsMarkNotStudied: ({ candidateid }, { world }) => {
    world.dossiers.candidate(candidateid).hasEducations = false;
  },

  candidatesEducationsSchoolDiplomaGetCandidatesEducationsSchoolDiploma: ({ id, educationid }, { world }) => {
    const url = world.dossiers.candidate(id).diplomas.get(Number(educationid));
    if (!url) throw new Refusal('There is no diploma yet.', 404);
    return { file: { url } };
  },
  candidatesEducationsSchoolDiplomaSaveCandidatesEducationsSchoolDiploma: ({ id, educationid, ...given }, call) => {
    const address = call.keep(given.schoolDiplomaDocument);
    call.world.dossiers.candidate(id).diplomas.set(Number(educationid), address);
  },
  candidatesEducationsSchoolDiplomaDeleteCandidatesEducationsSchoolDiploma: ({ id, educationid }, { world }) => {
    world.dossiers.candidate(id).diplomas.delete(Number(educationid));
  },

  candidatesEducationDocumentGetEducationDocument: ({ candidateid }, { world }) => {
    const { educationDocument } = world.dossiers.candidate(candidateid);
    if (!educationDocument) throw new Refusal('There is no proof of registration yet.', 404);
    return educationDocument;
  },
  candidatesEducationDocumentSaveEducationDocument: ({ candidateid, candidateEducation: file, request }, call) => {
    call.world.dossiers.candidate(candidateid).educationDocument = {
      id: call.world.newId(),
      fileName: file.fileName,
      fileUrl: call.keep(file),
      expiryDate: String(request.expiryDate),
    };
  },
  candidatesEducationDocumentDeleteEducationDocument: ({ candidateid }, { world }) => {
    world.dossiers.candidate(candidateid).educationDocument = undefined;
  },

  candidatesPrivacySettingsGetById: ({ candidateid }, { world }) => ({
    shareEducationInformation: world.dossiers.candidate(candidateid).sharesEducations,
  }),
  candidatesPrivacySettingsShareEducationInformation: ({ candidateid }, { world }) => {
    world.dossiers.candidate(candidateid).sharesEducations = true;
  },
  /** Not only hidden: the educations are wiped. */
  candidatesPrivacySettingsHideEducationInformation: ({ candidateid }, { world }) => {
    Object.assign(world.dossiers.candidate(candidateid), { sharesEducations: false, educations: [] });
  },
};
