import type { ApiCandidateCertificate, ApiIdCard, ApiPermit } from '#api/core/models/papers';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { takeOverCard } from '../world/identity';
import type { Upload } from '../world/uploads';
import { denyCertificate, settleFrozen } from '../world/work/frozen-offers';
import type { RestHandlers } from './handlers';

/** Identity, permits, licences and certificates, with their pictures. */
export const candidatePapers: RestHandlers = {
  candidatesIdCardGetIdCard: ({ id }, { world }) => world.dossiers.candidate(id).idCard,
  candidatesIdCardUpdateIdCard: ({ id, candidatesIdCardUpdateIdCardRequest: card }, call) =>
    saveIdCard(id, card, {}, call),
  candidatesIdCardUpdateIdCardWithFiles: ({ id, idCard, front, back }, call) =>
    saveIdCard(id, idCard, { front, back }, call),
  candidatesIdCardFRUpdateIdCardWithFiles: ({ id, updateIdCardRequest, front, back }, call) =>
    saveIdCard(id, updateIdCardRequest, { front, back }, call),
  candidatesIdCardDeleteCardFiles: ({ id }, { world }) => {
    const dossier = world.dossiers.candidate(id);
    dossier.idCard = { ...dossier.idCard, front: null, back: null, isValidated: false };
  },
  candidatesIdCardFRUpdateResidenceCardInfo: ({ id, ...given }, { world }) => {
    world.dossiers.candidate(id).residenceCard = given.candidatesIdCardFRUpdateResidenceCardInfoRequest ?? undefined;
  },

  candidatesResidencePermitGet: ({ id }, { world }) => world.dossiers.candidate(id).residencePermit,
  candidatesResidencePermitUpdateResidencePermit: ({ id, ...given }, call) =>
    savePermit('residencePermit', id, given.request.expiresAt, given, call),
  candidatesResidencePermitDEUpdateResidencePermit: ({ id, candidatesResidencePermitRequest: given }, call) =>
    savePermit('residencePermit', id, given?.expiresAt, {}, call),
  candidatesWorkPermitGet: ({ id }, { world }) => world.dossiers.candidate(id).workPermit,
  candidatesWorkPermitUpdateWorkPermit: ({ id, ...given }, call) =>
    savePermit('workPermit', id, given.request.expiresAt, given, call),
  candidatesWorkPermitDEUpdateWorkPermit: ({ id, candidatesWorkPermitRequest: given }, call) =>
    savePermit('workPermit', id, given?.expiresAt, {}, call),

  candidateDriverLicencesGet: ({ id }, { world }) => world.dossiers.candidate(id).licences,
  candidateDriverLicencesGetLicences: ({ id }, { world }) =>
    world.dossiers.candidate(id).licences.driverLicences.map(({ driverLicenceId }) => driverLicenceId),
  candidateDriverLicencesSignDateOfTerms: ({ id }, { world, now }) => {
    const dossier = world.dossiers.candidate(id);
    dossier.licences = { ...dossier.licences, dateOfTermsSignedDate: now.toISOString() };
  },
  candidateDriverLicencesUpdate: ({ id, front, back, request }, call) => {
    const dossier = call.world.dossiers.candidate(id);
    dossier.licences = {
      ...dossier.licences,
      driverLicences: request.driverLicences,
      front: front ? call.keep(front) : request.deleteFront ? null : dossier.licences.front,
      back: back ? call.keep(back) : request.deleteBack ? null : dossier.licences.back,
    };
  },

  candidatesCertificatesGetCandidateCertificates: ({ candidateid }, { world }) =>
    world.dossiers.candidate(candidateid).certificates,
  candidatesCertificatesGetById: ({ candidateid, candidatecertificateid }, call) =>
    certificate(candidateid, candidatecertificateid, call),
  candidatesCertificatesCreate: ({ candidateid, certificateFile, candidateCertificate: given }, call) => {
    const id = call.world.newId();
    const fileUrl = call.keep(certificateFile);
    const fileId = fileUrl.split('/').at(-1)!;
    call.world.dossiers.candidate(candidateid).certificates.push({
      candidateCertificateId: id,
      certificateId: given.certificateId,
      candidateId: Number(candidateid),
      acquiredAt: text(given.acquiredAt),
      expiresAt: text(given.expiresAt),
      fileId,
      fileUrl,
      status: 'Waiting',
      denyReason: null,
      deniedBy: null,
    });
    return { id, fileId };
  },
  candidatesCertificatesUpdate: ({ candidateid, candidatecertificateid, ...given }, call) => {
    const { certificateId, acquiredAt, expiresAt } = given.candidateCertificate;
    const fileUrl = given.certificateFile && call.keep(given.certificateFile);
    const changed = change(candidateid, candidatecertificateid, call, {
      certificateId,
      acquiredAt: text(acquiredAt),
      expiresAt: text(expiresAt),
      ...(fileUrl && { fileUrl, fileId: fileUrl.split('/').at(-1)! }),
      status: 'Waiting',
      approvedAt: null,
      denyReason: null,
      deniedBy: null,
    });
    return { fileId: changed.fileId };
  },
  candidatesCertificatesDelete: ({ candidateid, candidatecertificateid: id }, { world }) => {
    const dossier = world.dossiers.candidate(candidateid);
    dossier.certificates = dossier.certificates.filter((one) => one.candidateCertificateId !== Number(id));
  },
  candidatesCertificatesApprove: ({ candidateid, candidatecertificateid }, call) => {
    change(candidateid, candidatecertificateid, call, {
      status: 'Approved',
      approvedAt: call.now.toISOString(),
      denyReason: null,
      deniedBy: null,
    });
    settleFrozen(call.world, call.world.candidate(candidateid));
  },
  candidatesCertificatesDeny: ({ candidateid, candidatecertificateid, ...given }, call) => {
    const { denyReason = null } = given.candidateCertificateDenyRequest ?? {};
    change(candidateid, candidatecertificateid, call, { status: 'Denied', denyReason, deniedBy: call.customer.id });
    denyCertificate(call.world, {
      customer: call.customer,
      candidate: call.world.candidate(candidateid),
      certificate: Number(candidatecertificateid),
      reason: denyReason,
    });
  },
};

