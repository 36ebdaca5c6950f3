import type { Profile } from '../world/people';
import type { Language } from '../world/places';
import type { Area } from './area';
import { candidateRecord, saveCandidate } from './candidate-record';

export const candidate: Area = {
  get: (_, call) => ({ candidate: candidateRecord(call.candidate, call) }),

  updatefields: ({ candidate }: { candidate: Profile }, call) => {
    saveCandidate(call.candidate, candidate);
    return { candidate: candidateRecord(call.candidate, call) };
  },

  updatepreferredlanguage: ({ language }: { language: string }, { candidate }) => {
    candidate.language = language.slice(0, 2) as Language;
  },
};
