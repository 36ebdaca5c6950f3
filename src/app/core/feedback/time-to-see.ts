/** Ends with the frame that shows what has just changed. */
export async function untilDrawn(): Promise<void> {
  // The first frame may be the one that was under way.
  for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
}

/**
 * After a removal the next row lies under the finger. It takes no press before people have seen it, and a slow phone
 * needs a while to draw it.
 */
export async function timeToSee(): Promise<void> {
  await untilDrawn();
  await new Promise((resolve) => setTimeout(resolve, 600));
}
