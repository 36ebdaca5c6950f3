/** Nobody may work, or register to do so, before this birthday. */
export const minimumAge = 15;
