import { Country } from '#core/common/places/country';

interface Situation {
  /** Where the person works. */
  readonly country: Country;
  readonly nationality: string;
  readonly isEea: boolean;
  readonly isOcrEnabled: boolean;
  readonly allowOnlyOcr: boolean;
}

export interface IdentityOptions {
  readonly id: boolean;
  readonly passport: boolean;
  readonly upload: boolean;
  /** People from outside Europe may show a visa or a passport instead. */
  readonly visa: boolean;
  /** Uploading is the usual way for this document. */
  readonly isUploadUsual: boolean;
  /** France asks people from outside Europe for their residence card. */
  readonly isResidenceCard: boolean;
}

/** The ways in which somebody can show an identity document. Only France makes a difference between them. */
export function identityOptions(situation: Situation): IdentityOptions {
  const { country, nationality, isEea, isOcrEnabled, allowOnlyOcr } = situation;
  if (country !== Country.France)
    return { id: true, passport: true, upload: true, visa: !isEea, isUploadUsual: false, isResidenceCard: false };
  const isFrom = (...codes: string[]) => codes.includes(nationality);
  return {
    id: isOcrEnabled && isFrom('BE', 'FR', 'NL'),
    passport: isOcrEnabled && isFrom('FR', 'NL'),
    upload: !allowOnlyOcr,
    visa: !allowOnlyOcr && !isEea,
    isUploadUsual: !isFrom('BE', 'FR', 'NL'),
    isResidenceCard: !isFrom('BE', 'FR', 'NL') && !isEea,
  };
}
