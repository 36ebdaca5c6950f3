/** After a removal the next row lies under the finger. It takes no press before people have seen it. */
export const timeToSee = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 600));
