import type { Area } from './area';

export const features: Area = {
  get: (_, { sandbox }) => ({
    features: Object.entries(sandbox.features).map(([feature, on]) => ({ feature, value: on ? 'Y' : 'N' })),
  }),
};
