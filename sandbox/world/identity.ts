import type { ApiIdCardAnswer, ApiPermit } from '#api/core/models/papers';
import { isOfEconomicArea } from './countries';
import type { CandidateDossier } from './candidate-dossier';
import type { Candidate } from './people';
import type { World } from './world';

/** What somebody's document says holds wherever they are known. */
export function takeOverCard(world: World, candidate: Candidate, card: Partial<ApiIdCardAnswer>): void {
  const dossier = world.dossiers.candidate(candidate.id);
  dossier.idCard = { ...dossier.idCard, ...card };
  candidate.birthday = dossier.idCard.dateOfBirth?.slice(0, 10) ?? candidate.birthday;
  const ask = (permit: ApiPermit): ApiPermit => ({ ...permit, isRequired: !isFromEconomicArea(dossier) });
  Object.assign(dossier, { residencePermit: ask(dossier.residencePermit), workPermit: ask(dossier.workPermit) });
}

/** All others need permits. Somebody without a card has shown nothing yet, and isn't asked for any. */
export const isFromEconomicArea = ({ idCard }: Pick<CandidateDossier, 'idCard'>): boolean =>
  !idCard.nationality || isOfEconomicArea(idCard.nationality);