const text = (date: unknown) => (date ? String(date) : null);

type Pictures = Partial<Record<'front' | 'back', Upload | null>>;

function keepAll({ front, back }: Pictures, call: Call) {
  return { ...(front && { front: call.keep(front) }), ...(back && { back: call.keep(back) }) };
}

function saveIdCard(id: number | string, card: ApiIdCard | null | undefined, pictures: Pictures, call: Call): void {
  const dates = {
    dateOfBirth: text(card?.dateOfBirth),
    issueDate: text(card?.issueDate),
    expiryDate: text(card?.expiryDate),
  };
  const told = { ...card, ...dates, ...keepAll(pictures, call), isValidated: false };
  takeOverCard(call.world, call.world.candidate(id), told);
}

function savePermit(
  kind: 'residencePermit' | 'workPermit',
  id: number | string,
  expiresAt: unknown,
  pictures: Pictures,
  call: Call,
): void {
  const dossier = call.world.dossiers.candidate(id);
  const document: ApiPermit['document'] = {
    front: null,
    back: null,
    ...dossier[kind].document,
    ...keepAll(pictures, call),
  };
  dossier[kind] = { ...dossier[kind], expiresAt: text(expiresAt), document };
}

function certificate(candidate: number | string, id: number | string, { world }: Call): ApiCandidateCertificate {
  const { certificates } = world.dossiers.candidate(candidate);
  const found = certificates.find(({ candidateCertificateId }) => candidateCertificateId === Number(id));
  if (!found) throw new Refusal('There is no such certificate.', 404);
  return found;
}

function change(
  candidate: number | string,
  id: number | string,
  call: Call,
  fields: Partial<ApiCandidateCertificate>,
): ApiCandidateCertificate {
  const changed = { ...certificate(candidate, id, call), ...fields };
  const dossier = call.world.dossiers.candidate(candidate);
  dossier.certificates = dossier.certificates.map((one) =>
    one.candidateCertificateId === changed.candidateCertificateId ? changed : one,
  );
  return changed;
}
