/**
 * After a removal the next row lies under the finger. It takes no press before people have seen it, and a slow phone
 * needs a while to draw it: the time begins after the frame that shows the change.
 */
export async function timeToSee(): Promise<void> {
  // The first frame may be the one that was under way.
  for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
  await new Promise((resolve) => setTimeout(resolve, 600));
}
