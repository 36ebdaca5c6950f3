/*
 * Builds the skills tab from six independent parts, among them languages, education and ratings
 * per function. Each part pairs what is stored about the candidate, mostly ids, with reference
 * data that holds the names. What has no match in the reference data is mostly dropped instead of
 * shown without a name. The parts meet in one stream, which emits when all six are there and fails
 * when one of them does.
 */
import { inject, Injectable } from '@angular/core';
import { combineLatest, map } from 'rxjs';
import type { ApiEducation, ApiEducations } from '#api/core/models/educations';
import type { ApiCertificate, ApiEducationDegree } from '#api/core/models/references';
import type { CandidateCertificate } from '#domain/documents/shared-candidate-certificates-service';
import { CandidateDetailDataService } from './candidate-detail-data-service';
import { CANDIDATE_DETAIL_FEATURES } from './candidate-detail-tokens';

/** What somebody has learned and can do. */
@Injectable()
export class CandidateDetailSkillsFacade {
  private readonly candidateDetail = inject(CandidateDetailDataService);
  private readonly candidateDetailFeatures = inject(CANDIDATE_DETAIL_FEATURES);

  /**
   * One flat list of names, without who gave them. Whether they come from others or from the
   * candidate was decided in the data service.
   */
  private readonly candidateDetailEndorsements$ = combineLatest([
    this.candidateDetail.candidateEndorsements$,
    this.candidateDetail.traits$,
  ]).pipe(
    map(([endorsements, traits]) =>
      namesOf(
        endorsements.flatMap(({ traitIds }) => traitIds),
        traits,
      ),
    ),
  );

  /**
   * Goes through `namesOf` with one id at a time to keep the score next to its name; an unknown
   * language gives an empty list and takes its score with it.
   */
  private readonly candidateDetailLanguages$ = combineLatest([
    this.candidateDetail.candidateLanguages$,
    this.candidateDetail.languages$,
  ]).pipe(
    map(([known, languages]) =>
      known.flatMap(({ languageId, score }) => namesOf([languageId], languages).map((name) => ({ name, score }))),
    ),
  );

  /**
   * The last two may hold null, but they do emit, so somebody without any education still gets
   * this part.
   */
  private readonly candidateDetailEducation$ = combineLatest([
    this.candidateDetail.candidateEducation$,
    this.candidateDetail.mostRelevantEducation$,
    this.candidateDetail.candidateMostRelevantDegree$,
  ]).pipe(map((found) => createCandidateDetailEducation(...found)));

  /**
   * The feature is looked at only after both reads. Switched off, it gives undefined, the same as
   * having no approved certificate.
   */
  private readonly candidateDetailCertificate$ = combineLatest([
    this.candidateDetail.candidateCertificates$,
    this.candidateDetail.certificates$,
  ]).pipe(map((found) => (this.candidateDetailFeatures.certificates ? createLatestCertificate(...found) : undefined)));

  private readonly candidateDetailDriverLicences$ = combineLatest([
    this.candidateDetail.candidateDriverLicenceIds$,
    this.candidateDetail.driverLicences$,
  ]).pipe(map((found) => namesOf(...found)));

  /**
   * A rating for an unknown function is left out. The sector's name serves as the description.
   */
  private readonly candidateDetailFunctionRatings$ = combineLatest([
    this.candidateDetail.candidateRatings$,
    this.candidateDetail.functions$,
  ]).pipe(
    map(([ratings, functions]) =>
      ratings.flatMap(({ functionId, score }) => {
        const found = functions.find(({ id }) => id === functionId);
        return found ? [{ id: functionId, name: found.name, description: found.sector.name, score }] : [];
      }),
    ),
  );

  /**
   * An object instead of a list, so that the template can address each part by its name.
   */
  readonly candidateDetailSkills$ = combineLatest({
    endorsements: this.candidateDetailEndorsements$,
    languages: this.candidateDetailLanguages$,
    education: this.candidateDetailEducation$,
    certificate: this.candidateDetailCertificate$,
    driverLicences: this.candidateDetailDriverLicences$,
    functionRatings: this.candidateDetailFunctionRatings$,
  });
}

/** In the order of the ids, without those that have no name. */
function namesOf(ids: readonly number[], named: readonly { readonly id: number; readonly name: string }[]): string[] {
  // `flatMap` drops the empty list that stands for a missing name: ids 3 and 1, with only 1 known
  // as 'A', give ['A']. An id that occurs twice gives its name twice.
  return ids.flatMap((id) => named.find((one) => one.id === id)?.name ?? []);
}

/**
 * Educations are compared by their own id, not by that of the degree, as the two are numbered
 * separately. Without a main education no id matches, so all titles stay; an empty title is
 * dropped.
 */
export function createCandidateDetailEducation(
  { educations }: ApiEducations,
  mostRelevant: ApiEducation | null,
  degree: ApiEducationDegree | null,
) {
  return {
    mostRelevantEducation: degree?.translation,
    otherEducations: educations.flatMap(({ id, degreeTitle }) => (id === mostRelevant?.id ? [] : degreeTitle || [])),
  };
}

/** Nothing as long as no certificate is approved. */
export function createLatestCertificate(own: readonly CandidateCertificate[], certificates: readonly ApiCertificate[]) {
  // As with the reviews, a missing day counts as time 0 and goes last.
  const timeOf = ({ acquiredAt }: CandidateCertificate) => acquiredAt?.getTime() ?? 0;
  // `filter` has already made a new array, so sorting it leaves `own` as it was.
  const [latest, ...others] = own
    .filter(({ approvedAt }) => approvedAt)
    .sort((one, other) => timeOf(other) - timeOf(one));
  if (!latest) return undefined;
  const nameOf = ({ certificateId }: CandidateCertificate) =>
    certificates.find(({ id }) => id === certificateId)?.shortname;
  // The latest one keeps its place even if its name is unknown, and is then undefined. Among the
  // others, those without a name are dropped.
  return { latestCertificate: nameOf(latest), otherCertificates: others.flatMap((one) => nameOf(one) ?? []) };
}
