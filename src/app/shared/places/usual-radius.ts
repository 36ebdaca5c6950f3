/** How far candidates travel unless they say otherwise, in kilometres. */
export const usualRadius = 25;
