/** So long, in milliseconds, the first screen has the line of a slow phone for itself. What later ones need follows. */
export const firstScreenTime = 6000;
