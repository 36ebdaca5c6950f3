import type { Area } from './area';

export const features: Area = {
  get: (_, { sandbox, country }) => ({
    features: Object.entries(sandbox.features).map(([feature, on]) => {
      const isOffered = feature !== 'freelance' || country === 'FR';
      return { feature, value: on && isOffered ? 'Y' : 'N' };
    }),
  }),
};
