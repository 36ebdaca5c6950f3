import type { CandidateTaxInformation } from '#domain/profile/candidate-tax-service';
import type { Area } from './area';

/** What German candidates tell for their taxes. */
export const candidateTax: Area = {
  gettaxinformation: (_, { candidate, world }) => ({ result: world.dossiers.candidate(candidate.id).tax }),

  savetaxinformation: (
    { maritalStatus, children, officialChildren, church, taxBracket, taxId }: CandidateTaxInformation,
    { candidate, world },
  ) => {
    const tax = { maritalStatus, children, officialChildren, church, taxBracket, taxId };
    world.dossiers.candidate(candidate.id).tax = tax;
  },

  savetaxid: ({ taxId }: { taxId: string }, { candidate, world }) => {
    const dossier = world.dossiers.candidate(candidate.id);
    dossier.tax = { ...dossier.tax, taxId };
  },
};
