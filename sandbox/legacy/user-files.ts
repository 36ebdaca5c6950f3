import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import type { Upload } from '../world/uploads';
import type { Area } from './area';

/** Pictures of a profile, each under the name of its field. */
export const userFiles: Area = {
  upload: ({ stippproof, publictransportfront: pass }: Partial<Record<string, Upload>>, call) => {
    if (pass) {
      const dossier = call.world.dossiers.candidate(call.candidate.id);
      dossier.transport = { ...dossier.transport, front: call.keep(pass) };
      return { results: [{ urls: { regular: dossier.transport.front } }] };
    }
    if (!stippproof) throw new Refusal(refusals.noFile);
    const stippproofurl = call.keep(stippproof);
    Object.assign(call.candidate.profile, { stippproof: stippproof.fileName, stippproofurl });
    return { results: [{ urls: { regular: stippproofurl } }] };
  },
};
