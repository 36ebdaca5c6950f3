import type { ValueOf } from '../values/value-of';

export const ABTestFeatures = {
  matcher: 'matching ab',
  highlightcands: 'highlightcands',
  prefillReviews: 'prefillReviews',
  vacancycards: 'vacancycards',
} as const;
export type ABTestFeatures = ValueOf<typeof ABTestFeatures>;

export const ABTestOptions = {
  traditionalmatcher: 'traditional matcher',
  logisticmatcher1: 'logistic matcher v1.0',
  logisticmatcher2: 'logistic matcher v2.0',
  recommendermatcher: 'recommender matcher',
  recommendermatcherCustomerCreated: 'recommender matcher - customer created',
  highlightelite: 'show highlight candidates: elite (hand+top)',
  nohighlight: 'no highlight candidates',
  starsonly: 'starsOnly',
  starsandremark: 'starsAndRemark',
  nostarsandnoremark: 'noStarsAndNoRemark',
  vacancycardcarousel: 'vacancycardcarousel',
  vacancycardcalendar: 'vacancycardcalendar',
} as const;
export type ABTestOptions = ValueOf<typeof ABTestOptions>;

export const ABTestTables = {
  jobs: 'job',
  blanketVacancy: 'blanketVacancy',
  cus: 'cus',
  can: 'can',
} as const;
export type ABTestTables = ValueOf<typeof ABTestTables>;
