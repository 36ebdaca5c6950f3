import { addYears, format } from 'date-fns';
import type { Upload } from '../world/uploads';
import type { Area } from './area';

/** The certificate of a candidate's good conduct. It counts for a year. */
export const goodConduct: Area = {
  get: (_, { candidate, world }) => ({ result: world.dossiers.candidate(candidate.id).goodConduct }),

  save: ({ goodConduct: file }: { goodConduct: Upload }, call) => {
    call.world.dossiers.candidate(call.candidate.id).goodConduct = {
      expiresAt: format(addYears(call.now, 1), 'yyyy-MM-dd'),
      fileName: file.fileName,
      url: call.keep(file),
    };
  },
};
