/**
 * Where an answer to a job leads, or what stands in its way. The screen follows it as long as the candidate is there;
 * nothing when everything stays as it is.
 */
export type Next = () => unknown;
