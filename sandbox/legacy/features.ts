import type { Area } from './area';

/** What only one country has. */
const countries: Readonly<Record<string, string>> = {
  freelance: 'FR',
  lmra: 'BE',
  mealvouchers: 'BE',
  multiplejointcommittee: 'BE',
  taxbreak: 'NL',
  topper: 'NL',
};

export const features: Area = {
  get: (_, { sandbox, country }) => ({
    features: Object.entries(sandbox.features).map(([feature, on]) => {
      const isOffered = (countries[feature] ?? country) === country;
      return { feature, value: on && isOffered ? 'Y' : 'N' };
    }),
  }),
};
