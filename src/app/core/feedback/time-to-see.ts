/** After a removal the next row lies under the finger. Nobody is to press it before having seen it. */
export const timeToSee = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 600));
