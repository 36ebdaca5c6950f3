export interface Slide {
  readonly title: string;
  readonly descr: string;
  readonly imageUrl: string;
}

const slides = (role: 'can' | 'cus', ...numbers: number[]): readonly Slide[] =>
  numbers.map((number) => ({
    title: `onboarding.title.${role}${number}`,
    descr: `onboarding.descr.${role}${number}`,
    imageUrl: `assets/images/onboarding/${role}_${number}.svg`,
  }));

/** What the app can do for somebody in a country, each in a picture and a few words. */
export const onboardingSlides = {
  candidate: {
    be: slides('can', 1, 2, 3, 4, 5),
    nl: slides('can', 1, 2, 3, 4, 5),
    fr: slides('can', 1, 2, 3, 5),
    de: slides('can', 1, 2, 3, 4),
  },
  customer: {
    be: slides('cus', 1, 2, 3, 4, 5, 6),
    nl: slides('cus', 1, 2, 3, 4, 5, 6),
    fr: slides('cus', 1, 2, 3, 5, 6),
    de: slides('cus', 1, 2, 3, 4, 5),
  },
} as const;
