import type { Area } from './area';

export const candidate: Area = {
  get: (_, { candidate }) => ({ candidate: { id: candidate.id, firstname: candidate.firstName } }),

  updatepreferredlanguage: ({ language }: { language: string }, { candidate }) => {
    candidate.language = language.slice(0, 2) as typeof candidate.language;
  },
};
