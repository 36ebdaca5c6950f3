import type { ApiLocationRequest } from '#api/core/models/locations';
import { Refusal } from '../refusal';
import type { Country } from '../world/places';
import type { World } from '../world/world';
import type { RestHandlers } from './handlers';

/** The official address comes first in the dossier, then the places from where a candidate goes to work. */
export const candidateLocations: RestHandlers = {
  candidatesLocationsGetCandidateOfficialLocation: ({ candidateid }, { world }) => {
    const [official] = world.dossiers.candidate(candidateid).locations;
    if (!official) throw new Refusal('There is no such address.', 404);
    return official;
  },
  candidatesLocationsGetCandidateResidenceLocations: ({ candidateid }, { world }) =>
    world.dossiers.candidate(candidateid).locations.slice(1),

  candidatesLocationsSaveCandidateOfficialLocation: ({ candidateid, ...given }, { world }) => {
    const place = given.candidatesLocationsSaveCandidateOfficialLocationRequest;
    if (!place) return;
    const official = save(candidateid, place, 0, world);
    Object.assign(world.candidate(candidateid).address, {
      ...official,
      bus: official.bus ?? undefined,
      country: official.country as Country,
    });
  },
  candidatesLocationsCreateCandidateResidenceLocation: ({ candidateid, ...given }, { world }) => {
    const place = given.candidatesLocationsCreateCandidateResidenceLocationRequest;
    const { locations } = world.dossiers.candidate(candidateid);
    if (place) save(candidateid, { ...place, id: world.newId() }, locations.length, world);
  },
  candidatesLocationsUpdateCandidateResidenceLocation: ({ candidateid, ...given }, { world }) => {
    const place = given.candidatesLocationsSaveCandidateOfficialLocationRequest;
    const index = world.dossiers.candidate(candidateid).locations.findIndex(({ id }) => id === place?.id);
    if (!place || index < 1) throw new Refusal('There is no such address.', 404);
    save(candidateid, place, index, world);
  },
  candidatesLocationsRemoveCandidateResidenceLocation: ({ candidateid, residenceid }, { world }) => {
    const { locations } = world.dossiers.candidate(candidateid);
    const index = locations.findIndex(({ id }) => id === Number(residenceid));
    if (index < 1) throw new Refusal('There is no such address.', 404);
    locations.splice(index, 1);
  },
};

function save(candidate: number | string, place: ApiLocationRequest, index: number, world: World) {
  const { locations } = world.dossiers.candidate(candidate);
  const { candidateId: _, hash: __, ...kept } = place;
  const id = kept.id ?? locations[index]?.id ?? world.newId();
  return (locations[index] = { ...kept, id, name: kept.name ?? null });
}
