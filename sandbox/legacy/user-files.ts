import type { Upload } from '../world/uploads';
import type { Area } from './area';

/** Pictures of a profile, each under the name of its field. */
export const userFiles: Area = {
  upload: ({ stippproof }: { stippproof: Upload }, call) => {
    const stippproofurl = call.keep(stippproof);
    Object.assign(call.candidate.profile, { stippproof: stippproof.fileName, stippproofurl });
    return { results: [{ urls: { regular: stippproofurl } }] };
  },
};
